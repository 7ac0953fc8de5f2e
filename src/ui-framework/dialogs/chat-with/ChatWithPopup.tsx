/*
 * Asks whether the user wants to chat with support, in a box with a title, a message and two
 * buttons one below the other. The navigator delegate takes the box away, and the chat delegate is
 * told of the answer.
 */
import { ChatWhere } from "@/core/enums/ChatWhere";
import { strings } from "@/core/strings/strings";
import { Dialog } from "../Dialog";
import { dialogStrings } from "../dialogStrings";
import { BoxFrame } from "../frame/BoxFrame";
import type { LightBoxViewProps } from "../frame/LightBoxViewProps";

/** What the pop-up needs of the support chat. */
export interface SupportChat {
  chatWithUs(where: ChatWhere): void;
  close(closeChat: boolean, where: ChatWhere): void;
}

interface Props extends LightBoxViewProps {
  chatDelegate: SupportChat;
  where?: ChatWhere;
}

/** Offers to talk to a person. */
export function ChatWithPopup({ chatDelegate, where = ChatWhere.PROFILE, ...props }: Props) {
  // Used by the frame and by the second button. By itself it only dismisses the box and tells the
  // chat delegate nothing.
  const close = () => props.navigatorDelegate.dismissLightBox();
  return (
    <BoxFrame {...props} label={dialogStrings.helpTitle} closeID="CLOSE_DIALOG_BTN" onClose={close}>
      <Dialog
        title={dialogStrings.helpTitle}
        message={dialogStrings.helpText}
        verticalBtn
        buttonList={[
          {
            testID: "CHAT_WITH_US_BTN",
            text: strings.chatWithUs,
            // Opening the chat is handed over as the callback of the dismissal instead of being
            // called beside it.
            onPress: () => props.navigatorDelegate.dismissLightBox(() => chatDelegate.chatWithUs(where)),
          },
          {
            testID: "CLOSE_CHAT_BTN",
            text: dialogStrings.notNeeded,
            type: "text",
            // Unlike the frame's own close, this also reports the refusal to the chat delegate.
            onPress: () => {
              close();
              chatDelegate.close(true, where);
            },
          },
        ]}
      />
    </BoxFrame>
  );
}
