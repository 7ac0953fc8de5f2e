import Feather from "@expo/vector-icons/Feather";
import { View } from "react-native";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { strings } from "@/core/strings/strings";
import { elevation } from "@/core/theme/measures";
import { DefaultText } from "../../controls/DefaultText";
import { Touchable } from "../../controls/Touchable";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { paint } from "../../styles/paint";
import { usePalette, useTheme } from "../../styles/ThemeContext";
import { dialogStrings } from "../dialogStrings";
import { CloseButton } from "../frame/CloseButton";
import { LightBoxFrame } from "../frame/LightBoxFrame";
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
  const theme = useTheme();
  const { surface, text, secondaryText, accentText } = usePalette();
  const close = () => props.navigatorDelegate.dismissLightBox();
  const { screenLayout } = props.observableScreen;
  const styles = chatWithPopupScreenResponsiveStyles.compile(screenLayout, theme);
  return (
    <LightBoxFrame
      {...props}
      containerStyle={{ alignItems: "center", justifyContent: "center", paddingHorizontal: 16 }}
    >
      <View
        role="dialog"
        aria-modal
        aria-label={dialogStrings.helpTitle}
        style={[styles.container, { backgroundColor: surface }]}
      >
        <DefaultText role="heading" style={[styles.title, { color: text }]}>
          {dialogStrings.helpTitle}
        </DefaultText>
        <DefaultText style={[styles.description, { color: secondaryText }]}>
          {dialogStrings.helpText}
        </DefaultText>
        <Touchable
          testID="CHAT_WITH_US_BTN"
          shrinks
          style={[styles.hotLine, { backgroundColor: paint.accent }]}
          onPress={() => props.navigatorDelegate.dismissLightBox(() => chatDelegate.chatWithUs(where))}
        >
          <Feather name="message-circle" size={20} color={paint.white} />
          <DefaultText style={styles.hotLineText}>{strings.chatWithUs}</DefaultText>
        </Touchable>
        <Touchable
          testID="CLOSE_CHAT_BTN"
          shrinks
          style={[styles.button, { borderColor: accentText }]}
          onPress={() => {
            close();
            chatDelegate.close(true, where);
          }}
        >
          <DefaultText style={[styles.buttonText, { color: accentText }]}>
            {dialogStrings.notNeeded}
          </DefaultText>
        </Touchable>
        <CloseButton testID="CLOSE_DIALOG_BTN" onPress={close} />
      </View>
    </LightBoxFrame>
  );
}

const button = {
  width: "100%",
  maxWidth: 276,
  minHeight: 44,
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "center",
  gap: 16,
  borderRadius: 8,
  paddingVertical: 10,
  paddingHorizontal: 16,
} as const;

const chatWithPopupScreenResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    container: {
      minWidth: 288,
      alignItems: "center",
      borderRadius: 8,
      padding: scale(32),
      ...elevation.floating,
    },
    title: { fontSize: scale(16), lineHeight: scale(22), fontWeight: "bold" },
    description: { fontSize: scale(16), lineHeight: scale(24), textAlign: "center", marginTop: scale(12) },
    hotLine: { ...button, marginTop: scale(32) },
    hotLineText: {
      flexShrink: 1,
      fontSize: scale(16),
      lineHeight: scale(20),
      fontWeight: "600",
      color: paint.white,
    },
    button: { ...button, borderWidth: 1, marginTop: scale(16) },
    buttonText: { fontSize: scale(16), lineHeight: scale(20), fontWeight: "600" },
  }),
});
