import type { Form } from '@/api/records/form'
import { defineStore } from 'pinia'
import { noForm } from '@/api/records/form'

/** The form that a flow of several pages fills in. */
export const useFormStore = defineStore('form', {
  ofMember: true,
  state: () => ({ form: noForm() }),
  actions: {
    setForm(form: Form) {
      this.form = form
    },
  },
})
