/*
 * Carries out what a learner can do in a term's form besides typing. Actions that need a word or a
 * meaning check for it first, then open a picker or another screen whose callbacks write into the
 * form. Texts, focus and caret are all changed through that form, which the inputs observe.
 * Because a picker and its opener compete for the focus, follow-up steps wait until the picker is
 * closed. Subclasses save through attempt, which lets one save run at a time and reports failures.
 */
import { action } from "mobx";
import { Keyboard } from "react-native";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { Platform } from "@/core/config/Platform";
import { ScreenName } from "@/core/enums/ScreenName";
import type { WordClass } from "@/core/enums/WordClass";
import { Images } from "@/core/theme/Images";
import { cleanFieldValue } from "@/database/extra-fields/cleanFieldValue";
import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import type { ExtraFieldDetail } from "@/database/extra-fields/ExtraFieldDetail";
import { addFields } from "@/database/extra-fields/mergeTexts";
import {
  VocabularyExtraFieldDetails,
  type VocabularyExtraFieldKey,
} from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { formStrings } from "@/ui-framework/forms/formStrings";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { termStrings } from "../termStrings";
import { createDefinition } from "./createDefinition";
import { DefinitionDelegate } from "./DefinitionDelegate";
import { insertExtraField } from "./insertExtraField";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import { shownMeaning, shownTerm } from "./shownTexts";

/** What the dictionary picker hands back. */
export interface PickedDefinition {
  /**
   * The word classes come separately; addDefinition puts them in front of this text.
   */
  meaning: string;
  wordClasses: readonly WordClass[];
  source: string;
}

type ParseDirection = ExtraFieldDetail["parseDirection"];

const parser = new VocabularyExtraFieldParser();
const wordClassPrefixes = new DefinitionDelegate();

/** The input must have the focus before its caret can be moved. */
const FOCUS_TIME = 200;

/** What every screen with the form of a term can do: fill it, by hand and from the pickers, leave it and save. */
export class VocabularyFormDelegate<Params extends object = object> {
  protected readonly form: ObservableVocabularyFormState;
  protected readonly requestDialogs: RequestDialogs;
  /**
   * Set before the first await, so a second touch is turned away even if nothing has been redrawn
   * yet.
   */
  private isSaving = false;

  constructor(protected readonly screen: OpenScreen<Params, ObservableAddEditVocabularyScreen>) {
    this.form = screen.observableScreen.vocabularyFormState;
    this.requestDialogs = new RequestDialogs(screen.dialogDelegate);
  }

  readonly addDefinitionSlot = (): void => {
    this.form.setDefinitions([...this.form.definitions, createDefinition()]);
    // Read after the slot was added: with two meanings before, the new one has index 2 and takes
    // the focus.
    this.form.shouldFocusDefinitionInput.set(this.form.definitions.length - 1);
  };

  /** Fills the last definition when it is still empty, else adds one. */
  addDefinition({ meaning, wordClasses, source }: PickedDefinition): void {
    const { definitions } = this.form;
    const last = definitions.at(-1);
    // Blank space counts as empty. Without any definition the left side is undefined, so this is
    // false.
    const isSlot = last?.meaning.trim() === "";
    // Filling a slot keeps its id. If a stored meaning was emptied and is then filled from the
    // dictionary, saving an edit changes that definition instead of deleting it and adding
    // another.
    const picked = createDefinition({
      meaning: wordClassPrefixes.prependBuiltInWordClassesToMeaning(meaning, wordClasses),
      wordClasses: [...wordClasses],
      source,
      ...(isSlot && { definitionId: last.definitionId }),
    });
    this.form.setDefinitions([...(isSlot ? definitions.slice(0, -1) : definitions), picked]);
  }

  /**
   * Changes the form alone; a stored definition is marked as deleted when the edit is saved.
   * Deleting the last one left leaves a fresh empty slot, since setDefinitions never keeps an
   * empty list.
   */
  deleteDefinition(index: number): void {
    this.form.setDefinitions(this.form.definitions.filter((_, position) => position !== index));
  }

