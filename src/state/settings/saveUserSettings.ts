import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { UserSettings } from "@/validation/userSettings";

interface SaveOptions {
  /** The settings differ between the learner's devices, so they are never uploaded. */
  isLocal?: boolean;
  /** Called when the saving begins. */
  onProgress?(): void;
}

/**
 * Stores settings of the learner, all or none: `saveUserSettings(eventBus, { [UserExtraDataName.USER_LEVEL]: 2 })`.
 * One that is undefined stays as it is. Whoever awaits it is thrown the failure, as by `request`; nobody has to.
 */
export function saveUserSettings(
  eventBus: Pick<EventBus, "request">,
  settings: Partial<UserSettings>,
  { isLocal, onProgress }: SaveOptions = {},
): Promise<unknown> {
  const saving = eventBus.request(
    ActionType.USER__EDIT,
    {
      user: { extraData: toSettingRows(settings) },
      ...(isLocal && { doNotMarkDirty: true, doNotPublishEvent: true }),
    },
    { onProgress },
  );
  // The saga has reported an unexpected failure already.
  saving.catch(() => {});
  return saving;
}

/** For an edit that stores settings together with other fields of the user. */
export const toSettingRows = (settings: Partial<UserSettings>) =>
  Object.entries(settings)
    .filter(([, dataValue]) => dataValue !== undefined)
    .map(([dataName, dataValue]) => ({ dataName, dataValue }));
