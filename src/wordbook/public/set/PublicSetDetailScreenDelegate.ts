import { computed, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { createPracticeItems } from "../../categories/menus/createPracticeItems";
import type { PublicSet } from "../sagas/libraryAnswers";
import type { AddedWords } from "../words/AddedWords";
import { AddPublicWordDelegate } from "../words/AddPublicWordDelegate";
import { getLibraryLanguages } from "../words/getLibraryLanguages";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { openPublicTerm } from "../words/openPublicTerm";
import { PublicVocabularyActionMenuDelegate } from "../words/PublicVocabularyActionMenuDelegate";
import { toPublicVocabulary } from "../words/toPublicVocabulary";

export class ObservablePublicLibrarySetDetailScreen extends ObservableScreen {
  /** Null until the words are there. */
  @observableRef accessor vocabularyList: readonly ObservablePublicVocabulary[] | null = null;
  @observable accessor fetchState = ActivityState.INACTIVE;
  /** The word book of the same name has words. Those that the learner had before are in other ones. */
  @observable accessor canPractise = false;
  /** The screen stands still in front, and its add button has never been explained on this device. */
  @observable accessor isTutorialDue = false;

  constructor(
    readonly publicSet: PublicSet,
    readonly addedWords: AddedWords,
  ) {
    super();
  }

  @computed get numberOfAdded(): number {
    return (this.vocabularyList ?? []).filter((term) => this.addedWords.has(term.vocabularyTerm)).length;
  }

  get isAddedAll(): boolean {
    return this.numberOfAdded > 0 && this.numberOfAdded === this.vocabularyList?.length;
  }
}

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
  readonly menu: PublicVocabularyActionMenuDelegate;
  readonly speaker: TermSpeaker;
  private readonly model: ObservablePublicLibrarySetDetailScreen;
  private readonly addWordDelegate: AddPublicWordDelegate;
  private tutorialTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly screen: OpenScreen<object, ObservablePublicLibrarySetDetailScreen>) {
    this.model = screen.observableScreen;
    this.menu = new PublicVocabularyActionMenuDelegate(screen);
    this.speaker = createTermSpeaker(screen);
    this.addWordDelegate = new AddPublicWordDelegate(screen);
  }

  get addedWords() {
    return this.model.addedWords;
  }

  start(): void {
    const { model } = this;
    const { observer } = this.screen;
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
    if (this.screen.rootStore.globalVarStore.dataStorage.hasSeenAddWordTutorial) return;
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
    this.screen.eventBus.publish(
      createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { hasSeenAddWordTutorial: true }),
    );
    const onClickAdd = () => this.addVocabulary(first);
    this.screen.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_TUTORIAL_SCREEN, {
      ...place,
      onClickAdd,
    });
  };

  readonly fetch = async (): Promise<void> => {
    const { model } = this;
    const { id, name, image, source } = model.publicSet;
    runInAction(() => {
      model.fetchState = ActivityState.ACTIVE;
    });
    try {
      const answer = await this.screen.eventBus.request(ActionType.PUBLIC_LIBRARY__GET_SET, { id });
      const origin = { categoryName: name, categoryImage: image, source };
      const words = toPublicVocabulary(answer, getLibraryLanguages(this.screen.rootStore), origin);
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
    this.screen.dialogDelegate.confirm({
      message: numberOfAdded > 0 ? strings.preventDuplicate : strings.wantAddAllTerm,
      refusalID: "CANCEL_BTN",
      answer: strings.add,
      answerID: "CONFIRM_ADD_ALL_BTN",
      onConfirm: () => this.addWordDelegate.addAll(terms),
    });
  };

  readonly showTermDetail = (vocabulary: ObservablePublicVocabulary): void =>
    openPublicTerm(vocabulary, this.model.vocabularyList ?? [], this, this.screen.navigatorDelegate);

  /** Only words that the learner has can be practised. */
  readonly practise = (): void => {
    const { navigatorDelegate } = this.screen;
    const { name } = this.model.publicSet;
    navigatorDelegate.showActionMenu({
      title: name,
      items: createPracticeItems(this.screen, [name]),
    });
  };

  private setTutorialDue(isDue: boolean): void {
    runInAction(() => {
      this.model.isTutorialDue = isDue;
    });
  }

  private async fetchCategory(): Promise<void> {
    const book = {
      setId: this.screen.rootStore.setStore.currentSetId,
      categoryNames: [this.model.publicSet.name],
    };
    const answer = await this.screen.eventBus
      .request(ActionType.VOCABULARY__ALL_FETCH, book)
      .catch(() => undefined);
    runInAction(() => {
      this.model.canPractise = Boolean(answer?.totalCount);
    });
  }
}
