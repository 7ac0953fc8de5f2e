/*
 * Runs the delegate against fake dialogs and presses the dialog's button by hand, so the moment of
 * the system's question can be checked.
 */
import { tracking } from "@/platform/tracking";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { TrackingPermissionDelegate } from "./TrackingPermissionDelegate";

test("the system asks only after the learner has read why, and only while it still can", async () => {
  const ask = jest.spyOn(tracking, "ask").mockRejectedValue(new Error("restricted"));
  // The first call may still ask and opens the dialog; the second may not, so the dialog count
  // stays at one.
  jest.spyOn(tracking, "canAsk").mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  const dialogs = createFakeDialogs();
  await new TrackingPermissionDelegate(dialogs).showConfirmTracking();
  expect(ask).not.toHaveBeenCalled();
  dialogs.showNotifyDialog.mock.calls[0]?.[0].buttonList?.[0]?.onPress?.();
  expect(ask).toHaveBeenCalledTimes(1);
  await new TrackingPermissionDelegate(dialogs).showConfirmTracking();
  expect(dialogs.showNotifyDialog).toHaveBeenCalledTimes(1);
});
