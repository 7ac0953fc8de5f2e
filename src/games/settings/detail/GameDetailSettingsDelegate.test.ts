/*
 * Checks the delegate for the switches of single games with a fake event bus and a set that reads
 * its extra data from a plain object. The one test reads the settings, saves them unchanged, then
 * saves two changes and looks at the request.
 */
import { ActionType } from "@/core/actions/ActionType";
import { EventBus } from "@/core/events/EventBus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { createFake } from "@/core/testing/createFake";
import { GameDetailSettingsDelegate } from "./GameDetailSettingsDelegate";

test("only changed switches are saved, and no change is a success at once", async () => {
  // This promise never settles, so the second save must not be awaited, or the test would hang.
  const request = jest.fn(() => new Promise<never>(() => {}));
  // Only one switch is stored, as false; the others must come from the delegate's defaults, which
  // are true.
  const stored: Record<string, unknown> = { [SetExtraDataName.PLAY_AUDIO_FILL]: false };
  const currentSet = { setId: "en", getSetting: (name: string) => stored[name] };
  const delegate = new GameDetailSettingsDelegate(createFake(EventBus, { request }), {
    existingCurrentSet: currentSet as never,
  });
  const settings = delegate.getCurrentSettings();
  expect(settings).toMatchObject({ playAudioFill: false, playAudioWc: true, playWithDefMulti: true });
  await delegate.saveSettings(settings);
  expect(request).not.toHaveBeenCalled();
  void delegate.saveSettings({ ...settings, playAudioFill: true, playWithContextMulti: false });
  // The order counts in the comparison: playWithContextMulti comes first, although the call above
  // names playAudioFill first.
  const extraData = [
    { dataName: "playWithContextMulti", dataValue: false },
    { dataName: "playAudioFill", dataValue: true },
  ];
  expect(request).toHaveBeenCalledWith(
    ActionType.SET__EDIT,
    { set: { setId: "en", extraData } },
    expect.anything(),
  );
});
