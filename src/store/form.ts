import type { DiyformField, Form } from '@/api/records/form'
import { defineStore } from 'pinia'
import { noForm } from '@/api/records/form'

/** The form that a flow of several pages fills in, and those of an order's merchants. */
export const useFormStore = defineStore('form', {
  ofMember: true,
  state: () => ({
    form: noForm(),
    formList: [] as Form[],
  }),
  actions: {
    setForm(form: Form) {
      this.form = form
    },
    setFormContent(content: DiyformField[]) {
      this.form.content = [...content]
    },
    resetForm() {
      this.form = noForm()
    },
    setFormList(forms: Form[]) {
      this.formList = forms
    },
    setMerchantFormContent({ id, content }: Form) {
      for (const form of this.formList) {
        if (form.id === id) form.content = content
      }
    },
    resetFormList() {
      this.formList = []
    },
  },
})
