/*
 * Runs served requests on a real action store and event bus, and checks which answers come out and
 * what work was done. `request` resolves with the action that ends a request, failed or not, so
 * the tests look for `errorCode` in the payload instead of a rejection. Reported failures go to
 * the shared mock `reports`. Tests with long waits use fake timers, and real ones are restored
 * after each test.
 */
import { inspect } from "node:util";
import { delay, put } from "redux-saga/effects";
import { ActionType } from "../actions/ActionType";
import { createAction } from "../actions/createAction";
import { ErrorCode } from "../enums/ErrorCode";
import { group } from "../events/group";
import { on } from "../events/on";
import { once } from "../events/once";
import { createTestCore } from "../testing/createTestCore";
import { CodedError } from "../utils/CodedError";
import { setFailureReporter } from "../utils/reportFailure";
import { ask } from "./ask";
import { background, type SagaLoop } from "./SagaLoop";
import { inOrder, serve } from "./serve";
import { wait } from "./wait";

const {
  IMAGE__UPLOAD_IMAGE,
  IMAGE__UPLOADING_IMAGE,
  IMAGE__UPLOAD_IMAGE_SUCCEEDED,
  IMAGE__UPLOAD_IMAGE_FAILED,
} = ActionType;
const { IMAGE__UPLOAD_AVATAR, USER__SIGN_OUT } = ActionType;
/**
 * Under fake timers this passes only when the test advances the clock.
 */
const pause = (time = 5) => new Promise((resolve) => setTimeout(resolve, time));
const mime = "image/png";
const upload = (filename: string) => createAction(IMAGE__UPLOAD_IMAGE, { filename, mime });

const reports = jest.fn();
beforeEach(() => setFailureReporter(reports));
afterEach(() => jest.useRealTimers());

const startPublic = (...loops: SagaLoop[]) => createTestCore({ publicSagas: [() => ({ run: () => loops })] });
/**
 * Unlike the public loops, which run as soon as the core is created, these wait for `signIn`,
 * because the protected builders are called when the fork request is served.
 */
const startProtected = (...loops: SagaLoop[]) =>
  createTestCore({ protectedSagas: [() => ({ run: () => loops, destroy() {} })] });

/**
 * Names no policy, and the tests below rely on such uploads being served one after the other. A
 * name is stored after the pause, so an upload that is cancelled while it still waits in the queue
 * leaves no trace in `stored`.
 */
function serveUploads(stored: string[]) {
  return serve({ request: IMAGE__UPLOAD_IMAGE, progress: IMAGE__UPLOADING_IMAGE }, async ({ filename }) => {
    await pause();
    if (filename === "bad") throw new CodedError(ErrorCode.GENERAL__INVALID_DATA);
    stored.push(filename);
    return { url: filename };
  });
}

test("pictures sent while another is being sent are all stored, and each caller gets its own answer", async () => {
  const stored: string[] = [];
  const { bus, request } = startPublic(serveUploads(stored));
  const seen: string[] = [];
  const everyAnswer = jest.fn();
  bus.subscribe(on([IMAGE__UPLOAD_IMAGE_SUCCEEDED, IMAGE__UPLOAD_IMAGE_FAILED], everyAnswer));
  const apple = new Promise<void>((resolve) => {
    // This listener belongs to one request: `seen` holds only what concerns "apple", although two
    // more uploads run on the same bus.
    bus.pubsub(
      upload("apple"),
      group(
        on(IMAGE__UPLOADING_IMAGE, () => seen.push("uploading")),
        once(IMAGE__UPLOAD_IMAGE_SUCCEEDED, ({ url }) => {
          seen.push(url);
          resolve();
        }),
      ),
    );
  });
  const others = await Promise.all(["bad", "pear"].map((filename) => request(upload(filename))));
  await apple;
  expect(stored).toEqual(["apple", "pear"]);
  expect(seen).toEqual(["uploading", "apple"]);
  expect(others).toMatchObject([
    { type: IMAGE__UPLOAD_IMAGE_FAILED, payload: { errorCode: ErrorCode.GENERAL__INVALID_DATA } },
    { type: IMAGE__UPLOAD_IMAGE_SUCCEEDED, payload: { url: "pear" } },
  ]);
  // A plain subscription hears the answers to all requests: two successes and one failure make
  // three.
  expect(everyAnswer).toHaveBeenCalledTimes(3);
});

test("where only the newest request matters, the older one is answered as cancelled and stops", async () => {
  const finished: string[] = [];
  const { request } = startPublic(
    serve({ request: IMAGE__UPLOAD_IMAGE, policy: "latest" }, function* ({ filename: text }, answer) {
      // Shows that the signal fires while the work is still in its delay: "a" is stopped by "ap",
      // and "ap" by "app", so neither gets as far as the push below.
      answer.signal.addEventListener("abort", () => finished.push(`stopped ${text}`));
      yield delay(5);
      finished.push(text);
      return { url: text };
    }),
  );
  const answers = await Promise.all(["a", "ap", "app"].map((text) => request(upload(text))));
  expect(answers.map(({ payload }) => payload.errorCode ?? payload.url)).toEqual([
    ErrorCode.GENERAL__CANCELLED,
    ErrorCode.GENERAL__CANCELLED,
    "app",
  ]);
  expect(finished).toEqual(["stopped a", "stopped ap", "app"]);
});

