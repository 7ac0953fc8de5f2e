import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { toFieldText } from "@/database/extra-fields/toFieldText";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { saveChoice } from "@/state/settings/saveChoice";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { dictionaryStrings } from "../dictionaryStrings";
import type { ActiveBookDelegate } from "../translate/ActiveBookDelegate";
import { toMeaningKey } from "./convertDataDict";

const parser = new DefinitionExtraFieldParser();

/** Decides which meanings the dictionary lists, and takes saved ones out of the word book. */
export class DefinitionSheetDelegate {
  constructor(
    private readonly screen: ScreenTools,
    private readonly activeBookDelegate: ActiveBookDelegate,
    /** Tells which of a text and its translation is the term in the word book. */
    private readonly orient: (text: string, translation: string) => readonly [term: string, meaning: string],
  ) {}

  /** The learner wants the English meanings alone, here as in the readers. */
  get showEnglishMeaning(): boolean {
    return this.screen.rootStore.userStore.settings.showEnglishMeaning ?? false;
  }

  readonly changeShowEnglishMeaning = (): void => {
    void saveChoice(this.screen, { [UserExtraDataName.SHOW_ENGLISH_MEANING]: !this.showEnglishMeaning });
  };

  readonly listSaved = (text: string): readonly string[] => this.activeBookDelegate.listSaved(text);

  /** Whether it stands in the word book by itself, and not only as a part of another meaning. */
  readonly canRemove = (searched: string, shown: string): boolean => {
    const [text, definition] = this.orient(searched, shown);
    return this.listSaved(text).map(toMeaningKey).includes(toMeaningKey(definition));
  };

  /** A word goes with its last meaning. One press does it, so it can be undone. */
  readonly onRemoveDef = async (searched: string, shown: string): Promise<void> => {
    const [text, definition] = this.orient(searched, shown);
    try {
      const { vocabularyList } = await this.screen.eventBus.request(ActionType.VOCABULARY__FETCH_BY_TERMS, {
        termList: [toFieldText(text)],
        setId: this.screen.rootStore.setStore.existingCurrentSetId,
        categoryName: this.activeBookDelegate.state.selectedCategory,
      });
      const changes = vocabularyList.flatMap((term) => planRemoval(term, definition) ?? []);
      if (changes.length === 0) return;
      await this.edit(changes.map(({ removal }) => removal));
      showSnackBar({
        text: dictionaryStrings.meaningRemoved,
        actionText: strings.undo,
        onAction: () => void this.edit(changes.map(({ undo }) => undo)).catch(this.showFailure),
      });
    } catch (caught) {
      this.showFailure(caught);
    }
  };

  private edit(vocabularyList: readonly VocabularyChange[]): Promise<unknown> {
    const edits = vocabularyList.map((vocabulary) =>
      this.screen.eventBus.request(ActionType.VOCABULARY__EDIT, { vocabulary }, { outlivesScreen: true }),
    );
    return Promise.all(edits);
  }

  private readonly showFailure = (caught: unknown): void =>
    this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
}

/** A meaning that was saved from several sentences stands in the term once for each. */
function planRemoval(term: SavedTerm, definition: string) {
  const shown = getShownDefinitions(term);
  const removed = shown.filter(
    ({ meaning }) => toMeaningKey(parser.parse(meaning).plainMeaning) === toMeaningKey(definition),
  );
  if (removed.length === 0) return undefined;
  const toChange = (definitionStatus: DefinitionStatus, vocabularyStatus: SavedTerm["vocabularyStatus"]) => ({
    vocabularyId: term.vocabularyId,
    definitions: removed.map(({ definitionId }) => ({ definitionId, definitionStatus })),
    ...(removed.length === shown.length && { vocabularyStatus }),
  });
  return {
    removal: toChange(DefinitionStatus.DELETED, VocabularyStatus.DELETED),
    undo: toChange(DefinitionStatus.ACTIVE, term.vocabularyStatus),
  };
}
