/*
 * Keeps the edited name and picture of a saved text in an observable model and stores them on
 * request. The handlers update the model, and `save` merges it into a copy of the original record
 * and hands that to the storing delegate. Only after storing succeeds does the screen close and
 * the outcome get announced.
 */
import { observable, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { TermPictureDelegate } from "@/wordbook/terms/pictures/TermPictureDelegate";
import { SaveClipboardDelegate, type SavedText } from "../SaveClipboardDelegate";

export interface SaveTextParams {
  saved: SavedText;
  /** Given by a reader for a new text: it hears of the stored one, and tells the learner. */
  onSaved?(saved: SavedText): void;
}

export class ObservableSaveClipboardScreen extends ObservableScreen {
  @observable accessor title: string;
  @observable accessor image: string;

  constructor(readonly saved: SavedText) {
    super();
    this.title = saved.title ?? "";
    this.image = saved.image ?? "";
  }
}

/** Gives a saved text its name and picture. */
export class SaveClipboardScreenDelegate {
  /**
   * Bars a second save while one is under way, as the button and the keyboard can both start one.
   */
  private isSaving = false;

  constructor(private readonly screen: OpenScreen<SaveTextParams, ObservableSaveClipboardScreen>) {}

  readonly changeTitle = (title: string): void =>
    runInAction(() => {
      this.screen.observableScreen.title = title;
    });

  readonly selectImage = (image: string): void =>
    runInAction(() => {
      this.screen.observableScreen.image = image;
    });

  readonly choosePhoto = (): void => {
    const { title, saved } = this.screen.observableScreen;
    // `selectImage` is an arrow property, so it keeps its `this` when passed along as the
    // callback.
    new TermPictureDelegate(this.screen).choose(title.trim(), `saved_text_${saved.id}`, this.selectImage);
  };

  readonly save = async (): Promise<void> => {
    const { observableScreen, passedProps, navigatorDelegate, dialogDelegate } = this.screen;
    const { title, image, saved } = observableScreen;
    // Nothing is said to the learner here; a blank name or a running save simply ends the call.
    if (!title.trim() || this.isSaving) return;
    this.isSaving = true;
    // Id and creation time come from the original, so an edited text stays the same record. A name
    // typed as "  Notes " is stored as "Notes".
    const record = { ...saved, title: title.trim(), image, updatedAt: new Date() };
    try {
      await new SaveClipboardDelegate(this.screen).saveAdd(record);
    } catch (caught) {
      // Released only on failure, so that the learner can try again. After success the flag stays
      // set, because the screen is closing.
      this.isSaving = false;
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    // The screen closes first, then either the caller hears of the stored record or a toast
    // appears, never both.
    navigatorDelegate.dismissScreen();
    if (passedProps.onSaved) passedProps.onSaved(record);
    else showToast(strings.Saved);
  };
}
