import { strings } from "@/core/strings/strings";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { GradeSheet } from "./GradeSheet";

/** Stores changed grades, one skill after the other. */
export class GradeSaveDelegate {
  private isSaving = false;

  constructor(private readonly requestDialogs: RequestDialogs) {}

  /** `onSaved` follows when all are stored. After a failure those that are left can be saved again. */
  save(sheets: readonly GradeSheet[], onSaved: () => void): void {
    if (this.isSaving) return;
    this.isSaving = true;
    this.requestDialogs.showWaiting(delegateStrings.saving);
    this.saveNext(sheets, onSaved);
  }

  private saveNext([sheet, ...others]: readonly GradeSheet[], onSaved: () => void): void {
    if (!sheet) {
      this.isSaving = false;
      this.requestDialogs.dismiss();
      onSaved();
      return;
    }
    sheet.save({
      onSaving() {},
      onSaveSucceeded: () => this.saveNext(others, onSaved),
      onSaveFailed: (failure) => {
        this.isSaving = false;
        this.requestDialogs.showFailure(failure, strings.SAVE_FAILED);
      },
    });
  }
}
