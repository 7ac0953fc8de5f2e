/*
 * Carries out what the learner does while editing one term, on a form state that is shared with
 * the collaborators it is given. Saving takes one of two paths by `isAdd`: a new term is added,
 * and a duplicate leads to a question and a second attempt without the check, while an existing
 * term is saved as an edit. On both paths `onSave` gets the saved term before the screen moves on.
 * Changes to extra fields go through `fields`, and a chosen picture comes back as an address that
 * a callback writes into such a field.
 */
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { VocabularyExtraFieldKey } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { toDefinitionOrder } from "@/state/terms/definitionOrder";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { moveItem } from "@/ui-framework/lists/moveItem";
import { AddEditVocabularyScreenDelegate } from "../form/AddEditVocabularyScreenDelegate";
import type { AddVocabularyFormDelegate } from "../form/AddVocabularyFormDelegate";
import { describeKnownTerm } from "../form/describeKnownTerm";
import type { EditVocabularyDelegate } from "../form/EditVocabularyDelegate";
import type { ExtraFieldDelegate } from "../form/ExtraFieldDelegate";
import type { ObservableVocabularyFormState } from "../form/ObservableVocabularyFormState";
import type { TermPictureDelegate } from "../pictures/TermPictureDelegate";
import { termStrings } from "../termStrings";
import { createDuplicateQuestion, createNextQuestion } from "./addQuestions";
import type { SourceVideoDelegate } from "./SourceVideoDelegate";

export interface EditTermParams {
  /**
   * Also the baseline when a new term is added: its category name is compared with the one in the
   * form to see whether the learner chose another word book.
   */
  originalVocabulary: SavedTerm;
  /** The term is new to the word book. */
  isAdd?: boolean;
  /** Gets the term as it was saved. */
  onSave?(vocabulary: SavedTerm): void;
}

interface Collaborators {
  params: EditTermParams;
  form: ObservableVocabularyFormState;
  fields: ExtraFieldDelegate;
  addVocabularyDelegate: AddVocabularyFormDelegate;
  editVocabularyDelegate: EditVocabularyDelegate;
  pictures: TermPictureDelegate;
  sourceVideos: SourceVideoDelegate;
}

/**
 * Derived from the base constructor, so the arguments passed through below follow its signature
 * without a second list to maintain.
 */
type BaseArguments = ConstructorParameters<typeof AddEditVocabularyScreenDelegate>;

/** Changes a term detail by detail, and saves it as a new one or over the old one. */
export class EditTermScreenDelegate extends AddEditVocabularyScreenDelegate {
  readonly fields: ExtraFieldDelegate;

  constructor(
    private readonly own: Collaborators,
    ...base: BaseArguments
  ) {
    super(...base);
    this.fields = own.fields;
  }

  get sourceVideos(): SourceVideoDelegate {
    return this.own.sourceVideos;
  }

  /**
   * Adding starts with the duplicate check switched on; only the confirmed question repeats it
   * with the check off. As an arrow property it keeps `this` when it is handed over as a callback.
   */
  readonly save = (): void => {
    if (this.own.params.isAdd) this.saveAddFunc(true);
    else
      this.own.editVocabularyDelegate.saveEdit({
        onSaving: this.showSavingDialog,
        onSaveSucceeded: (vocabulary) => {
          // The opener hears of the saved term first, because the next call dismisses the dialog
          // and then the screen.
          this.own.params.onSave?.(vocabulary);
          this.showSaveSucceededDialog();
        },
        onSaveFailed: this.showSaveFailedDialog,
      });
  };

  /**
   * Picks the delegate by the same flag as `save`. For a new term the preview therefore comes from
   * the same `prepareVocabulary` that supplies the term to be added.
   */
  readonly createPreview = (): ObservableVocabulary => {
    const { params, addVocabularyDelegate, editVocabularyDelegate } = this.own;
    return (params.isAdd ? addVocabularyDelegate : editVocabularyDelegate).createPreview();
  };

  /** The word book stays as it was chosen. */
  readonly resetEditTerm = (): void => {
    this.fields.clearDrafts();
    this.own.form.reset();
  };

