/*
 * Runs `DownloadedCoursesDelegate` on a fake screen whose offline fetch is answered by a mock
 * through the test core's event bus. The first load is refused and the second succeeds with
 * nothing saved, so the two outcomes differ in `items`: null after a failure, an empty array after
 * a successful read.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ObservableNewCourseListState } from "../catalogue/NewCourseDelegate";
import { DownloadedCoursesDelegate } from "./DownloadedCoursesDelegate";

test("downloads that cannot be read are a failure, not an empty list, until they can", async () => {
  setFailureReporter(() => {});
  // The one-time rejection is used up by the first load and later calls get the default answer, so
  // the order of the two loads matters.
  const read = jest
    .fn()
    .mockRejectedValueOnce(new Error("busy"))
    .mockResolvedValue({ courseSaved: { course: {}, unit: {}, lesson: {} } });
  const loop = serve({ request: ActionType.NEW_COURSE_OFFLINE__BY_IDS_FETCH }, read);
  const { bus, rootStore } = createTestCore({ publicSagas: [() => ({ run: () => [loop] })] });
  const list = new ObservableNewCourseListState();
  const stores = { ...rootStore, userStore: new ObservableUserStore() };
  const screen = createFakeScreen({ eventBus: bus, rootStore: stores });
  const delegate = new DownloadedCoursesDelegate(screen, list, {
    setCourseDetailOffline() {},
    backMain() {},
  });
  await delegate.loadOfflineCourse();
  expect([list.items, list.fetchState]).toEqual([null, ActivityState.ERROR]);
  await delegate.loadOfflineCourse();
  expect([list.items, list.fetchState]).toEqual([[], ActivityState.INACTIVE]);
});