test("sign-out answers what is being served and what waits as cancelled, and ends the sagas", async () => {
  jest.useFakeTimers();
  const stored: string[] = [];
  const { request, signIn, signOut, bus } = startProtected(serveUploads(stored));
  await signIn();
  // "apple" is taken into work, while "pear" and "plum" wait behind it, so both kinds are there
  // when the sign-out comes.
  const waiting = ["apple", "pear", "plum"].map((filename) => request(upload(filename)));
  const order: string[] = [];
  bus.subscribe(({ action }) => order.push(action.type));
  const signedOut = signOut();
  // The clock stands still until it is advanced, so awaiting `signedOut` first could hang on a
  // timer inside the sign-out.
  await jest.advanceTimersByTimeAsync(1000);
  await signedOut;
  expect((await Promise.all(waiting)).map(({ payload }) => payload.errorCode)).toEqual(
    Array(3).fill(ErrorCode.GENERAL__CANCELLED),
  );
  // The success is the last action of that whole second, so the cancelled answers went out before
  // it.
  expect(order.at(-1)).toBe(ActionType.ROOT__CANCEL_PROTECTED_SAGAS_SUCCEEDED);
  bus.publish(upload("late"));
  await jest.advanceTimersByTimeAsync(1000);
  expect(stored).not.toContain("late");
  // Nothing is claimed about "apple": its async function had begun, and a running promise cannot
  // be stopped from outside. "pear" had not begun and must not.
  expect(stored).not.toContain("pear");
});

test("a second sign-in ends the sagas of the first, so that nothing is saved twice", async () => {
  const stored: string[] = [];
  const { request, signIn } = startProtected(serveUploads(stored));
  await signIn();
  // There is no sign-out in between. If the first session's loop lived on, both loops would serve
  // the upload and `stored` would hold "apple" twice.
  await signIn();
  await request(upload("apple"));
  expect(stored).toEqual(["apple"]);
});

test("a notice that leads to sign-out ends the saga that sent it", async () => {
  const finished = jest.fn();
  const core = startProtected(
    serve({ request: USER__SIGN_OUT }, function* (_, answer) {
      yield* wait(pause());
      answer.put(ActionType.SYNC__STOP);
      // The saga stands here when the sign-out set off by its own notice reaches it, so it is
      // cancelled before `finished`.
      yield delay(5);
      finished();
    }),
  );
  await core.signIn();
  const signedOut = new Promise((resolve) => {
    // Subscribed before the request goes out, so that the notice cannot be missed.
    core.bus.subscribe(once(ActionType.SYNC__STOP, () => core.signOut().then(resolve)));
  });
  const answer = await core.request(createAction(USER__SIGN_OUT));
  await signedOut;
  // Longer than the 5 ms delay in the saga, so `finished` would have been called by now if the
  // saga had gone on.
  await pause(10);
  expect(answer.payload.errorCode).toBe(ErrorCode.GENERAL__CANCELLED);
  expect(finished).not.toHaveBeenCalled();
  expect(reports).not.toHaveBeenCalled();
});

test("a failing subscriber or saga is reported and stops nobody else, and a failed loop starts again", async () => {
  jest.useFakeTimers();
  const stored: string[] = [];
  // The first call yields a rejected promise, which redux-saga throws into the generator. The
  // second call gives undefined, which counts as a normal end, so the loop is not started a third
  // time.
  const breakOnce = jest.fn().mockImplementationOnce(function* () {
    yield Promise.reject(new Error("broken loop"));
  });
  const core = createTestCore({
    publicSagas: [
      () => {
        throw new Error("cannot be built");
      },
      () => ({ run: () => [background("broken", breakOnce), serveUploads(stored)] }),
    ],
  });
  // Subscribed ahead of `later`, so a call of `later` proves that the error did not keep the
  // action from the next subscriber.
  core.bus.subscribe(() => {
    throw new Error("broken subscriber");
  });
  const later = jest.fn();
  core.bus.subscribe(on(IMAGE__UPLOAD_IMAGE_SUCCEEDED, later));
  const answer = core.request(upload("apple"));
  // The failed loop starts again after a pause of 1000 ms, so 1500 ms cover the restart as well as
  // the upload.
  await jest.advanceTimersByTimeAsync(1500);
  expect((await answer).type).toBe(IMAGE__UPLOAD_IMAGE_SUCCEEDED);
  expect(later).toHaveBeenCalledWith({ url: "apple" });
  expect(breakOnce).toHaveBeenCalledTimes(2);
  // The broken subscriber throws at every action it hears, so a set is used to fold the repeats
  // into one message.
  const messages = new Set(reports.mock.calls.map(([failure]) => failure.message));
  expect(messages).toEqual(new Set(["cannot be built", "broken loop", "broken subscriber"]));
});

