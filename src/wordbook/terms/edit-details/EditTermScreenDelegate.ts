/*
 * Runs the screen on which a term is edited field by field. Input goes through `fields` into the
 * form state shared with the base class, while saving is handed to one of two delegates, depending
 * on whether the term is new. Both ways run through `attempt`, and the dialogs and `onSave` follow
 * only if it returns a result. When a new term turns out to be a duplicate, the failure becomes a
 * question, and agreeing to it saves again without that check.
 */
import type { Failure } from "@/core/actions/Failure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { VocabularyExtraFieldKey } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { toDefinitionOrder } from "@/state/terms/definitionOrder";
import { describeKnownTerm } from "@/state/terms/describeKnownTerm";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { moveItem } from "@/ui-framework/lists/moveItem";
import { AddVocabularyFormDelegate } from "../form/AddVocabularyFormDelegate";
import { EditVocabularyDelegate, type EditVocabularyParams } from "../form/EditVocabularyDelegate";
import { ExtraFieldDelegate } from "../form/ExtraFieldDelegate";
import type { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { termDraft } from "../form/termDraft";
import { VocabularyFormDelegate } from "../form/VocabularyFormDelegate";
import { TermPictureDelegate } from "../pictures/TermPictureDelegate";
import { termStrings } from "../termStrings";
import { createDuplicateQuestion, createNextQuestion } from "./addQuestions";
import { SourceVideoDelegate } from "./SourceVideoDelegate";

export interface EditTermParams extends EditVocabularyParams {
  /** The term is new to the word book. */
  isAdd?: boolean;
  /** Gets the term as it was saved. */
  onSave?(vocabulary: SavedTerm): void;
}

/** Changes a term detail by detail, and saves it as a new one or over the old one. */
export class EditTermScreenDelegate extends VocabularyFormDelegate<EditTermParams> {
  /**
   * Writes single fields into the texts of the form. It also keeps drafts and remembers which
   * field was opened last.
   */
  readonly fields: ExtraFieldDelegate;
  readonly sourceVideos: SourceVideoDelegate;
  readonly speaker: TermSpeaker;
  private readonly addVocabularyDelegate: AddVocabularyFormDelegate;
  private readonly editVocabularyDelegate: EditVocabularyDelegate;
  private readonly pictures: TermPictureDelegate;

  /**
   * The helpers get the same screen, and `fields` the form of the base class, so that they all
   * work on one term. `super` has to run before `this.form` can be read.
   */
  constructor(screen: OpenScreen<EditTermParams, ObservableAddEditVocabularyScreen>) {
    super(screen);
    this.fields = new ExtraFieldDelegate(this.form);
    this.sourceVideos = new SourceVideoDelegate(screen);
    this.speaker = createTermSpeaker(screen);
    this.addVocabularyDelegate = new AddVocabularyFormDelegate(screen);
    this.editVocabularyDelegate = new EditVocabularyDelegate(screen);
    this.pictures = new TermPictureDelegate(screen);
  }

  /**
   * An arrow property, so the top bar can take it off the delegate and call it on its own.
   */
  readonly save = async (): Promise<void> => {
    const { isAdd, onSave } = this.screen.passedProps;
    if (isAdd) return this.saveAdd();
    const saved = await this.attempt((onProgress) => this.editVocabularyDelegate.saveEdit(onProgress));
    // Nothing came back, so nothing was saved: `onSave` is not called and the screen stays open
    // with the changes.
    if (!saved) return;
    onSave?.(saved);
    this.showSaveSucceededDialog();
  };

  /**
   * Uses the same delegate as saving would, so that the preview is made for the case at hand, new
   * or stored.
   */
  readonly createPreview = (): ObservableVocabulary => {
    const { isAdd } = this.screen.passedProps;
    return (isAdd ? this.addVocabularyDelegate : this.editVocabularyDelegate).createPreview();
  };

  /** The word book stays as it was chosen. */
  readonly resetEditTerm = (): void => {
    // Drafts are kept in `fields` and not in the form, so resetting the form alone would leave
    // them behind.
    this.fields.clearDrafts();
    this.form.reset();
  };

  goToWeb(link: string): void {
    this.screen.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, { link, screenTitle: "" });
  }

  moveDefinition(index: number, step: 1 | -1): void {
    const { definitions } = this.form;
    // A step past either end finds no neighbour and does nothing: from index 0 a step of -1 looks
    // at -1, which is undefined.
    if (definitions[index + step]) this.reorderDefinitions(moveItem(definitions, index, index + step));
  }

  /**
   * Takes the complete list in its new order, from a drag as well as from `moveDefinition`.
   */
  readonly reorderDefinitions = (definitions: readonly ObservableDefinition[]): void => {
    this.form.setDefinitions(definitions);
    // The order is also written into a field of the term itself. Both have to change together, or
    // the field would describe an order that the form no longer has.
    this.fields.updateExtraFieldTerm("orderDefinition", toDefinitionOrder(definitions));
  };

  /** A recording cannot be typed again: deleting one is asked about first. */
  readonly deleteExtraFieldTerm = (name: VocabularyExtraFieldKey, place: number): void => {
    // Fields whose name starts with "audio_" hold recordings; all others are deleted at once.
    if (!name.startsWith("audio_")) {
      this.fields.deleteExtraFieldTerm(name, place);
      return;
    }
    this.requestDialogs.showEnd((dialogs) =>
      dialogs.confirm({
        icon: Images.EGG_MAN_DELETE,
        title: strings.deleteAudioTitle,
        message: strings.deleteAudioDescription,
        answer: strings.delete,
        isDestructive: true,
        // Runs only after the learner has agreed; until then the field stays as it is.
        onConfirm: () => this.fields.deleteExtraFieldTerm(name, place),
      }),
    );
  };

  readonly changeTermImage = (place: number): void => {
    // Taken when the picture is asked for. The address comes later, through the callback, and is
    // then written to the given place.
    const { vocabularyTerm, vocabularyId } = this.form;
    this.pictures.choose(vocabularyTerm, vocabularyId, (address) =>
      this.fields.updateExtraFieldTerm("image", address, place),
    );
  };

  changeDefinitionImage(definition: ObservableDefinition, place: number): void {
    const { form, pictures } = this;
    // The definition may have been moved before the picture arrives.
    pictures.choose(form.vocabularyTerm, definition.definitionId, (address) =>
      this.fields.updateExtraFieldDefinition("image", address, form.definitions.indexOf(definition), place),
    );
  }

  /** Each field has an input of its own here, which takes the focus by itself. */
  override readonly showVocabularyExtraFieldsPicker = (): void =>
    this.chooseTermField((name) => this.fields.openExtraFieldTerm(name));

  /**
   * Opening the field is remembered in `fields`, and the input that belongs to it claims the focus
   * through `takeOpened` when it is shown.
   */
  override readonly showDefinitionExtraFieldsPicker = (index: number): void =>
    this.chooseDefinitionField(index, (name) => this.fields.openExtraFieldDefinition(name, index));

  /**
   * Unlike `resetEditTerm`, this does not go back to the original but starts a new, blank term.
   */
  private readonly resetForms = (): void => {
    this.fields.clearDrafts();
    this.startNextTerm();
  };

  /**
   * The check for duplicates is on at first. `showDuplicateDialog` calls this again with false
   * once the learner has agreed, since the same check would stop the term a second time.
   */
  private async saveAdd(checkDuplicate = true): Promise<void> {
    // With "Fruit" proposed and still chosen, `keepCategory` is true; with "Drawing" chosen it is
    // false. An original without a category counts as proposing the empty name.
    const { originalVocabulary, onSave } = this.screen.passedProps;
    // The word book that was proposed is for new words: only the learner's own choice moves a stored one.
    const keepCategory = this.form.categoryName === (originalVocabulary.category?.categoryName ?? "");
    const added = await this.attempt((onProgress) =>
      this.addVocabularyDelegate.saveAdd({ checkDuplicate, keepCategory, onProgress }),
    );
    if (!added) return;
    // Dropped only after a successful save, so a failed one does not cost the learner the draft.
    termDraft.drop(this.screen);
    onSave?.(added.vocabulary);
    this.showWhatToDoNextDialog(describeKnownTerm(added));
  }

  /**
   * A duplicate is the one failure that the learner can answer, so it gets a question; the others
   * go to the dialog of the base class.
   */
  protected override showSaveFailedDialog(failure: Failure): void {
    if (failure.errorCode === ErrorCode.VOCABULARY__DUPLICATE_TERM) this.showDuplicateDialog();
    else super.showSaveFailedDialog(failure);
  }

  /**
   * `knownTerm` is undefined when there is nothing to tell about an earlier term. The usual
   * message then stays, as spreading undefined adds nothing; otherwise the later spread replaces
   * it.
   */
  private showWhatToDoNextDialog(knownTerm: string | undefined): void {
    this.requestDialogs.showEnd((dialogs) =>
      dialogs.confirm({
        ...createNextQuestion(this.showSaveSucceededDialog, this.resetForms),
        ...(knownTerm && { message: `${knownTerm}\n${termStrings.whatNext}` }),
      }),
    );
  }

  /**
   * Agreeing runs the whole save again, so it takes the form as it is at that moment.
   */
  private showDuplicateDialog(): void {
    this.requestDialogs.showEnd((dialogs) =>
      dialogs.confirm(createDuplicateQuestion(() => this.saveAdd(false))),
    );
  }
}
