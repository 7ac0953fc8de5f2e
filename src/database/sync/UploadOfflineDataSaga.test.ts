/*
 * Runs the upload of course progress twice against a learner's database and a mocked HTTP client.
 * In the first run the sending fails, in the second it succeeds. The four stored courses differ in
 * how they relate to the server's copy, so the list of requests sent shows which of them were
 * merged, skipped or dropped.
 */
import { runSaga } from "redux-saga";
import type { Action } from "@/core/actions/Action";
import { HttpError } from "@/core/request/HttpError";
import { httpClient } from "@/core/request/httpClient";
import type { RequestDescription } from "@/core/request/RequestDescription";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createLearner } from "../testing/createLearner";
import { SyncConnection } from "./SyncConnection";
import { UploadOfflineDataSaga } from "./UploadOfflineDataSaga";

const at = (hour: number) => ({ lastestUpdate: `2025-06-01T0${hour}:00:00.000Z` });

test("course progress that the server lacks is merged and sent; what fails is told, and tried again", async () => {
  const reports = jest.fn();
  setFailureReporter(reports);
  const { userDb, sharedDb, models } = await createLearner();
  // Newer than the server's copy, equal to it, missing on the server, and not parseable.
  const local = {
    later: JSON.stringify({ ...at(2), unit: { point: 5 } }),
    same: JSON.stringify(at(1)),
    unknown: JSON.stringify(at(1)),
    broken: "{",
  };
  await userDb.transaction((transaction) => {
    for (const [id, text] of Object.entries(local)) {
      models.cacheCourseModel.upsertCourseProgress(transaction, id, text);
    }
  });
  const sent: unknown[] = [];
  let isDown = true;
  jest.spyOn(httpClient, "request").mockImplementation(async ({ method, data, url }: RequestDescription) => {
    const server = { ...at(1), unit: { point: 1, isFinish: true } };
    const reply = ["later", "same"].map((courseId) => ({ courseId, unitProgress: server }));
    // Reading works even while `isDown` is set, so the first run gets as far as sending and fails
    // there.
    if (method === "GET") return { status: 200, headers: {}, data: reply as never };
    if (isDown) throw new HttpError("network", "Network Error", url);
    // Reached only once the server is up, so `sent` holds the second run alone.
    sent.push(data);
    return { status: 200, headers: {}, data: {} as never };
  });

  const actions: Action[] = [];
  const connection = new SyncConnection(
    (await models.sessionModel.getUserId(sharedDb)) ?? "",
    "",
    sharedDb,
    models.sessionModel,
  );
  const saga = new UploadOfflineDataSaga(userDb, models.cacheCourseModel, connection);
  const run = () =>
    runSaga({ dispatch: (action: Action) => actions.push(action) }, () => saga.run()).toPromise();
  expect(await run()).toMatchObject({ success: false });
  isDown = false;
  expect(await run()).toMatchObject({ success: true, noMore: true });
  expect(actions.map(({ type }) => type)).toEqual([
    "USER__UPLOAD_OFFLINE_DATA_FAILED",
    "USER__UPLOAD_OFFLINE_DATA_SUCCEEDED",
  ]);
  // `later` keeps its own point 5 and gains `isFinish` from the server. `same` has nothing to add,
  // and `broken` counts as empty, so neither is sent.
  expect(sent).toEqual([
    { courseId: "later", unitProgress: { ...at(2), unit: { point: 5, isFinish: true } } },
    { courseId: "unknown", unitProgress: at(1) },
  ]);
  expect(reports.mock.calls.map(([, place]) => place)).toContain("Reading course progress");
});
