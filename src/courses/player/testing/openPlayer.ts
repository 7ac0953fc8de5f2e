import { setTimeout as sleep } from "node:timers/promises";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import type { ScreenName } from "@/core/enums/ScreenName";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { createLearner } from "@/database/testing/createLearner";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { mediaSagas } from "@/state/media/mediaSagas";
import { createSilentSpeaker } from "@/state/speech/testing/createSilentSpeaker";
import { stateStores } from "@/state/stateStores";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { videoSagas } from "@/video/videoSagas";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import type { TestServer } from "../../../../local-server/testing/startTestServer";
import { courseSagas } from "../../courseSagas";
import type { CourseGameParams } from "../CourseGameParams";
import { CourseGameScreenDelegate } from "../CourseGameScreenDelegate";
import { createPlayerTools } from "../createPlayerTools";
import { ObservableCourseGameScreen } from "../ObservableCourseGameScreen";
import { answerRight } from "./answerRight";

/** A learner with a course open, who can play its lessons. Needs fake timers. */
export async function openPlayer(server: TestServer, email: string, courseId = 101) {
  const { token, user } = await server.signUp(email);
  const learner = await createLearner();
  // The token is stored before signIn runs below, with the same learner that the core receives as
  // its services.
  await learner.database
    .getDb("shared")
    .transaction((transaction) => learner.models.sessionModel.upsertAccessToken(transaction, token));
  // These two addresses go in through the remote settings, the learning and content ones through
  // the core's config below. All four must lead to the same server.
  set("hostApiCourse", `${server.url}/course/`);
  set("apiTakeShortCutPlayUrl", `${server.url}/course/take-short-cut?id={0}&group={1}`);
  // The first three saga sets are flattened to their protected sagas. The review sagas are already
  // a list and are joined on as they are.
  const core = createTestCore(
    {
      publicSagas: courseSagas.publicSagas,
      protectedSagas: [courseSagas, mediaSagas, videoSagas]
        .flatMap(({ protectedSagas }) => protectedSagas)
        .concat(reviewSagas),
      stores: [...coreStores, ...stateStores],
    },
    {
      services: learner,
      config: {
        ...config,
        general: {
          ...config.general,
          learningApiUrl: `${server.url}/learning/`,
          API_URL_V2: `${server.url}/content`,
        },
      },
    },
  );
  await core.signIn();
  const { rootStore, bus, request } = core;
  bus.publish(createAction(ActionType.USER__SIGN_IN_SUCCEEDED, { user }));
  rootStore.networkStore.isConnected = true;
  // Awaited, so that the caller gets play only after the request for the course has come back.
  await request(createAction(ActionType.NEW_COURSE__BY_ID_FETCH, { id: courseId }));

  // Filled by updateLearningPoint in play. Both logs belong to the learner, so they run on from
  // one lesson to the next.
  const points: number[] = [];
  // Navigation in the order it happened: a name with its props for a screen, "left" for a
  // dismissal, "path" for a return to the root.
  const opened: [ScreenName | "left" | "path", object?][] = [];
  const open = (name: ScreenName, props?: object) => opened.push([name, props]);
  const navigatorDelegate = createFakeNavigator({
    push: open,
    showLightBox: open,
    showModal: open,
    dismissScreen: () => opened.push(["left"]),
    resetToRoot: () => opened.push(["path"]),
  });
  const speaker = new GameSpeaker(createSilentSpeaker(), {
    existingCurrentSet: { learningLanguageCode: "en" },
  });
  /** Time passes for the lesson while the server answers in real time. */
  const playUntil = (condition: () => boolean) => until(condition, () => jest.advanceTimersByTimeAsync(20));
  /** No faster than the real clock: else a request's time limit would run out before a busy server answers. */
  const loadUntil = (condition: () => boolean) =>
    until(condition, () => Promise.all([sleep(2), jest.advanceTimersByTimeAsync(2)]));

  /** Opens the player up to its first question, or to the start of a test. */
  const play = async (params: Partial<CourseGameParams>) => {
    // The params come last, so a courseId among them wins over the one that was opened.
    const passedProps = { courseId, ...params };
    const screen = new ObservableCourseGameScreen(passedProps);
    const props = {} as ScreenProps<CourseGameParams>;
    const parts = {
      eventBus: bus,
      rootStore,
      navigatorDelegate,
      props,
      passedProps,
      observableScreen: screen,
    };
    // Within play this name hides the navigation log of the same name; here it is the fake screen.
    const opened = createFakeScreen(parts);
    const tools = { ...createPlayerTools(opened), speaker };
    // Overwrites methods on the existing timer delegate before the game delegate receives the
    // tools. No timer runs, and scores land in points instead of being sent.
    Object.assign(tools.learningTimerDelegate, {
      startTimer() {},
      stopTimer() {},
      checkMatchPoint: () => true,
      updateLearningPoint: async (score: number) => void points.push(score),
    });
    const delegate = new CourseGameScreenDelegate(opened, tools);
    // Not awaited, since the fake clock moves only in loadUntil: a timer within the start would
    // otherwise stand still.
    void delegate.startGame();
    await loadUntil(() => screen.phase !== "preparing");
    /** Answers the question in view, and waits for what comes next. */
    const answer = async () => {
      // Kept for the comparison below, which ends the wait once another question, or none, is
      // current. There must be a question in view when this is called.
      const { currentQuestion } = screen;
      answerRight(currentQuestion!, delegate.answers);
      // Closed before the wait, so that an explanation does not hold up the next question.
      if (screen.explanation) delegate.answers.closeExplanation();
      await playUntil(() => screen.currentQuestion !== currentQuestion);
    };
    return { screen, delegate, answer };
  };
  // The returned until moves the fake clock by 20 ms a round, without the real pause of loadUntil.
  return { ...core, user, points, opened, play, until: playUntil };
}