test("a saga that asks another one gets exactly its own answer, at once or as a failure", async () => {
  const { request } = startPublic(
    serve({ request: IMAGE__UPLOAD_IMAGE, policy: "parallel" }, ({ filename }) => {
      if (filename === "bad") throw new CodedError("SERVER__OWN_TEXT");
      return { url: filename };
    }),
    serve({ request: IMAGE__UPLOAD_AVATAR, policy: "parallel" }, function* ({ fileName }) {
      // For "bad", `ask` throws an error with the code of the upload's failure. It is not caught
      // here, so the avatar request fails with that same code.
      const { url } = yield* ask(upload(fileName));
      return { photoURL: url };
    }),
  );
  const edit = (fileName: string) => request(createAction(IMAGE__UPLOAD_AVATAR, { fileName, mime }));
  const answers = await Promise.all([edit("apple"), edit("bad"), edit("pear")]);
  expect(answers.map(({ payload }) => payload.errorCode ?? payload.photoURL)).toEqual([
    "apple",
    "SERVER__OWN_TEXT",
    "pear",
  ]);
});

test("an answer to a request that a saga put is not taken for the answer to a waiting screen's", async () => {
  const { bus } = startPublic(
    serveUploads([]),
    serve({ request: USER__SIGN_OUT }, function* () {
      // Sent with a plain `put`, its answer has the type that the screen waits for. If the two
      // were mixed up, `once` would resolve with "put by a saga" instead of "pear".
      yield put(upload("put by a saga"));
    }),
  );
  const waiting = new Promise((resolve) => {
    bus.publish(createAction(USER__SIGN_OUT));
    bus.pubsub(upload("pear"), once(IMAGE__UPLOAD_IMAGE_SUCCEEDED, resolve));
  });
  expect(await waiting).toEqual({ url: "pear" });
});

test("types that share a queue are served in the order of their requests", async () => {
  const done: string[] = [];
  const { request } = startPublic(
    inOrder(
      serveUploads(done),
      serve({ request: USER__SIGN_OUT }, () => void done.push("sign-out")),
    ),
  );
  await Promise.all([request(upload("apple")), request(createAction(USER__SIGN_OUT))]);
  // The upload pauses for 5 ms and the sign-out does not, so without the shared queue the order
  // would be the reverse.
  expect(done).toEqual(["apple", "sign-out"]);
});

test("stalled work is answered and frees its queue; notices keep long work alive", async () => {
  jest.useFakeTimers();
  const { request } = startPublic(
    serve({ request: IMAGE__UPLOAD_IMAGE, timeLimit: 1000 }, async ({ filename }, answer) => {
      // This promise does not settle, so the time limit of 1000 ms has to end the request. "long"
      // is queued behind it and can start only after that.
      if (filename === "stalled") await new Promise(() => {});
      for (let part = 0; part < 3; part++) {
        await pause(800);
        // Three parts of 800 ms make 2400 ms, well over the limit, but each notice comes 800 ms
        // after the last and renews it in time.
        answer.put(IMAGE__UPLOADING_IMAGE);
      }
      return { url: filename };
    }),
  );
  const answers = Promise.all([upload("stalled"), upload("long")].map(request));
  // Covers 1000 ms for the stalled upload and 2400 ms for the long one.
  await jest.advanceTimersByTimeAsync(5000);
  expect((await answers).map(({ payload }) => payload.errorCode ?? payload.url)).toEqual([
    ErrorCode.GENERAL__TIMED_OUT,
    "long",
  ]);
});

test("a request that no saga takes is answered as failed; one that waits in a queue is not given up", async () => {
  jest.useFakeTimers();
  const { request } = startPublic(
    serve({ request: IMAGE__UPLOAD_IMAGE }, async ({ filename }) => {
      await pause(50_000);
      return { url: filename };
    }),
  );
  const unserved = request(createAction(USER__SIGN_OUT));
  const queued = Promise.all([upload("a"), upload("b"), upload("c")].map(request));
  // Each upload takes 50 seconds, so "c" waits for 100 and is answered at 150; the clock goes a
  // little past that.
  await jest.advanceTimersByTimeAsync(160_000);
  expect((await unserved).payload.errorCode).toBe(ErrorCode.GENERAL__TIMED_OUT);
  expect((await queued).map(({ payload }) => payload.url)).toEqual(["a", "b", "c"]);
});

test("a failure's error carries no token and no request settings", async () => {
  const { request } = startPublic(
    serve({ request: IMAGE__UPLOAD_IMAGE }, () => {
      // The token sits in the message, in the request's headers and in the response's body, so all
      // three places must be cleared.
      throw Object.assign(new Error("No access with Bearer abc.def"), {
        config: { headers: { Authorization: "Bearer abc.def" } },
        response: { status: 401, data: { accessToken: "abc.def" } },
      });
    }),
  );
  const { error } = (await request(upload("apple"))).payload;
  expect(error).toBeInstanceOf(Error);
  expect(error).toHaveProperty("response.status", 401);
  // Without `depth: null`, `inspect` shortens deeply nested objects, and a token left in there
  // would go unnoticed.
  expect(inspect(error, { depth: null })).not.toContain("abc.def");
});
