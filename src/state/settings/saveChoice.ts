import { toFailure } from "@/core/actions/toFailure";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { UserSettings } from "@/validation/userSettings";
import { saveUserSettings } from "./saveUserSettings";

/** For what counts as soon as it is chosen: nobody waits for it, and the learner hears when it could not be kept. */
export const saveChoice = (
  { eventBus, dialogDelegate }: Pick<ScreenTools, "eventBus" | "dialogDelegate">,
  settings: Partial<UserSettings>,
): Promise<unknown> =>
  saveUserSettings(eventBus, settings).catch((caught) =>
    dialogDelegate.showSaveFailedDialog(toFailure(caught)),
  );
