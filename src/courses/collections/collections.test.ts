/*
 * Runs the delegate of the collections screen against a local server and reads the outcome from
 * its observable model. The one test goes step by step, and later steps use the list that earlier
 * ones left in the model, so their order matters.
 */
import { when } from "mobx";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { openVideoApp } from "@/video/testing/openVideoApp";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { CourseOldScreenDelegate, ObservableCourseOldScreen } from "./CourseOldScreenDelegate";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

test("collections are narrowed by level and topic, and the answer to an earlier choice is dropped", async () => {
  const { bus, rootStore } = await openVideoApp(server);
  const model = new ObservableCourseOldScreen();
  const screen = createFakeScreen({ eventBus: bus, rootStore, observableScreen: model });
  const delegate = new CourseOldScreenDelegate(screen);
  const getIds = async () => {
    await when(() => model.courseList.items !== null);
    return model.courseList.items?.map(({ courseID }) => courseID);
  };
  delegate.start();
  const all = await getIds();
  expect(all).toEqual(expect.arrayContaining(["out-and-about", "curious-minds", "sure-of-yourself"]));
  await model.courseList.fetchMore();
  expect(model.courseList.items).toHaveLength(all?.length ?? 0);

  // The second choice follows without waiting for the first. Had the answer for level 1 alone been
  // kept, the set below would lack 5.
  delegate.setSearchParam({ difficulties: [1] });
  delegate.setSearchParam({ difficulties: [1, 5] });
  expect(new Set((await getIds()) && model.courseList.items?.map(({ difficulty }) => difficulty))).toEqual(
    new Set([1, 5]),
  );
  const category = model.courseList.items!.find(
    ({ courseID }) => courseID === "sure-of-yourself",
  )!.primaryCategory;
  delegate.setSearchParam({ categories: [category], difficulties: [5] });
  expect(await getIds()).toEqual(["sure-of-yourself"]);
  // One topic and one level make 2.
  expect(model.numberFilters).toBe(2);
});
