/*
 * Checks that paging still yields every course when their order changes between requests, using a
 * fake request that slices a changeable array.
 */
import { when } from "mobx";
import type { ActionType } from "@/core/actions/ActionType";
import { EventBus } from "@/core/events/EventBus";
import { createFake } from "@/core/testing/createFake";
import type { CourseListParams } from "../service/CourseList";
import { NewCourseDelegate, ObservableNewCourseListState } from "./NewCourseDelegate";

test("no course is missing from a list whose order changes between two pages", async () => {
  let order = [1, 2, 3, 4, 5, 6, 7];
  const request = async (_: ActionType, { start = 0, limit = 0 }: CourseListParams) => {
    const list = order.slice(start, start + limit).map((id) => ({ id }));
    return { data: { list, total: order.length } };
  };
  const list = new ObservableNewCourseListState();
  new NewCourseDelegate(createFake(EventBus, { request: request as never }), list).fetch({ number: 3 });
  await when(() => list.items !== null);
  // The first is finished now.
  order = [2, 3, 4, 5, 6, 7, 1];
  // Start 3 now yields 5, 6, 7 and passes over 4. Start 6 yields 1, which is already listed, so
  // the delegate asks again from 0 with limit 9 and gets all seven.
  while (!list.noMore) await list.fetchMore();
  expect(list.courseListArray.map(({ _id }) => Number(_id)).sort()).toEqual([1, 2, 3, 4, 5, 6, 7]);
});
