import { ChatDelegate } from "@/state/support/ChatDelegate";
import { createLightBoxChatWithContainer } from "@/ui-framework/dialogs/chat-with/createLightBoxChatWithContainer";

export const LightBoxChatWithContainer = createLightBoxChatWithContainer(
  ({ eventBus, navigatorDelegate, props }) =>
    new ChatDelegate(eventBus, navigatorDelegate, props.rootStore.userStore),
);
