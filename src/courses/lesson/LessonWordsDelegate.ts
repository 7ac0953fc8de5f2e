import { observable, observableRef, runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { link } from "@/core/media/link";
import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";
import { sleep } from "@/core/utils/sleep";
import { DefinitionExtraFieldDetails } from "@/database/extra-fields/DefinitionExtraFieldDetails";
import { writeExtraFields } from "@/database/extra-fields/writeExtraFields";
import { ActiveBookDelegate, ObservableActiveBookState } from "@/dictionary/translate/ActiveBookDelegate";
import type { CourseLesson } from "@/state/content/ObservableUnitCourse";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { VocabularyTextConverter } from "@/state/terms/VocabularyTextConverter";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { fetchSharedContexts } from "../info/fetchSharedContexts";
import type { CourseContext } from "../records/CourseContext";
import { getKeyTrans, TranslateGlobalDelegate } from "../translation/TranslateGlobalDelegate";

/** The words of a lesson, and the word book that takes them. */
export class ObservableLessonWords {
  /** The words of the course; nothing until they have come. */
  @observableRef accessor contexts: readonly CourseContext[] | undefined;
  @observable accessor isLoadingAddAll = false;
  readonly activeBook = new ObservableActiveBookState();
}

const split = (ids = "") => ids.split(",").map((id) => id.trim());

function filterContexts(contexts: readonly CourseContext[], hideIds?: string): CourseContext[] {
  const hidden = split(hideIds);
  return contexts.filter(({ id }) => !hidden.includes(String(id)));
}

/**
 * The words that a lesson teaches, out of those of its course. A course without any leaves them to its lessons;
 * while it is not known, there are none.
 */
function getLessonWords(
  { context, contexts = [], hideIds }: Pick<CourseLesson, "context" | "contexts" | "hideIds">,
  ofCourse: readonly CourseContext[] | undefined,
): readonly CourseContext[] {
  if (!ofCourse) return [];
  const wanted = split(context);
  const words =
    ofCourse.length === 0
      ? (contexts as readonly CourseContext[])
      : ofCourse.filter(({ id }) => wanted.includes(String(id)));
  return filterContexts(words, hideIds);
}

/** The meaning of a course's word: beginners get it in their own language, others in that of the app. */
function getContextDefinition(
  { wordP, trans = [], def = "" }: CourseContext,
  { userStore, translateCacheStore }: Pick<RootStores, "userStore" | "translateCacheStore">,
): string {
  const isBeginner = Number(userStore.settings.level) <= 1;
  const language = (isBeginner && userStore.settings.nativeLanguage) || getLanguage();
  const cached = translateCacheStore.transCache.get(getKeyTrans(wordP, language));
  return cached || trans.find(({ lang }) => lang.value === language)?.def || def;
}

/** Between two words, so that the learner sees them arrive. */
const PAUSE = 500;
const LAST_PAUSE = 1500;

interface LessonOfWords {
  lesson: Pick<CourseLesson, "context" | "contexts" | "hideIds">;
  /** The lesson holds its words itself, also where the course has them in one place. */
  isComplete?: boolean;
  /** Whether the learner comes from the player. */
  isInGame?: boolean;
}

/** Shows the words of a lesson and brings them to the learner's word book. */
export class LessonWordsDelegate {
  private readonly converter = new VocabularyTextConverter();
  readonly activeBookDelegate: ActiveBookDelegate;
  readonly speaker: TermSpeaker;

  constructor(
    private readonly screen: ScreenTools,
    private readonly state: ObservableLessonWords,
    private readonly params: LessonOfWords,
  ) {
    this.activeBookDelegate = new ActiveBookDelegate(screen, state.activeBook, true);
    this.speaker = createTermSpeaker(screen);
  }

  readonly start = async (): Promise<void> => {
    this.activeBookDelegate.prepareAndSearch();
    const { pathContext } = this.screen.rootStore.courseStore.courseDetail ?? {};
    if (!pathContext || this.params.isComplete) {
      this.setContexts([]);
      return;
    }
    this.setContexts(await fetchSharedContexts(this.screen.eventBus, pathContext));
  };

  getWords(): readonly CourseContext[] {
    return getLessonWords(this.params.lesson, this.state.contexts);
  }

  getDefinition(context: CourseContext): string {
    return getContextDefinition(context, this.screen.rootStore);
  }

  /** Whether the learner has the word, in whichever word book. */
  checkIsAdd({ wordP }: CourseContext): boolean {
    return this.activeBookDelegate.checkAdded(wordP);
  }

  /** How many of the lesson's words are saved, and how many there are. */
  numberAdd(): { num: number; len: number } {
    const words = this.getWords();
    return { num: words.filter((word) => this.checkIsAdd(word)).length, len: words.length };
  }

  readonly speak = ({ id, wordP, audio }: CourseContext): void => {
    const language = this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "en";
    if (audio) this.speaker.playRecording(link(audio), String(id));
    else this.speaker.speakText(wordP, language, String(id));
  };

  readonly onAdd = (context: CourseContext): void => void this.addWord(context);

  /** Answers whether the word was saved. */
  private addWord(context: CourseContext): Promise<boolean> {
    const { wordP, context: example = "", pronun: pronunciation = "", image = "" } = context;
    const definition = this.getDefinition(context);
    RemoteLogger.logEvent("kest_add_word", {
      text: wordP,
      source: "lesson",
      note: this.params.isInGame ? "in game" : "out game",
    });
    const fields: Partial<Record<string, string>> = { example, sourceUrl: "Lession game source" };
    return this.activeBookDelegate.save({
      text: this.converter.convertVocabularyText(wordP, { image, pronunciation }),
      meaning: writeExtraFields(definition, DefinitionExtraFieldDetails, (key) => fields[key]),
      source: "Course game",
    });
  }

  /** Adds what is not in the word book yet, and stops when a word cannot be saved. */
  readonly addAll = async (): Promise<void> => {
    const contexts = this.getWords();
    if (contexts.length === 0 || this.state.isLoadingAddAll) return;
    this.setBusy(true);
    for (const context of contexts) {
      if (this.checkIsAdd(context)) continue;
      if (!(await this.addWord(context))) break;
      await sleep(PAUSE);
    }
    await sleep(LAST_PAUSE);
    this.setBusy(false);
  };

  private setBusy(isLoadingAddAll: boolean): void {
    runInAction(() => {
      this.state.isLoadingAddAll = isLoadingAddAll;
    });
  }

  private setContexts(contexts: readonly CourseContext[]): void {
    runInAction(() => {
      this.state.contexts = contexts;
    });
    this.activeBookDelegate.watch(this.getWords().map(({ wordP }) => wordP));
    void new TranslateGlobalDelegate(this.screen).translateDefs(this.getWords());
  }
}
