import { delay, put } from "redux-saga/effects";
import { ActionType } from "../actions/ActionType";
import { createAction } from "../actions/createAction";
import { ErrorCode } from "../enums/ErrorCode";
import { group } from "../events/group";
import { on } from "../events/on";
import { once } from "../events/once";
import { CodedError } from "../utils/CodedError";
import { setFailureReporter } from "../utils/reportFailure";
import { ask } from "./ask";
import { createTestCore } from "./createTestCore";
import { background, type SagaLoop } from "./SagaLoop";
import { inOrder, serve } from "./serve";
import { wait } from "./wait";

const { VOCABULARY__ADD, VOCABULARY__ADDING, VOCABULARY__ADD_SUCCEEDED, VOCABULARY__ADD_FAILED } = ActionType;
const pause = (time = 5) => new Promise((resolve) => setTimeout(resolve, time));
const add = (word: string) => createAction(VOCABULARY__ADD, { word });

const reports = jest.fn();
beforeEach(() => setFailureReporter(reports));
afterEach(() => jest.useRealTimers());

const startPublic = (...loops: SagaLoop[]) => createTestCore({ publicSagas: [() => ({ run: () => loops })] });
const startProtected = (...loops: SagaLoop[]) =>
  createTestCore({ protectedSagas: [() => ({ run: () => loops, destroy() {} })] });

function serveAdding(stored: string[]) {
  return serve(
    { request: VOCABULARY__ADD, progress: VOCABULARY__ADDING },
    async ({ word }: { word: string }) => {
      await pause();
      if (word === "bad") throw new CodedError(ErrorCode.VOCABULARY__NO_DEFINITIONS);
      stored.push(word);
      return { word };
    },
  );
}

test("words saved while another is being saved are all stored, and each caller gets its own answer", async () => {
  const stored: string[] = [];
  const { bus, request } = startPublic(serveAdding(stored));
  const seen: string[] = [];
  const everyAnswer = jest.fn();
  bus.subscribe(on([VOCABULARY__ADD_SUCCEEDED, VOCABULARY__ADD_FAILED], everyAnswer));
  const apple = new Promise<void>((resolve) => {
    bus.pubsub(
      add("apple"),
      group(
        on(VOCABULARY__ADDING, () => seen.push("adding")),
        once(VOCABULARY__ADD_SUCCEEDED, ({ word }: { word: string }) => {
          seen.push(word);
          resolve();
        }),
      ),
    );
  });
  const others = await Promise.all(["bad", "pear"].map((word) => request(add(word))));
  await apple;
  expect(stored).toEqual(["apple", "pear"]);
  expect(seen).toEqual(["adding", "apple"]);
  expect(others).toMatchObject([
    { type: VOCABULARY__ADD_FAILED, payload: { errorCode: ErrorCode.VOCABULARY__NO_DEFINITIONS } },
    { type: VOCABULARY__ADD_SUCCEEDED, payload: { word: "pear" } },
  ]);
  expect(everyAnswer).toHaveBeenCalledTimes(3);
});

test("where only the newest request matters, the older one is answered as cancelled and stops", async () => {
  const finished: string[] = [];
  const { request } = startPublic(
    serve(
      { request: ActionType.SEARCH__SEARCH, policy: "latest" },
      function* ({ text }: { text: string }, answer) {
        answer.signal.addEventListener("abort", () => finished.push(`stopped ${text}`));
        yield delay(5);
        finished.push(text);
        return { text };
      },
    ),
  );
  const answers = await Promise.all(
    ["a", "ap", "app"].map((text) => request(createAction(ActionType.SEARCH__SEARCH, { text }))),
  );
  expect(answers.map(({ payload }) => payload.errorCode ?? payload.text)).toEqual([
    ErrorCode.GENERAL__CANCELLED,
    ErrorCode.GENERAL__CANCELLED,
    "app",
  ]);
  expect(finished).toEqual(["stopped a", "stopped ap", "app"]);
});

test("sign-out answers what is being served and what waits as cancelled, and ends the sagas", async () => {
  const stored: string[] = [];
  const { request, signIn, signOut, bus } = startProtected(serveAdding(stored));
  await signIn();
  const waiting = ["apple", "pear", "plum"].map((word) => request(add(word)));
  const order: string[] = [];
  bus.subscribe(({ action }) => order.push(action.type));
  await signOut();
  expect((await Promise.all(waiting)).map(({ payload }) => payload.errorCode)).toEqual(
    Array(3).fill(ErrorCode.GENERAL__CANCELLED),
  );
  expect(order.at(-1)).toBe(ActionType.ROOT__CANCEL_PROTECTED_SAGAS_SUCCEEDED);
  bus.publish(add("late"));
  await pause(20);
  expect(stored).not.toContain("late");
  expect(stored).not.toContain("pear");
});

test("a second sign-in ends the sagas of the first, so that nothing is saved twice", async () => {
  const stored: string[] = [];
  const { request, signIn } = startProtected(serveAdding(stored));
  await signIn();
  await signIn();
  await request(add("apple"));
  expect(stored).toEqual(["apple"]);
});

test("a notice that leads to sign-out ends the saga that sent it", async () => {
  const finished = jest.fn();
  const core = startProtected(
    serve({ request: ActionType.USER__EDIT }, function* (_, answer) {
      yield* wait(pause());
      answer.put(ActionType.SYNC__SYNC_COMPLETED);
      yield delay(5);
      finished();
    }),
  );
  await core.signIn();
  const signedOut = new Promise((resolve) => {
    core.bus.subscribe(once(ActionType.SYNC__SYNC_COMPLETED, () => core.signOut().then(resolve)));
  });
  const answer = await core.request(createAction(ActionType.USER__EDIT));
  await signedOut;
  await pause(10);
  expect(answer.payload.errorCode).toBe(ErrorCode.GENERAL__CANCELLED);
  expect(finished).not.toHaveBeenCalled();
  expect(reports).not.toHaveBeenCalled();
});

