/*
 * Decides whether a form requires authentication: every type but Specialist does.
 */
import { FormType } from '@/domain/enumerations/FormType';

export class FormUtils {
  static isAuthRequired(form: { type: FormType }): boolean {
    return form.type !== FormType.Specialist;
  }
}
