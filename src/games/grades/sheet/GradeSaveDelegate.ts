import { toFailure } from "@/core/actions/toFailure";
import { strings } from "@/core/strings/strings";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { GradeSheet } from "./GradeSheet";

/** Stores changed grades, one skill after the other. */
export class GradeSaveDelegate {
  private isSaving = false;

  constructor(private readonly requestDialogs: RequestDialogs) {}

  /** Answers whether all are stored now. After a failure those that are left can be saved again. */
  async save(sheets: readonly GradeSheet[]): Promise<boolean> {
    if (this.isSaving) return false;
    this.isSaving = true;
    this.requestDialogs.showWaiting(delegateStrings.saving);
    try {
      for (const sheet of sheets) await sheet.save();
    } catch (caught) {
      this.requestDialogs.showFailure(toFailure(caught), strings.SAVE_FAILED);
      return false;
    } finally {
      this.isSaving = false;
    }
    this.requestDialogs.dismiss();
    return true;
  }
}