test("a failing subscriber or saga is reported and stops nobody else, and a failed loop starts again", async () => {
  jest.useFakeTimers();
  const stored: string[] = [];
  const breakOnce = jest.fn().mockImplementationOnce(function* () {
    yield Promise.reject(new Error("broken loop"));
  });
  const core = createTestCore({
    publicSagas: [
      () => {
        throw new Error("cannot be built");
      },
      () => ({ run: () => [background("broken", breakOnce), serveAdding(stored)] }),
    ],
  });
  core.bus.subscribe(() => {
    throw new Error("broken subscriber");
  });
  const later = jest.fn();
  core.bus.subscribe(on(VOCABULARY__ADD_SUCCEEDED, later));
  const answer = core.request(add("apple"));
  await jest.advanceTimersByTimeAsync(1500);
  expect((await answer).type).toBe(VOCABULARY__ADD_SUCCEEDED);
  expect(later).toHaveBeenCalledWith({ word: "apple" });
  expect(breakOnce).toHaveBeenCalledTimes(2);
  const messages = new Set(reports.mock.calls.map(([failure]) => failure.message));
  expect(messages).toEqual(new Set(["cannot be built", "broken loop", "broken subscriber"]));
});

test("a saga that asks another one gets exactly its own answer, at once or as a failure", async () => {
  const { request } = startPublic(
    serve({ request: VOCABULARY__ADD, policy: "parallel" }, ({ word }: { word: string }) => {
      if (word === "bad") throw new CodedError("SERVER__OWN_TEXT");
      return { word };
    }),
    serve({ request: ActionType.USER__EDIT, policy: "parallel" }, function* ({ word }: { word: string }) {
      const added = yield* ask<{ word: string }>(add(word));
      return { added };
    }),
  );
  const edit = (word: string) => request(createAction(ActionType.USER__EDIT, { word }));
  const answers = await Promise.all([edit("apple"), edit("bad"), edit("pear")]);
  expect(answers.map(({ payload }) => payload.errorCode ?? payload.added.word)).toEqual([
    "apple",
    "SERVER__OWN_TEXT",
    "pear",
  ]);
});

test("an answer to a request that a saga put is not taken for the answer to a waiting screen's", async () => {
  const { bus } = startPublic(
    serveAdding([]),
    serve({ request: ActionType.USER__EDIT }, function* () {
      yield put(add("put by a saga"));
    }),
  );
  const waiting = new Promise((resolve) => {
    bus.publish(createAction(ActionType.USER__EDIT));
    bus.pubsub(add("pear"), once(VOCABULARY__ADD_SUCCEEDED, resolve));
  });
  expect(await waiting).toEqual({ word: "pear" });
});

test("types that share a queue are served in the order of their requests", async () => {
  const done: string[] = [];
  const step = (request: ActionType, time: number) =>
    serve({ request }, async () => {
      await pause(time);
      done.push(request);
    });
  const { request } = startPublic(inOrder(step(VOCABULARY__ADD, 10), step(ActionType.VOCABULARY__EDIT, 0)));
  await Promise.all([add("apple"), createAction(ActionType.VOCABULARY__EDIT)].map(request));
  expect(done).toEqual([VOCABULARY__ADD, ActionType.VOCABULARY__EDIT]);
});

test("stalled work is answered and frees its queue; notices keep long work alive", async () => {
  jest.useFakeTimers();
  const { request } = startPublic(
    serve({ request: VOCABULARY__ADD, timeLimit: 1000 }, async ({ word }: { word: string }, answer) => {
      if (word === "stalled") await new Promise(() => {});
      for (let part = 0; part < 3; part++) {
        await pause(800);
        answer.put(VOCABULARY__ADDING);
      }
      return { word };
    }),
  );
  const answers = Promise.all([add("stalled"), add("long")].map(request));
  await jest.advanceTimersByTimeAsync(5000);
  expect((await answers).map(({ payload }) => payload.errorCode ?? payload.word)).toEqual([
    ErrorCode.GENERAL__TIMED_OUT,
    "long",
  ]);
});

test("a request that no saga takes is answered as failed; one that waits in a queue is not given up", async () => {
  jest.useFakeTimers();
  const { request } = startPublic(
    serve({ request: VOCABULARY__ADD }, async ({ word }: { word: string }) => {
      await pause(50_000);
      return { word };
    }),
  );
  const unserved = request(createAction(ActionType.USER__EDIT));
  const queued = Promise.all([add("a"), add("b"), add("c")].map(request));
  await jest.advanceTimersByTimeAsync(160_000);
  expect((await unserved).payload.errorCode).toBe(ErrorCode.GENERAL__TIMED_OUT);
  expect((await queued).map(({ payload }) => payload.word)).toEqual(["a", "b", "c"]);
});

test("a failure's error carries no token and no request settings", async () => {
  const { request } = startPublic(
    serve({ request: VOCABULARY__ADD }, () => {
      throw Object.assign(new Error("No access with Bearer abc.def"), {
        config: { headers: { Authorization: "Bearer abc.def" } },
        response: { status: 401, data: { accessToken: "abc.def" } },
      });
    }),
  );
  const { error } = (await request(add("apple"))).payload;
  expect(error).toBeInstanceOf(Error);
  expect(error.response.status).toBe(401);
  expect(JSON.stringify({ ...error }) + error.message + error.stack).not.toContain("abc.def");
});
