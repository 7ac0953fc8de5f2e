/*
 * Prepares what tests of review lessons need. A learner is signed in with the review sagas, and
 * three of the stored terms become the lesson's parameters. The returned openScreen and
 * createTools share those parameters and one root store, while points and getLessons let a test
 * see what a lesson has earned and saved.
 */
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { createFake } from "@/core/testing/createFake";
import { ENGLISH } from "@/database/testing/createLearner";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { createSilentSpeaker } from "@/state/speech/testing/createSilentSpeaker";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { formatGameTerms } from "../../framework/fetching/formatGameTerms";
import { createReviewTools } from "../lesson/createReviewTools";
import type { ObservableReviewLesson, ReviewLessonParams } from "../lesson/ObservableReviewLesson";

/** A signed-in learner with the three fruits to review, on the app's own store and databases. */
export async function createLessonTools(isPlayNotPoint = false) {
  const learner = await signInLearner(...reviewSagas);
  const { bus, models, userDb } = learner;
  const ids = ["apple", "pear", "plum"];
  // Read from the learner's database and formatted as for a game, so the terms have the shape that
  // lessons receive.
  const vocabularyList = formatGameTerms(await models.vocabularyModel.getVocabularyIds(userDb, ids));
  const params: ReviewLessonParams = {
    vocabularyList,
    isPlayNotPoint,
    // These do nothing; a test that follows the way out of a lesson has to put its own functions
    // here.
    startLesson: () => {},
    closeStart: () => {},
  };
  // Used for the current set and for the supported pairs alike, so the learner's pair counts as
  // supported.
  const languages = { learningLanguageCode: "en", translatedToLanguageCode: "vi" };
  const currentSet = { ...languages, storedTranslatedToLanguageCode: "vi", getSetting: () => undefined };
  // Both names lead to the same set object, so a change through one shows in the other.
  const setStore = { existingCurrentSetId: ENGLISH, existingCurrentSet: currentSet, currentSet };
  const rootStore = {
    setStore,
    userStore: new ObservableUserStore(),
    categoryStore: { categories: null },
    learningInfoStore: { learningState: { totalPoint: 0 } },
    remoteConfigStore: { remoteConfig: { supportedLanguagePairs: [languages] } },
    adStore: {},
  };
  /** Opens the lesson. */
  const openScreen = <Model extends ObservableReviewLesson>(observableScreen: Model) =>
    createFakeScreen({ eventBus: bus, passedProps: params, rootStore, observableScreen });
  // Collects the scores in the order in which lessons report them.
  const points: number[] = [];
  // The timer and the speaker come after the spread, so they win over tools of the same name made
  // by createReviewTools.
  const createTools = <Settings>(
    screen: OpenScreen<ReviewLessonParams, ObservableReviewLesson>,
    settings: Settings,
    skill = TypeSkillGame.INPUT,
  ) => ({
    ...createReviewTools(screen, skill, { getCurrentSettings: () => settings }),
    learningTimerDelegate: createFake(LearningTimerDelegate, {
      // "void" drops the new length that push returns, so the promise resolves to nothing.
      updateLearningPoint: async (score) => void points.push(score),
    }),
    speaker: new GameSpeaker(createSilentSpeaker(), setStore),
  });
  // Reads the database at the time of the call, so wait until the lesson has saved its result.
  const getLessons = () => models.lessonResultModel.getLessonResults(userDb, 9);
  return { ...learner, params, points, rootStore, openScreen, createTools, getLessons };
}
