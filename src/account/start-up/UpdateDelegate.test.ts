/*
 * Drives the update delegate through both of its ways: the offer to a developer, and the silent
 * download with its later restart. The settings are stored and restored once, before either test,
 * because the delegate reads them synchronously. Developer mode then picks the way.
 */
import { restoreRemoteConfig } from "@/core/config/remoteSettings";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { whenIdle } from "@/core/testing/whenIdle";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { updates } from "@/platform/updates";
import { developerMode } from "@/state/settings/developerMode";
import { UpdateDelegate } from "./UpdateDelegate";

beforeAll(async () => {
  // Both platforms get the same channel, so the result doesn't depend on which one the tests run
  // as.
  await KeyValueStorage.saveObj("devConfigWend", {
    silent_update: true,
    silent_update_dev: false,
    devKeyCodePushIos: "staging",
    devKeyCodePushAndroid: "staging",
  });
  await restoreRemoteConfig();
});

test("a developer is offered the update of the staging channel, and nothing is fetched unasked", async () => {
  await developerMode.set(true);
  const check = jest.spyOn(updates, "check").mockResolvedValue(true);
  const download = jest.spyOn(updates, "download");
  expect(await new UpdateDelegate().checkCodePush()).toBe(true);
  expect(check.mock.calls).toEqual([["staging"]]);
  expect(download).not.toHaveBeenCalled();
});

test("a silent update is looked for at each return, and runs only after a long absence", async () => {
  await developerMode.set(false);
  const check = jest.spyOn(updates, "check").mockRejectedValueOnce(new Error("offline"));
  const restart = jest.spyOn(updates, "restart");
  const now = jest.spyOn(Date, "now");
  const leaveFor = async (time: number) => {
    // Leaving at time 0 also shows that a leave time of 0 counts as a real one, not as missing.
    now.mockReturnValue(0);
    lifecycle.setState("background");
    now.mockReturnValue(time);
    lifecycle.setState("foreground");
    await whenIdle();
  };
  expect(await new UpdateDelegate().checkCodePush()).toBe(false);
  await whenIdle();
  check.mockResolvedValue(true);
  // Long enough for a restart, but the first check failed and nothing is downloaded yet, so this
  // return only fetches.
  await leaveFor(300_000);
  expect(check.mock.calls).toEqual([[""], [""]]);
  // One second short of the 300,000 ms limit: the download is there, yet it has to wait.
  await leaveFor(299_000);
  expect(restart).not.toHaveBeenCalled();
  await leaveFor(300_000);
  expect(restart).toHaveBeenCalledTimes(1);
});
