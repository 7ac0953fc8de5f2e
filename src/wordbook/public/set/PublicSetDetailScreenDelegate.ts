import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import type { MeaningLanguageStores } from "@/state/set/getMeaningLanguage";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { createPracticeItems } from "../../categories/menus/createPracticeItems";
import type { AddPublicWordDelegate } from "../words/AddPublicWordDelegate";
import { getLibraryLanguages } from "../words/getLibraryLanguages";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { openPublicTerm } from "../words/openPublicTerm";
import { toPublicVocabulary } from "../words/toPublicVocabulary";
import type { ObservablePublicLibrarySetDetailScreen } from "./ObservablePublicLibrarySetDetailScreen";

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    hasSeenAddWordTutorial?: boolean;
  }
}

/** The screen has slid in by then, so its buttons can be measured. */
const TUTORIAL_PAUSE = 600;
/** Above this, a row lies under the top bar. */
const LEAST_TUTORIAL_TOP = 100;

/** Shows the words of a ready-made word book, which go into a word book of the same name. */
export class PublicSetDetailScreenDelegate {
  private tutorialTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservablePublicLibrarySetDetailScreen,
    private readonly stores: MeaningLanguageStores & Pick<RootStores, "setStore" | "globalVarStore">,
    private readonly addWordDelegate: AddPublicWordDelegate,
    private readonly menu: ActionMenuDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  get addedWords() {
    return this.model.addedWords;
  }

  start(observer: Observer): void {
    const { model } = this;
    model.addedWords.autoCheckExist(observer, () =>
      (model.vocabularyList ?? []).map(({ vocabularyTerm }) => vocabularyTerm),
    );
    observer.reaction(
      () => model.numberOfAdded,
      () => void this.fetchCategory(),
    );
    this.fetch();
  }

  onAppear(): void {
    // The words may have been archived meanwhile.
    void this.fetchCategory();
    if (this.stores.globalVarStore.dataStorage.hasSeenAddWordTutorial) return;
    this.tutorialTimer = setTimeout(() => this.setTutorialDue(true), TUTORIAL_PAUSE);
  }

  /** Also for when the learner has found the way without help. */
  putTutorialOff(): void {
    clearTimeout(this.tutorialTimer);
    this.setTutorialDue(false);
  }

  /** Explains the add button of the first word, which stands at this place in the window. */
  readonly openTutorial = (place: { top: number; left: number }): void => {
    const [first] = this.model.vocabularyList ?? [];
    // The row may have been scrolled away meanwhile.
    if (!first || !this.model.isTutorialDue || place.top < LEAST_TUTORIAL_TOP) return;
    this.putTutorialOff();
    this.eventBus.publish(
      createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { hasSeenAddWordTutorial: true }),
    );
    const onClickAdd = () => this.addVocabulary(first);
    this.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_TUTORIAL_SCREEN, { ...place, onClickAdd });
  };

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

  readonly addVocabulary = ({ publicVocabulary }: ObservablePublicVocabulary): void => {
    this.putTutorialOff();
    this.addWordDelegate.add(publicVocabulary);
  };

  /** Who has some of the words is told that they stay as they are. */
  readonly showAddAllDialog = (): void => {
    this.putTutorialOff();
    const { vocabularyList, numberOfAdded } = this.model;
    const terms = (vocabularyList ?? []).map(({ publicVocabulary }) => publicVocabulary);
    this.dialogDelegate.confirm({
      message: numberOfAdded > 0 ? strings.preventDuplicate : strings.wantAddAllTerm,
      refusalID: "CANCEL_BTN",
      answer: strings.add,
      answerID: "CONFIRM_ADD_ALL_BTN",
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

  private setTutorialDue(isDue: boolean): void {
    runInAction(() => {
      this.model.isTutorialDue = isDue;
    });
  }

  private async fetchCategory(): Promise<void> {
    const book = { setId: this.stores.setStore.currentSetId, categoryNames: [this.model.publicSet.name] };
    const answer = await this.eventBus.request(ActionType.VOCABULARY__ALL_FETCH, book).catch(() => undefined);
    runInAction(() => {
      this.model.canPractise = Boolean(answer?.totalCount);
    });
  }
}
