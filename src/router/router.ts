import { createRouter, createWebHistory } from 'vue-router'
import { records } from './records'

export const router = createRouter({ history: createWebHistory(import.meta.env.BASE_URL), routes: records })
