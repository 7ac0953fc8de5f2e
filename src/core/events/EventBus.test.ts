/*
 * Checks who hears an event on the buses, and how a request finds its answer. The first tests wire
 * two buses to one facade by hand, so that what one bus publishes the other hears too. Most tests
 * of `request` run a serving loop in a test core instead, with uploads that end when the test says
 * so. There, each caller's promise has to settle with its own ending alone, whatever else passes
 * over the shared buses.
 */
import { ActionType } from "../actions/ActionType";
import { createAction } from "../actions/createAction";
import { UNSERVED_LIMIT } from "../actions/requestId";
import { toFailure } from "../actions/toFailure";
import { ErrorCode } from "../enums/ErrorCode";
import { serve } from "../saga/serve";
import { createTestCore } from "../testing/createTestCore";
import { until } from "../testing/until";
import { whenIdle } from "../testing/whenIdle";
import { CodedError } from "../utils/CodedError";
import type { RequestOptions } from "./EventBus";
import { EventBusFactory } from "./EventBusFactory";
import { EventFacade } from "./EventFacade";
import { group } from "./group";
import { on } from "./on";
import { once } from "./once";
import type { EventRecord } from "./Subscriber";

const { CERT__CHECK, CERT__CHECKING, CERT__CHECK_SUCCEEDED, CERT__CHECK_FAILED } = ActionType;
const check = createAction(CERT__CHECK, { url: "" });

/**
 * Builds two buses without a store: the facade's middleware gets a `next` that just returns the
 * action. No saga runs here, so a request stays unanswered unless the test publishes an answer
 * itself.
 */
function createBuses() {
  const facade = new EventFacade();
  const dispatch = facade.getMiddleware()({ dispatch: () => {}, getState: () => {} } as never)(
    (action) => action,
  );
  const factory = new EventBusFactory({ dispatch }, facade);
  return { bus: factory.createBus(), other: factory.createBus() };
}

test("a group hears progress until its first ending answer, which removes it", () => {
  const { bus } = createBuses();
  const seen: string[] = [];
  bus.pubsub(
    check,
    group(
      on(CERT__CHECKING, () => seen.push("checking")),
      once(CERT__CHECK_SUCCEEDED, ({ has }) => seen.push(`has: ${has}`)),
      once(CERT__CHECK_FAILED, () => seen.push("failed")),
    ),
  );
  bus.publish(createAction(CERT__CHECKING));
  bus.publish(createAction(CERT__CHECKING));
  // This ending answer removes the whole group, so the failure published next goes unheard
  // although its own `once` has not fired yet.
  bus.publish(createAction(CERT__CHECK_SUCCEEDED, { has: true }));
  bus.publish(createAction(CERT__CHECK_FAILED, {}));
  expect(seen).toEqual(["checking", "checking", "has: true"]);
});

test("who subscribes during a pass hears the same event; who is removed before its turn does not", () => {
  const { bus, other } = createBuses();
  const events: [string, EventRecord][] = [];
  const removed = jest.fn();
  bus.subscribe((record, remove) => {
    events.push(["first", record]);
    remove();
    // `removeSecond` is declared further down, which works because this callback first runs at the
    // publish, when it has been set.
    removeSecond();
    // Joins from the other bus in the middle of the pass, and is still called for the event that
    // is on its way.
    other.subscribe((late) => events.push(["late", late]));
  });
  const removeSecond = bus.subscribe(removed);
  bus.publish(check);
  expect(events.map(([name]) => name)).toEqual(["first", "late"]);
  // The form of a random UUID: the 4 opening the third group is its version, and 8, 9, a or b
  // opens the fourth.
  expect(events[0]![1].eventId).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  // Both subscribers get the very same record, not an equal copy.
  expect(events[1]![1]).toBe(events[0]![1]);
  expect(removed).not.toHaveBeenCalled();
});

