import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { ActionMenuDelegate } from "../../bank/menus/ActionMenuDelegate";
import { createPracticeItems } from "../../bank/menus/createPracticeItems";
import type { MeaningLanguageStores } from "../../terms/dictionary/getMeaningLanguage";
import { getLibraryLanguages } from "../search/createPublicLists";
import type { AddPublicWordDelegate } from "../words/AddPublicWordDelegate";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { openPublicTerm } from "../words/openPublicTerm";
import { toPublicVocabulary } from "../words/toPublicVocabulary";
import type { ObservablePublicSetDetailScreen } from "./ObservablePublicSetDetailScreen";
import { PublicSetDetailScreenIds as Ids } from "./PublicSetDetailScreenIds";

/** Shows the words of a ready-made word book, which go into a word book of the same name. */
export class PublicSetDetailScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservablePublicSetDetailScreen,
    private readonly stores: MeaningLanguageStores & { setStore: ObservableSetStore },
    private readonly addWordDelegate: AddPublicWordDelegate,
    private readonly menu: ActionMenuDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  get addedWords() {
    return this.model.addedWords;
  }

  start(): void {
    const { addedWords, publicSet } = this.model;
    const { currentSetId } = this.stores.setStore;
    addedWords.autoCheckExist();
    if (currentSetId) addedWords.load(currentSetId, publicSet.name);
    this.fetch();
  }

  readonly fetch = async (): Promise<void> => {
    const { model } = this;
    const { id, name, image, source } = model.publicSet;
    runInAction(() => {
      model.fetchState = ActivityState.ACTIVE;
    });
    try {
      const answer = await this.eventBus.request(ActionType.PUBLIC_LIBRARY__GET_SET, { id });
      const origin = { categoryName: name, categoryImage: image, source };
      const words = toPublicVocabulary(answer, getLibraryLanguages(this.stores), origin);
      runInAction(() => {
        model.vocabularyList = words;
        model.fetchState = ActivityState.INACTIVE;
      });
    } catch {
      runInAction(() => {
        model.fetchState = ActivityState.ERROR;
      });
    }
  };

  readonly addVocabulary = ({ publicVocabulary }: ObservablePublicVocabulary): void =>
    this.addWordDelegate.add(publicVocabulary);

  /** Who has some of the words is told that they stay as they are. */
  readonly showAddAllDialog = (): void => {
    const { vocabularyList, numberOfAdded } = this.model;
    const terms = (vocabularyList ?? []).map(({ publicVocabulary }) => publicVocabulary);
    this.dialogDelegate.confirm({
      message: numberOfAdded > 0 ? strings.preventDuplicate : strings.wantAddAllTerm,
      refusalID: Ids.CANCEL_BTN,
      answer: strings.add,
      answerID: Ids.CONFIRM_ADD_ALL_BTN,
      onConfirm: () => this.addWordDelegate.addAll(terms),
    });
  };

  readonly showTermDetail = (vocabulary: ObservablePublicVocabulary): void =>
    openPublicTerm(vocabulary, this.model.vocabularyList ?? [], this, this.navigatorDelegate);

  /** Only words that the learner has can be practised. */
  readonly practise = (): void =>
    this.menu.show({
      title: this.model.publicSet.name,
      items: createPracticeItems([this.model.publicSet.name], this.stores.setStore, this.navigatorDelegate),
    });
}
