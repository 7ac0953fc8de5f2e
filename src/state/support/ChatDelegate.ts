import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { env } from "@/core/config/env";
import type { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { BrowserPage } from "../browser/BrowserPage";
import type { ObservableUser } from "../user/ObservableUser";

/** The page of the support chat, which greets the learner by name. */
export function getSupportChatLink(user: ObservableUser | undefined): string {
  const { displayName = "", email = "", phone, phoneNumber, userId = "" } = user ?? {};
  const query = new URLSearchParams({ name: displayName, email, phone: phone ?? phoneNumber ?? "", userId });
  return `${env.SERVER_URL}/support-chat?${query}`;
}

/** Tells the app when the learner has sent a first message, which the chat page does not report by itself. */
const chatStartScript = `
document.body.addEventListener("click", (event) => {
  try {
    if (!event.target.innerText) return;
    setTimeout(() => {
      const isAsked =
        document.querySelector("button.MuiButtonBase-root:not([aria-label])") &&
        document.querySelector("#outlined-multiline-flexible");
      if (!isAsked)
        window.ReactNativeWebView.postMessage(JSON.stringify({ eventType: "clickStart", data: true }));
    }, 1000);
  } catch {}
});
`;

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    /** The learner wants no more offers of a chat. */
    closeChat?: boolean;
  }
}

interface Screen {
  eventBus: EventBus;
  rootStore: Pick<RootStores, "userStore">;
  navigatorDelegate: NavigatorDelegate;
}

/** The live chat with the people who help learners. */
export class ChatDelegate {
  constructor(private readonly screen: Screen) {}

  chatWithUs = (where: ChatWhere): void => {
    const { rootStore, navigatorDelegate } = this.screen;
    RemoteLogger.logEvent("kest_livechat_on", { where });
    const page: BrowserPage = {
      link: getSupportChatLink(rootStore.userStore.currentUser),
      screenTitle: strings.chatWithUs,
      scriptsEnabled: true,
      injectedScript: `${chatStartScript}${env.LIVE_CHAT_SCRIPT ?? ""}`,
      onWebMessage: (message) => {
        if ((message as { eventType?: unknown } | null)?.eventType === "clickStart")
          RemoteLogger.logEvent("kest_livechat_start", { where });
      },
      onClose: () => RemoteLogger.logEvent("kest_livechat_off", { where }),
    };
    navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, page);
  };

  /** Keeps whether the learner has put the offer of a chat away. */
  close = (closeChat: boolean, where: ChatWhere): void => {
    if (closeChat) RemoteLogger.logEvent("kest_livechat_off", { where });
    this.screen.eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { closeChat }));
  };
}
