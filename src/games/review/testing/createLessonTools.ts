import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { Observer } from "@/core/observer/Observer";
import { createFake } from "@/core/testing/createFake";
import { ENGLISH } from "@/database/testing/createLearner";
import { AdAfterLessonDelegate } from "@/exercises/play/AdAfterLessonDelegate";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { skillTable } from "@/exercises/skills/skillTable";
import { createSilentSpeaker } from "@/state/speech/testing/createSilentSpeaker";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import { formatGameTerms } from "../../framework/fetching/formatGameTerms";
import type { ObservableReviewLesson } from "../lesson/ObservableReviewLesson";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import type { ReviewLessonTools } from "../lesson/ReviewLessonTools";

/** A signed-in learner with the three fruits to review, on the app's own store and databases. */
export async function createLessonTools(isPlayNotPoint = false) {
  const learner = await signInLearner(...reviewSagas);
  const { bus, models, userDb } = learner;
  const ids = ["apple", "pear", "plum"];
  const vocabularyList = formatGameTerms(await models.vocabularyModel.getVocabularyIds(userDb, ids));
  const params: ReviewLessonParams = { vocabularyList, isPlayNotPoint, startLesson: () => {} };
  const setStore = { existingCurrentSetId: ENGLISH };
  const archive = { autoArchiveEnabled: false, spacedRepetitionLevelThreshold: 9, writingLevelThreshold: 9 };
  const settingsDelegate = { getCurrentSettings: () => ({ initialInterval: 4 }) };
  const points: number[] = [];
  const createTools = (screen: ObservableReviewLesson, skill = TypeSkillGame.INPUT) => {
    const { SaveResultDelegate, CountsDelegate } = skillTable[skill];
    return {
      observer: new Observer(),
      learningInfoStore: { learningState: { totalPoint: 0 } },
      navigatorDelegate: {},
      dialogDelegate: {},
      fetchVocabularyDelegate: new FetchVocabularyDelegate(
        bus,
        setStore,
        { currentUser: undefined },
        { categories: null },
        {} as never,
      ),
      adAfterLessonDelegate: createFake(AdAfterLessonDelegate),
      learningTimerDelegate: {
        startTimer: () => {},
        stopTimer: () => {},
        pauseTimer: () => {},
        checkMatchPoint: () => true,
        updateLearningPoint: async (score: number) => void points.push(score),
      },
      saveResultDelegate: new SaveResultDelegate(
        bus,
        setStore,
        screen.vocabularyList,
        screen.gradeListState.gradeList,
        { settings: { globalAutoArchive: archive } },
      ),
      countsDelegate: new CountsDelegate(bus, setStore, settingsDelegate),
      settingsDelegate,
      speaker: new GameSpeaker(createSilentSpeaker(), { existingCurrentSet: { learningLanguageCode: "en" } }),
      playGameEnd: () => {},
      startLesson: params.startLesson,
    } as unknown as ReviewLessonTools;
  };
  const getLessons = () => models.lessonResultModel.getLessonResults(userDb, 9);
  return { ...learner, params, points, createTools, getLessons };
}
