/*
 * Checks, against a mocked server, that CourseDelegate keeps a record once it has arrived but does
 * not keep an error.
 */
import { ActionType } from "@/core/actions/ActionType";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { CourseDelegate } from "./CourseDelegate";

test("a collection is fetched once for the whole run, and again after a failure", async () => {
  const server = jest
    .fn()
    .mockReturnValueOnce({ data: { error: true } })
    .mockReturnValue({ data: { title: "Dogs" } });
  const loop = serve({ request: ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH }, server);
  const { bus } = createTestCore({ publicSagas: [() => ({ run: () => [loop] })] });
  // Makes a new delegate each time, so only a cache outside the instance can answer.
  const fetch = () => new CourseDelegate(bus).fetchCoursesDetail("7");
  // The first call meets the error, the second asks again and the third is served from the cache:
  // two requests for three calls.
  const results = [await fetch(), await fetch(), await fetch()];
  expect(server).toHaveBeenCalledTimes(2);
  expect(results).toEqual([undefined, { title: "Dogs" }, { title: "Dogs" }]);
});
