import type { EventBus } from "@/core/events/EventBus";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { TermSpeaker } from "./TermSpeaker";

/** Undefined while the app cannot speak. */
export function createTermSpeaker(
  { createSpeakDelegate }: Pick<ScreenProps, "createSpeakDelegate">,
  eventBus: EventBus,
  screenFactory: Pick<ScreenFactory, "createDialogDelegate">,
): TermSpeaker | undefined {
  const dialogDelegate = screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
  return createSpeakDelegate && new TermSpeaker(createSpeakDelegate(eventBus), dialogDelegate);
}