  readonly showConfirmDeleteDefinition = (index: number): void => {
    Keyboard.dismiss();
    this.screen.dialogDelegate.confirm({
      icon: Images.EGG_MAN_DELETE,
      message: termStrings.confirmDeleteDefinition,
      refusal: termStrings.cancel,
      refusalID: "CANCEL_BTN",
      answer: termStrings.delete,
      answerID: "DELETE_BTN",
      isDestructive: true,
      onConfirm: () => this.deleteDefinition(index),
    });
  };

  readonly lookUp = (): void => {
    Keyboard.dismiss();
    // This is the word without its extra fields, so the dictionary is not asked for bracketed
    // text.
    const { vocabularyTerm } = this.form;
    if (!vocabularyTerm) {
      this.showNote(termStrings.termNeededForDictionary);
      return;
    }
    this.screen.navigatorDelegate.showLightBox(ScreenName.DICTIONARY_PICKER_SCREEN, {
      currentTerm: vocabularyTerm,
      onPick: (picked: PickedDefinition) => this.addDefinition(picked),
    });
  };

  readonly showSuggestions = (): void => {
    Keyboard.dismiss();
    const { vocabularyTerm, vocabularyText } = this.form;
    if (!vocabularyTerm) {
      this.showNote(termStrings.termNeededForSuggestions);
      return;
    }
    this.screen.navigatorDelegate.showLightBox(ScreenName.SUGGESTIONS_PICKER_SCREEN, {
      currentVocabularyText: vocabularyText,
      // Each choice is appended to the form's present text, as the text passed above is only a
      // snapshot. "run" with the name "synonym" and the value "jog" becomes "run", a line break
      // and "[synonym: jog]". The grown text is returned to the picker.
      onSelect: (name: string, value: string) => {
        this.form.vocabularyText += `\n[${name}: ${cleanFieldValue(value)}]`;
        return this.form.vocabularyText;
      },
    });
  };

  readonly showVocabularyExtraFieldsPicker = (): void => {
    Keyboard.dismiss();
    this.screen.navigatorDelegate.showLightBox(ScreenName.EXTRA_FIELDS_PICKER_SCREEN, {
      kind: "term",
      selectImages: () => this.selectTermImages(),
      onPick: ({ parseDirection }: ExtraFieldDetail, text: string, cursor?: number) =>
        this.addExtraFieldForTerm(parseDirection, text, cursor),
    });
  };

  readonly showDefinitionExtraFieldsPicker = (index: number): void => {
    Keyboard.dismiss();
    this.screen.navigatorDelegate.showLightBox(ScreenName.EXTRA_FIELDS_PICKER_SCREEN, {
      kind: "definition",
      selectImages: () => this.selectImagesFor(index),
      onPick: ({ parseDirection }: ExtraFieldDetail, text: string, cursor?: number) =>
        this.addExtraFieldForDefinition(index, parseDirection, text, cursor),
    });
  };

  /** For an editor with an input for each field: the picker names fields, and no template is written. */
  chooseTermField(open: (name: VocabularyExtraFieldKey) => void): void {
    // Worked out before the picker opens, but it refuses only fields that stand to the right of
    // the word.
    const refusal = this.form.vocabularyTerm ? undefined : termStrings.fieldNeedsTerm;
    this.chooseField("term", VocabularyExtraFieldDetails, refusal, open);
  }

  chooseDefinitionField(index: number, open: (name: DefinitionExtraFieldKey) => void): void {
    // An index without a definition is refused in the same way as an empty meaning.
    const refusal = this.form.definitions[index]?.plainMeaning ? undefined : termStrings.fieldNeedsDefinition;
    this.chooseField("definition", DefinitionExtraFieldDetails, refusal, open);
  }

  /** Adds pictures from the picture search. */
  selectImages(index: number): void {
    this.screen.navigatorDelegate.push(ScreenName.IMAGE_SELECTOR_SCREEN, {
      text: this.form.vocabularyTerm,
      uploadImages: (urls: readonly string[]) => {
        // Looked up when the pictures arrive, not when the search opens. If there is no definition
        // at this position by then, they are dropped.
        const definition = this.form.definitions[index];
        if (!definition) return;
        // Each address goes into the text that the one before has left, so none overwrites
        // another.
        for (const url of urls)
          definition.meaning = insertExtraField(definition.meaning, "right", `[image: ${url}]`).text;
      },
    });
  }

