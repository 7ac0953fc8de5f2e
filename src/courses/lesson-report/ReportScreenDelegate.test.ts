/*
 * Takes one report through a failed sending and a second one that works, with the HTTP client
 * replaced by a spy. It checks that the light box closes after the second alone, and which fields
 * the form then holds.
 */
import { set } from "@/core/config/remoteSettings";
import { httpClient } from "@/core/request/httpClient";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ObservableReportScreen, ReportScreenDelegate } from "./ReportScreenDelegate";

const lesson = {
  courseId: "101",
  unitId: "1011",
  lessonId: "10101",
  userId: "linh",
  email: "linh@example.com",
  courseName: "Food",
  unitName: "Café",
  lessonName: "Drinks",
};

test("a report holds the ticked reasons in their order, and stays open until it is sent", async () => {
  set("linkGoogleFormReportLesson", "https://forms.example.com/report");
  // The first sending fails on purpose, so its failure is kept out of the test's output.
  setFailureReporter(() => {});
  const request = jest.spyOn(httpClient, "request");
  const model = new ObservableReportScreen();
  const screen = createFakeScreen({ passedProps: lesson, observableScreen: model });
  const { dismissLightBox } = screen.navigatorDelegate;
  const { select, setText, report } = new ReportScreenDelegate(screen);
  // Leaves positions 2, 4, 0. Unticking 2 gives 4, 0, and ticking it again puts it at the end: 4,
  // 0, 2.
  for (const index of [2, 4, 0]) select(index, false);
  select(2, true);
  select(2, false);
  setText("It ends too soon");

  request.mockRejectedValueOnce(new Error("No connection"));
  await report();
  expect(dismissLightBox).not.toHaveBeenCalled();
  expect(model.sending).toBe("failed");

  request.mockResolvedValueOnce({ status: 200, data: "" } as never);
  await report();
  expect(dismissLightBox).toHaveBeenCalledTimes(1);
  expect(screen.dialogDelegate.showCustomDialog).toHaveBeenCalledTimes(1);
  const form = request.mock.calls.at(-1)?.[0].data as FormData;
  // The first eight entries describe the lesson. The typed text follows directly on the reason it
  // belongs to.
  expect([...form.entries()].slice(8)).toEqual([
    ["entry.1151619270", "__other_option__"],
    ["entry.1151619270.other_option_response", "It ends too soon"],
    ["entry.1151619270", "A right answer counts as wrong"],
    ["entry.1151619270", "The sound is missing or unclear"],
  ]);
});
