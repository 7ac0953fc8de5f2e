import { ActionType } from "@/core/actions/ActionType";
import { env } from "@/core/config/env";
import { loadRemoteConfig } from "@/core/config/remoteSettings";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import { whenIdle } from "@/core/testing/whenIdle";
import { files } from "@/platform/files";
import { speechRecognition } from "@/platform/speech-recognition";
import { setUpSpeechService } from "@/state/speech/getSpeechService";
import { SpeechServiceSaga } from "@/state/speech/SpeechServiceSaga";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { SpeakingQuestion } from "./SpeakingQuestion";

class NoPhoneticSaga extends ProtectedSaga {
  run() {
    return [serve({ request: ActionType.API_YT__GET_PHONETIC }, () => ({ data: {} }))];
  }
}

const ADDRESS = `${env.SERVER_URL}/outside/speech`;

afterEach(() => jest.restoreAllMocks());

/**
 * Every HTTP request gets this same answer until the next call replaces it, so a test sets the
 * judge's answer only after `ask` has used the mock for the settings.
 */
const answerWith = (data: unknown) =>
  jest.spyOn(httpClient, "request").mockResolvedValue({ data, status: 200, headers: {} });

/**
 * The defaults lead to the cloud; each test changes just the setting that it is about.
 */
async function ask({ remote = "", local = "", name = "cloud", isOffline = false } = {}) {
  const { bus } = await signInLearner(
    (services) => new SpeechServiceSaga(services),
    () => new NoPhoneticSaga(),
  );
  // This has to be in place before `loadRemoteConfig` asks for it.
  answerWith({
    native_recognition: remote,
    speech_to_text_api_android: name,
    speech_to_text_api_ios: name,
    speechServices: { cloud: ADDRESS },
  });
  await loadRemoteConfig();
  setUpSpeechService({
    eventBus: bus,
    getLocalSettings: () => ({ nativeRecognize: local }),
    isOffline: () => isOffline,
  });
  const onEndSpeakTranscript = jest.fn();
  const question = new SpeakingQuestion(createFakeScreen({ eventBus: bus }), {
    getLanguageCode: () => "en",
    getDuration: () => 1,
    onEndSpeakTranscript,
  });
  question.ask("I am here");
  return { question, onEndSpeakTranscript };
}

test("the cloud judges a recording that ends by itself, and no voice stays on the device", async () => {
  const { question, onEndSpeakTranscript } = await ask();
  // "am" is missing here although the transcript has it, so it counts as 0: (90 + 0 + 70) / 3
  // gives 53.
  const Words = [
    ["I", 90],
    ["here", 70],
  ].map(([Word, AccuracyScore]) => ({
    Word,
    PronunciationAssessment: { AccuracyScore, ErrorType: "None" },
  }));
  const request = answerWith({ transcript: "I am here", Words });
  // Nothing here stops the recording, so awaiting `start` covers its end and the judging as well.
  await question.engine.start();
  expect(question.result).toMatchObject({ score: 53 });
  expect(question.result?.textFromSpeech).toBeUndefined();
  expect(onEndSpeakTranscript).toHaveBeenCalledTimes(1);
  // Spying again gives back the same mock, which also holds the earlier requests, so only the last
  // call is looked at.
  expect(request.mock.lastCall?.[0]).toMatchObject({
    url: ADDRESS,
    headers: { Authorization: expect.stringMatching(/^Bearer ./) },
  });

  // The file must be seen to exist first, or its absence later would prove nothing.
  expect(await files.exists(question.engine.path)).toBe(true);
  question.dispose();
  // `dispose` is not awaited, so the deletion needs time to finish.
  await whenIdle();
  expect(await files.exists(question.engine.path)).toBe(false);
});

test.each([
  ["offline", true],
  ["serviceFailed", false],
])("no score is made up when the cloud gives none: %s", async (problem, isOffline) => {
  const { question, onEndSpeakTranscript } = await ask({ isOffline });
  // A page of text instead of a judgement stands for a broken service. Offline, the same answer is
  // set, yet the problem named is the missing connection.
  answerWith("<html>");
  await question.engine.start();
  expect([question.engine.problem, question.result]).toEqual([problem, undefined]);
  expect(onEndSpeakTranscript).not.toHaveBeenCalled();
});

// Either setting alone is enough for the device, and so is a service name that has no address in
// `speechServices`.
test.each([[{ remote: "device" }], [{ local: "device" }], [{ name: "unknown" }]])(
  "with %j the device listens, and its best guess counts",
  async (settings) => {
    const { question } = await ask(settings);
    // The first guess has a wrong word, while the last alternative matches the term apart from its
    // capital letter, so it is the one chosen and scores 100.
    const heard = Promise.resolve({ text: "I am near", alternatives: ["I ham ear", "i am here"] });
    jest.spyOn(speechRecognition, "listen").mockReturnValue({ heard, stop() {} });
    await question.engine.start();
    expect(question.result).toMatchObject({
      score: 100,
      textFromSpeech: "i am here",
      gameTitle: "Excellent!",
    });
  },
);