  /** The same for the word, which shows the first of its pictures: a new one takes that place. */
  selectTermImages(): void {
    const { form } = this;
    if (!form.vocabularyTerm) {
      this.showNoteAfterPicker(termStrings.fieldNeedsTerm);
      return;
    }
    // The search is a screen of its own and is pushed only after the picker has gone.
    this.closePicker(() =>
      this.screen.navigatorDelegate.push(ScreenName.IMAGE_SELECTOR_SCREEN, {
        text: form.vocabularyTerm,
        uploadImages: (urls) => {
          // Two addresses a and b give "[image: a]" and "[image: b]", each on a new line after the
          // word.
          const pictures = urls.map((url) => `\n[image: ${url}]`).join("");
          const added = form.vocabularyTerm + pictures;
          // The stored text is read here, at the time of the choice, so the merge starts from what
          // the form holds now.
          form.vocabularyText = addFields(parser, { stored: form.vocabularyText, added, opened: "" });
        },
      }),
    );
  }

  readonly editCategory = (): void => {
    Keyboard.dismiss();
    const { form } = this;
    const { navigatorDelegate } = this.screen;
    // Runs later from a callback, hence the action: observers see the new name and image together.
    // A word book without an image clears the one before.
    const select = action((name: string, image: string | null = null) => {
      form.categoryName = name;
      form.categoryImage = image;
    });
    navigatorDelegate.showLightBox(ScreenName.WORD_BOOK_SELECT_CONTAINER, {
      selectedCategoryName: form.categoryName,
      // The choice is applied once the light box is closed. A newly created word book ends in the
      // same select, after its own screen.
      selectCategory: (name, image) => navigatorDelegate.dismissLightBox(() => select(name, image)),
      createCategory: () =>
        navigatorDelegate.dismissLightBox(() =>
          navigatorDelegate.push(ScreenName.ADD_WORDBOOK_CONTAINER, { finishCreateCategory: select }),
        ),
    });
  };

  /** Makes room for the next word, which goes into the same word book. */
  startNextTerm(): void {
    // Without a term, fill draws a new id and empties the texts. The word book it keeps also
    // becomes the opened one, so the next form does not count as changed.
    this.form.fill();
    // The dialog that has just closed gives the focus back to the button that opened it.
    setTimeout(
      action(() => {
        this.form.shouldFocusVocabularyInput = true;
      }),
    );
  }

  /** Asks first when something was typed that is not saved. */
  readonly leave = (): void => {
    const close = () => this.screen.navigatorDelegate.dismissScreen();
    // An untouched form closes without a question, and so does an empty new one for which only
    // another word book was chosen.
    if (!this.form.isChanged) {
      close();
      return;
    }
    Keyboard.dismiss();
    this.screen.dialogDelegate.confirm({
      title: termStrings.notSavedYet,
      message: termStrings.leavingLosesText,
      verticalBtn: true,
      refusal: formStrings.goOnEditing,
      answer: formStrings.leaveUnsaved,
      isDiscouraged: true,
      onConfirm: close,
    });
  };

  /** The saved term on the screen below says enough. */
  protected readonly showSaveSucceededDialog = (): void => {
    // The waiting dialog has to go before the screen that it belongs to.
    this.requestDialogs.dismiss();
    this.screen.navigatorDelegate.dismissScreen();
  };

  protected showSaveFailedDialog(failure: Failure): void {
    this.requestDialogs.showEnd((dialogs) => dialogs.showSaveFailedDialog(failure));
  }

  /** Undefined after a failure, which the learner is told, and for a second touch. */
  protected async attempt<Saved>(
    save: (onProgress: () => void) => Promise<Saved>,
  ): Promise<Saved | undefined> {
    // Callers must take undefined as "not saved" and do nothing further, since it stands for both
    // cases.
    if (this.isSaving) return undefined;
    this.isSaving = true;
    try {
      // The waiting dialog appears only when the save reports progress. The await matters: without
      // it a rejected save would skip the catch below, and isSaving would be cleared while the
      // save still runs.
      return await save(() => this.requestDialogs.showWaiting(termStrings.saving));
    } catch (caught) {
      // What a save throws before it sends anything, such as a missing word, is shown here too.
      this.showSaveFailedDialog(toFailure(caught));
      return undefined;
    } finally {
      // Runs after success and failure alike, so the learner can try again.
      this.isSaving = false;
    }
  }

