/*
 * Holds the fields of a contact form, and tells whether leaving would lose words of the learner.
 */
import type { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { FormField } from "@/ui-framework/forms/FormField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableContactUsScreen extends ObservableScreen {
  readonly text: FormField;
  readonly email: FormField;
  readonly comment = new FormField();

  constructor(
    readonly formType: ContactUsFormType,
    private readonly opening: string,
    email: string,
  ) {
    super();
    this.text = new FormField(opening);
    this.email = new FormField(email);
  }

  /** The learner has written something of their own. */
  get isWritten(): boolean {
    // Trimmed on both sides: with the opening "Hi", "Hi " is unchanged and "Hi there" is written.
    const text = this.text.get().trim();
    return Boolean(this.comment.get().trim()) || (text !== "" && text !== this.opening.trim());
  }
}
