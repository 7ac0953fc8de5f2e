/*
 * Checks the cached course data and the waiting lesson results against the databases of a test
 * learner. Course paths and records go through sharedDb and progress through userDb, so writing a
 * course takes a transaction on each. The second test builds on its own earlier steps: its
 * expectations depend on the order of the inserts and the deletion.
 */
import { LessonType } from "@/core/enums/LessonType";
import { createLearner, daysAgo, ENGLISH } from "../testing/createLearner";
import type { LessonResult } from "./LessonResultModel";

test("courses keep their latest path, record and progress, and a missing one leaves its place empty", async () => {
  const { sharedDb, userDb, models } = await createLearner();
  const { cacheCourseModel } = models;
  // Both rounds use the id "2", so the second has to replace what the first stored.
  for (const text of ["old", "new"]) {
    await sharedDb.transaction((transaction) => {
      cacheCourseModel.upsertCoursePath(transaction, "2", text);
      cacheCourseModel.upsertCourseInfo(transaction, "2", text);
    });
    await userDb.transaction((transaction) => cacheCourseModel.upsertCourseProgress(transaction, "2", text));
  }
  // The answer has one place for each id asked for, in that order, so a caller can match them by
  // position.
  expect(await cacheCourseModel.getCoursePathByIds(sharedDb, [1, 2, 3])).toEqual([
    undefined,
    "new",
    undefined,
  ]);
  expect(await cacheCourseModel.getCourseInfo(sharedDb, "2")).toBe("new");
  expect(await cacheCourseModel.getCourseInfo(sharedDb, "1")).toBeUndefined();
  expect(await cacheCourseModel.getAllCourseProgress(userDb)).toMatchObject([
    { courseId: "2", dataValue: "new" },
  ]);
});

test("lesson results wait, oldest first, until they are handed on; a refused one is not announced", async () => {
  const { userDb, models, databaseEvents } = await createLearner();
  const { lessonResultModel } = models;
  const listener = jest.fn();
  databaseEvents.subscribe(listener);
  const grades = { poorCount: 1, fairCount: 0, goodCount: 2, greatCount: 0, superbCount: 0, totalCount: 3 };
  const result: LessonResult = {
    lessonResultId: "1",
    setId: ENGLISH,
    lessonType: LessonType.WRITING,
    ...grades,
    createdAt: daysAgo(1),
  };
  // Lays the changes over the complete result, so a call names just what differs from it.
  const insert = (changes: object, options = {}) =>
    userDb.transaction((transaction) =>
      lessonResultModel.insertLessonResult(transaction, { ...result, ...changes }, options),
    );
  await insert({});
  await insert({ lessonResultId: "2" }, { doNotPublishEvent: true });
  await insert({ lessonResultId: "3", lessonType: null }, { doNotPublishEvent: true });
  // Uses the id "1" a second time and runs into the unique key. The next insert fails on an
  // unknown lesson type instead.
  await expect(insert({})).rejects.toThrow("UNIQUE");
  await expect(insert({ lessonResultId: "4", lessonType: "SINGING" })).rejects.toThrow("lessonType");
  // Of five attempts, two asked for no event and two were refused, which leaves the first.
  expect(listener).toHaveBeenCalledTimes(1);
  expect(await lessonResultModel.getLessonResults(userDb, 1)).toEqual([result]);
  // The id "9" was not inserted, and deleting it along with the others must not fail.
  await userDb.transaction((transaction) =>
    lessonResultModel.deleteLessonResults(transaction, ["1", "2", "9"]),
  );
  // A limit above the number of waiting results simply returns what is left, here the one without
  // a lesson type.
  expect(await lessonResultModel.getLessonResults(userDb, 9)).toMatchObject([{ lessonResultId: "3" }]);
});
