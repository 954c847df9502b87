import type { Errors, Rules } from '@/common/validate'
import { ref } from 'vue'
import { validate } from '@/common/validate'

/** What is wrong with the fields of a form, as of the last check. */
export function useChecks<Field extends string>(model: Record<Field, string>, rules: Rules<NoInfer<Field>>) {
  const errors = ref<Errors<Field>>({})
  /** True when all fields will do. */
  function check() {
    errors.value = validate(rules, model)
    return !Object.keys(errors.value).length
  }
  return { errors, check }
}
