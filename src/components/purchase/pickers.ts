import type { Component } from 'vue'
import AppointmentPicker from './AppointmentPicker.vue'
import GoodsPicker from './GoodsPicker.vue'
import WholesalePicker from './WholesalePicker.vue'

/** Some types of goods are chosen in a way of their own. */
const pickers: Partial<Record<number, Component>> = { 3: AppointmentPicker, 8: WholesalePicker }

export const pickerFor = (type: number) => pickers[type] ?? GoodsPicker