test("a screen that unmounts hears nothing more, not even that its request was never answered", () => {
  jest.useFakeTimers();
  const { bus, other } = createBuses();
  const [gone, stays] = [jest.fn(), jest.fn()];
  bus.pubsub(check, on([CERT__CHECK_SUCCEEDED, CERT__CHECK_FAILED], gone));
  other.subscribe(on([CERT__CHECK_SUCCEEDED, CERT__CHECK_FAILED], stays));
  bus.unsubscribeAll();
  other.publish(createAction(CERT__CHECK_SUCCEEDED, { has: true }));
  // Five minutes on the fake clock, to bring out a late time-out. `gone` listens for the failure
  // as well, so it would be called.
  jest.advanceTimersByTime(300_000);
  expect(gone).not.toHaveBeenCalled();
  // `stays` also listens for failures: a single call means that it heard the success and no
  // time-out of the abandoned request.
  expect(stays).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

describe("request", () => {
  const { IMAGE__UPLOAD_IMAGE, IMAGE__UPLOADING_IMAGE } = ActionType;

  /** Each upload lasts until the test ends it. */
  function start() {
    const uploads = new Map<string, { succeed(): void; fail(error: Error): void }>();
    // With "parallel" the uploads run side by side. If each waited for the one before it, the
    // tests that wait for two or three open uploads would hang.
    const loop = serve(
      { request: IMAGE__UPLOAD_IMAGE, progress: IMAGE__UPLOADING_IMAGE, policy: "parallel" },
      ({ filename }) =>
        new Promise<{ url: string }>((resolve, fail) => {
          // An entry appears once the loop has taken the request, which is why the tests wait for
          // `uploads.size` before they end an upload.
          uploads.set(filename, { succeed: () => resolve({ url: `/${filename}` }), fail });
        }),
    );
    const core = createTestCore({ publicSagas: [() => ({ run: () => [loop] })] });
    // Asks over the bus of the core, unless a test passes the bus of a screen of its own.
    const upload = (
      filename: string,
      options?: RequestOptions<ActionType.IMAGE__UPLOAD_IMAGE_SUCCEEDED>,
      bus = core.bus,
    ) => bus.request(IMAGE__UPLOAD_IMAGE, { filename, mime: "image/png" }, options);
    return { ...core, uploads, upload };
  }

  afterEach(() => jest.useRealTimers());

  test("each caller gets its own answer, or its own failure with the code, in whatever order they end", async () => {
    const { upload, uploads } = start();
    // Each failure is turned into a value, since `Promise.all` would otherwise reject at "bad" and
    // drop the other answers. The results keep the order of the calls, though the uploads end as
    // bad, pear, apple.
    const endings = Promise.all(["apple", "bad", "pear"].map((name) => upload(name).catch(toFailure)));
    await until(() => uploads.size === 3);
    uploads.get("bad")?.fail(new CodedError(ErrorCode.GENERAL__INVALID_DATA));
    uploads.get("pear")?.succeed();
    uploads.get("apple")?.succeed();
    expect(await endings).toMatchObject([
      { url: "/apple" },
      { errorCode: ErrorCode.GENERAL__INVALID_DATA },
      { url: "/pear" },
    ]);
  });

  test("progress tells of the own request's notices, not of the request, its end or anybody else's", async () => {
    const { bus, upload, uploads } = start();
    const notices: ActionType[] = [];
    const own = upload("apple", { onProgress: ({ type }) => notices.push(type) });
    const other = upload("pear");
    // A notice that belongs to neither upload, and must not count as progress.
    bus.publish(createAction(ActionType.SYNC__SYNCING));
    await until(() => uploads.size === 2);
    for (const name of ["pear", "apple"]) uploads.get(name)?.succeed();
    await Promise.all([own, other]);
    // The single notice is that of "apple": the one for "pear" has the same type, but belongs to
    // another request.
    expect(notices).toEqual([IMAGE__UPLOADING_IMAGE]);
  });

  test("a screen that has closed hears of no ending, and the work goes on", async () => {
    const { bus, eventBusFactory, upload, uploads } = start();
    const screen = eventBusFactory.createBus();
    const [heard, stored] = [jest.fn(), jest.fn()];
    bus.subscribe(on(ActionType.IMAGE__UPLOAD_IMAGE_SUCCEEDED, stored));
    // `heard` takes both outcomes, so an answer and a failure would each be noticed.
    for (const name of ["apple", "bad"]) upload(name, {}, screen).then(heard, heard);
    await until(() => uploads.size === 2);
    // Closes the screen while both uploads are open. The loop does not depend on that bus, so the
    // success still reaches `stored` on the other one.
    screen.unsubscribeAll();
    uploads.get("apple")?.succeed();
    uploads.get("bad")?.fail(new CodedError(ErrorCode.GENERAL__INVALID_DATA));
    await whenIdle();
    expect(stored).toHaveBeenCalledWith({ url: "/apple" });
    expect(heard).not.toHaveBeenCalled();
  });

  test("a request that no saga takes times out, even while others of its type are answered", async () => {
    jest.useFakeTimers();
    const { bus, other } = createBuses();
    const ending = jest.fn();
    bus.request(CERT__CHECK, { url: "" }).catch(toFailure).then(ending);
    // An answer of the right type that belongs to no request of this caller: it must neither
    // settle the promise nor stop the time-out.
    other.publish(createAction(CERT__CHECK_SUCCEEDED, { has: true }));
    // One millisecond before the limit the request is still open, and the next one ends it. The
    // async form also lets promise callbacks run, without which `ending` could not be called yet.
    await jest.advanceTimersByTimeAsync(UNSERVED_LIMIT - 1);
    expect(ending).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(ending.mock.calls).toMatchObject([[{ errorCode: ErrorCode.GENERAL__TIMED_OUT }]]);
  });
});