  goToWeb(link: string): void {
    this.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, { link, screenTitle: "" });
  }

  /**
   * Swaps places with a neighbour, and does nothing where there is none: with three definitions,
   * index 2 and step 1 look up index 3, find undefined and stop, as do index 0 and step -1. Only
   * the target is tested, so `index` itself must belong to an existing definition.
   */
  moveDefinition(index: number, step: 1 | -1): void {
    const { definitions } = this.own.form;
    if (definitions[index + step]) this.reorderDefinitions(moveItem(definitions, index, index + step));
  }

  /**
   * The order is kept twice, in the form's list and in the `orderDefinition` field of the term.
   * Both are written from the same argument; a change to just one of them would leave two
   * different orders.
   */
  readonly reorderDefinitions = (definitions: readonly ObservableDefinition[]): void => {
    this.own.form.setDefinitions(definitions);
    this.fields.updateExtraFieldTerm("orderDefinition", toDefinitionOrder(definitions));
  };

  /** A recording cannot be typed again: deleting one is asked about first. */
  readonly deleteExtraFieldTerm = (name: VocabularyExtraFieldKey, place: number): void => {
    // Recordings are recognised by the prefix of their key, so a new field whose key begins with
    // `audio_` gets the question without a change here.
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
        // `name` and `place` are held from the moment of asking, so the deletion hits the position
        // that was touched then.
        onConfirm: () => this.fields.deleteExtraFieldTerm(name, place),
      }),
    );
  };

  readonly changeTermImage = (place: number): void => {
    const { vocabularyTerm, vocabularyId } = this.own.form;
    // The text and the id of the term are read at the touch, but the address is written later,
    // when the callback runs, into the `image` value at the `place` given here.
    this.own.pictures.choose(vocabularyTerm, vocabularyId, (address) =>
      this.fields.updateExtraFieldTerm("image", address, place),
    );
  };

  /**
   * Takes the definition itself and not its index, so that the position can be looked up late: if
   * it is at index 2 when the picture is chosen and at 0 when the address arrives, the address is
   * written at 0.
   */
  changeDefinitionImage(definition: ObservableDefinition, place: number): void {
    const { form, pictures } = this.own;
    // The definition may have been moved before the picture arrives.
    pictures.choose(form.vocabularyTerm, definition.definitionId, (address) =>
      this.fields.updateExtraFieldDefinition("image", address, form.definitions.indexOf(definition), place),
    );
  }

  /** Each field has an input of its own here, which takes the focus by itself. */
  override readonly showVocabularyExtraFieldsPicker = (): void =>
    this.vocabularyFormDelegate.chooseTermField((name) => this.fields.openExtraFieldTerm(name));

  /**
   * The index is needed twice, first to choose a field for this definition and then, with the
   * chosen name, to open the input in the same definition.
   */
  override readonly showDefinitionExtraFieldsPicker = (index: number): void =>
    this.vocabularyFormDelegate.chooseDefinitionField(index, (name) =>
      this.fields.openExtraFieldDefinition(name, index),
    );

  /**
   * Passed to the question that follows an added term. The drafts are cleared along with the form,
   * so that those of the last term do not turn up under the next one.
   */
  private readonly resetForms = (): void => {
    this.fields.clearDrafts();
    this.vocabularyFormDelegate.startNextTerm();
  };

  /**
   * Reads the form anew at each run, so the attempt after the duplicate question compares the
   * categories again.
   */
  private saveAddFunc(checkDuplicate: boolean): void {
    const { addVocabularyDelegate, form, params } = this.own;
    // The word book that was proposed is for new words: only the learner's own choice moves a stored one.
    const keepCategory = form.categoryName === (params.originalVocabulary.category?.categoryName ?? "");
    // `keepCategory` is true as long as the name in the form equals that of the original: a term
    // opened with "Travel" and saved with "Travel" gives true, and one changed to "Work" gives
    // false.
    addVocabularyDelegate.saveAdd(
      checkDuplicate,
      {
        onSaving: this.showSavingDialog,
        onSaveSucceeded: (added) => {
          this.own.params.onSave?.(added.vocabulary);
          this.showWhatToDoNextDialog(describeKnownTerm(added));
        },
        onSaveFailed: (failure) => {
          // Only a duplicate becomes a question, since saving again without the check can settle
          // it. Other failures go to the failure dialog with their details.
          if (failure.errorCode === ErrorCode.VOCABULARY__DUPLICATE_TERM) this.showDuplicateDialog();
          else this.showSaveFailedDialog(failure);
        },
      },
      keepCategory,
    );
  }

  /**
   * The second spread comes last so that it can replace the message of the question: a known term
   * puts its own text above `whatNext`, with a line break between them. Without such a text
   * nothing is spread and the message from `createNextQuestion` stays.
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
   * The confirmed attempt passes `false`; with `true` the same term could lead straight back to
   * this question.
   */
  private showDuplicateDialog(): void {
    this.requestDialogs.showEnd((dialogs) =>
      dialogs.confirm(createDuplicateQuestion(() => this.saveAddFunc(false))),
    );
  }
}
