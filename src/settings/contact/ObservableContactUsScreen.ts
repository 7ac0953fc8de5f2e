import type { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import type { ScreenName } from "@/core/enums/ScreenName";
import { FormField } from "@/ui-framework/forms/FormField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableContactUsScreen extends ObservableScreen {
  readonly text: FormField;
  readonly email: FormField;
  readonly comment = new FormField();

  constructor(
    componentId: string,
    screenName: ScreenName,
    readonly formType: ContactUsFormType,
    private readonly opening: string,
    email: string,
  ) {
    super(componentId, screenName);
    this.text = new FormField(opening);
    this.email = new FormField(email);
  }

  /** The learner has written something of their own. */
  get isWritten(): boolean {
    const text = this.text.get().trim();
    return Boolean(this.comment.get().trim()) || (text !== "" && text !== this.opening.trim());
  }
}
