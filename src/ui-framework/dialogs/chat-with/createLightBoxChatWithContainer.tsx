/*
 * Builds the light box container for the support chat pop-up from a delegate factory that the
 * caller supplies. The delegate made for the open screen comes back as `screenDelegate` and goes
 * to the pop-up, together with the place named in the passed props.
 */
import type { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "../../containers/defineScreen";
import type { OpenScreen } from "../../containers/OpenScreen";
import { ObservableScreen } from "../../models/ObservableScreen";
import { onDialogBack } from "../frame/onDialogBack";
import { ChatWithPopup, type SupportChat } from "./ChatWithPopup";

interface ChatWithProps {
  where: ChatWhere;
}

/**
 * Merges this screen's props into the shared interface, so that its name is tied to
 * `ChatWithProps` in the type system.
 */
declare module "../../containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_CHAT_WITH_SCREEN]: ChatWithProps;
  }
}

/** The support chat stands in a room below, which makes and registers this light box with its own delegate. */
export const createLightBoxChatWithContainer = (
  createChatDelegate: (screen: OpenScreen<ChatWithProps>) => SupportChat,
) =>
  defineLightBox({
    name: ScreenName.LIGHT_BOX_CHAT_WITH_SCREEN,
    model: () => new ObservableScreen(),
    delegate: createChatDelegate,
    onBack: onDialogBack,
    view: (screen) => (
      <ChatWithPopup {...screen} chatDelegate={screen.screenDelegate} where={screen.passedProps.where} />
    ),
  });
