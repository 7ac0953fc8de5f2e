import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { saveUserSettings } from "./saveUserSettings";

// Never run: the compiler is the test.
declare const eventBus: EventBus;

saveUserSettings(eventBus, { [UserExtraDataName.USER_LEVEL]: 2 });
// @ts-expect-error: the value belongs to another kind of setting
saveUserSettings(eventBus, { [UserExtraDataName.USER_LEVEL]: "2" });
// @ts-expect-error: a part of the value is missing
saveUserSettings(eventBus, { [UserExtraDataName.USER_NOTIFICATION]: { dailyTrainingReminder: true } });
// @ts-expect-error: there is no such setting
saveUserSettings(eventBus, { banana: true });
