/*
 * Builds the light box for the support chat, giving each screen its own ChatDelegate.
 */
import { ChatDelegate } from "@/state/support/ChatDelegate";
import { createLightBoxChatWithContainer } from "@/ui-framework/dialogs/chat-with/createLightBoxChatWithContainer";

export const LightBoxChatWithContainer = createLightBoxChatWithContainer(
  (screen) => new ChatDelegate(screen),
);
