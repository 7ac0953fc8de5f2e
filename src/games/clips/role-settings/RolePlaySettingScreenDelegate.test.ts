/*
 * Checks with a fake event bus how changes in the role play settings are stored, and what remains
 * when storing fails.
 */
import { when } from "mobx";
import { EventBus } from "@/core/events/EventBus";
import { createFake } from "@/core/testing/createFake";
import { until } from "@/core/testing/until";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import {
  ObservableRolePlaySettingScreen,
  RolePlaySettingScreenDelegate,
} from "./RolePlaySettingScreenDelegate";

test("changes are stored under the settings' own names, and one that fails is taken back", async () => {
  const bus = createFake(EventBus);
  bus.request.mockResolvedValue(null);
  // Starts one step below 100, so that two presses on "more" can be told from one.
  const model = new ObservableRolePlaySettingScreen({ extendTime: 75 } as LearnerSettings);
  const onChange = jest.fn();
  const delegate = new RolePlaySettingScreenDelegate(
    createFakeScreen({ eventBus: bus, observableScreen: model, passedProps: { onChange } }),
  );
  delegate.toggle("hideAllWord");
  delegate.increaseTime();
  delegate.increaseTime();
  // `onChange` follows a stored change. The two increases from 75 lead to a single request with
  // 100.
  await until(() => onChange.mock.calls.length === 2);
  expect(bus.request.mock.calls.map(([, edit]) => edit)).toEqual([
    { user: { extraData: [{ dataName: "hideAll", dataValue: true }] } },
    { user: { extraData: [{ dataName: "extendTime", dataValue: 100 }] } },
  ]);

  bus.request.mockRejectedValue(new Error("The database is full."));
  delegate.decreaseTime();
  delegate.decreaseTime();
  // Both steps down show at once, from 100 to 50, before the failure is known.
  expect(model.timeExtend).toBe(50);
  await when(() => model.hasFailed);
  // The value returns to 100, the last one stored, and not to the 75 it began with. A failed
  // change does not call `onChange`.
  expect([model.timeExtend, onChange.mock.calls.length]).toEqual([100, 2]);
});