  addExtraFieldForTerm(parseDirection: ParseDirection, field: string, cursor?: number): void {
    const { form } = this;
    // A field to the right needs a word to follow; other fields may go into an empty form.
    if (parseDirection === "right" && !form.vocabularyTerm) {
      this.showNoteAfterPicker(termStrings.fieldNeedsTerm);
      return;
    }
    // The field is inserted into the text as the input shows it, so the resulting cursor counts in
    // that text and not in the stored one. Write then brings the result back into the stored form.
    const inserted = insertExtraField(shownTerm.read(form.vocabularyText), parseDirection, field, cursor);
    form.vocabularyText = shownTerm.write(form.vocabularyText, inserted.text);
    this.moveCursor(
      inserted.cursor,
      () => {
        form.shouldFocusVocabularyInput = true;
      },
      (position) => {
        form.shouldMoveCursorOfVocabularyInput = position;
      },
    );
  }

  addExtraFieldForDefinition(
    index: number,
    parseDirection: ParseDirection,
    field: string,
    cursor?: number,
  ): void {
    const definition = this.form.definitions[index];
    if (!definition) return;
    // Tests the meaning without its fields, so one that consists of fields alone is refused as
    // well.
    if (parseDirection === "right" && !definition.plainMeaning) {
      this.showNoteAfterPicker(termStrings.fieldNeedsDefinition);
      return;
    }
    // As for the term, the cursor has to fit what the input shows, so the field is inserted there
    // and then written back.
    const shown = shownMeaning.read(definition.meaning);
    const inserted = insertExtraField(shown, parseDirection, field, cursor);
    definition.meaning = shownMeaning.write(definition.meaning, inserted.text);
    this.moveCursor(
      inserted.cursor,
      () => this.form.shouldFocusDefinitionInput.set(index),
      (position) => this.form.shouldMoveCursorOfDefinitionInput.set({ index, position }),
    );
  }

  /** `refusal` says why no field can follow the text yet. */
  private chooseField<Key>(
    kind: ExtraFieldDetail["kind"],
    details: ReadonlyMap<Key, ExtraFieldDetail>,
    refusal: string | undefined,
    open: (name: Key) => void,
  ): void {
    Keyboard.dismiss();
    const onPick = (picked: ExtraFieldDetail) => {
      // Found by identity, so the picker must hand back the very object that stands in the map; a
      // copy would open nothing.
      const field = [...details].find(([, detail]) => detail === picked);
      if (refusal && picked.parseDirection === "right") this.showNoteAfterPicker(refusal);
      else if (field) this.closePicker(() => open(field[0]));
    };
    this.screen.navigatorDelegate.showLightBox(ScreenName.EXTRA_FIELDS_PICKER_SCREEN, {
      kind,
      hidesTemplates: true,
      onPick,
    });
  }

  /** Runs the effect once the picker has gone and its opener takes the focus again. */
  private closePicker(effect: () => void): void {
    // The timeout puts the effect in a later task, after the work that follows the dismissal in
    // the same turn.
    this.screen.dialogDelegate.dismiss(() => setTimeout(effect));
  }

  private selectImagesFor(index: number): void {
    // Unlike the term's pictures, these are checked here, before selectImages, which itself asks
    // for no meaning.
    if (this.form.definitions[index]?.plainMeaning) this.closePicker(() => this.selectImages(index));
    else this.showNoteAfterPicker(termStrings.definitionNeeded);
  }

  private moveCursor(cursor: number | undefined, focus: () => void, move: (position: number) => void): void {
    // Without a position there is nothing to move to, and the picker is not closed from here.
    if (cursor === undefined) return;
    this.closePicker(() => {
      // Android brings up the keyboard over a field that it has not scrolled to.
      if (Platform.isAndroid) return;
      // Focus first, caret 200 milliseconds later; both wait for the picker to close. On Android
      // the picker still closes, but neither follows.
      focus();
      setTimeout(() => move(cursor), FOCUS_TIME);
    });
  }

  private showNote(message: string): void {
    this.screen.dialogDelegate.show({ message, showCloseButton: true, closeOnTouchOutside: true });
  }

  private showNoteAfterPicker(message: string): void {
    // Picker and note use the same dialogDelegate, so the dismissal is finished before the note is
    // shown.
    this.closePicker(() => this.showNote(message));
  }
}
