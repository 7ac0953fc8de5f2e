/*
 * Draws the top bar of the chat: back on the left, then save, history and new chat on the right.
 * The middle shows the title once there is one, and until then the assistant's name with its
 * status and the question count. How much of that fits is decided by the width passed in, not
 * measured here.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { aiStrings } from "../aiStrings";

interface Props {
  /** Of the conversation; empty for a new one. */
  title: string;
  isOffline: boolean;
  /** Of the screen. */
  width: number;
  curQuery?: number;
  /**
   * Without it no count is shown at all; a maximum of 0 is still shown.
   */
  maxQuery?: number;
  onBackPress(): void;
  showHistory(): void;
  onCreate(): void;
  /** Missing while there is nothing to save. */
  onSave?(): void;
}

/** Names the conversation. Before it has begun, it says how many questions the learner has left. */
export function ChatAIHeader(props: Props) {
  // An empty title is falsy, which is what brings up the assistant part instead.
  const { title, onBackPress, showHistory, onCreate, onSave } = props;
  const { text } = usePalette();
  return (
    <ScreenBar
      left={<BackButton testID="BACK_BTN" onPress={onBackPress} />}
      right={
        <>
          {onSave ? (
            <BarButton testID="SAVE_BTN" icon="save" label={aiStrings.saveChat} onPress={onSave} />
          ) : null}
          <BarButton
            testID="CHAT_HISTORY_BTN"
            icon="clock"
            label={strings.ChatHistory}
            onPress={showHistory}
          />
          <BarButton testID="NEW_CHAT_BTN" icon="edit" label={aiStrings.newChat} onPress={onCreate} />
        </>
      }
    >
      {title ? (
        <DefaultText kind="heading" role="heading" numberOfLines={1} style={[styles.title, { color: text }]}>
          {title}
        </DefaultText>
      ) : (
        <Assistant {...props} />
      )}
    </ScreenBar>
  );
}

/**
 * An unknown curQuery counts as 0, so the pill never lacks its first number.
 */
function Assistant({ isOffline, width, curQuery = 0, maxQuery }: Props) {
  const { text, note } = usePalette();
  // From 440 on, the count has its own place at the right, beside the status.
  const hasRoom = width >= 440;
  // Between 380 and 439 there is a logo but no room for the count beside the name. Below 380 the
  // logo goes too, and the name is centred.
  const hasLogo = width >= 380;
  // Built once and placed below in one of two spots, or in neither.
  const questionsLeft =
    maxQuery === undefined ? null : (
      <View testID="CHAT_QUERY_COUNT" style={styles.pill}>
        <DefaultText kind="small" style={{ color: text }}>
          {formatString(aiStrings.freeQuestions, curQuery, maxQuery)}
        </DefaultText>
      </View>
    );
  // On a narrow screen the count takes the line of the status, but being offline matters more: at
  // a width of 400 an offline learner reads the offline notice and no count, while at 440 both are
  // seen.
  return (
    <View style={styles.assistant}>
      {hasLogo ? (
        <View style={styles.logo}>
          <Feather name="message-circle" size={18} color={paint.ink} />
        </View>
      ) : null}
      <View style={[styles.name, { alignItems: hasLogo ? "flex-start" : "center" }]}>
        <DefaultText kind="listTitle" role="heading" style={{ color: text }}>
          {aiStrings.chatName}
        </DefaultText>
        {questionsLeft && !hasRoom && !isOffline ? (
          questionsLeft
        ) : (
          <DefaultText kind="small" style={{ color: note }}>
            {isOffline ? aiStrings.offline : aiStrings.activeNow}
          </DefaultText>
        )}
      </View>
      {hasRoom ? questionsLeft : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: "center" },
  assistant: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingVertical: 4,
  },
  logo: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: paint.assistant,
  },
  name: { flexShrink: 1 },
  pill: {
    borderRadius: corners.full,
    paddingHorizontal: 8,
    backgroundColor: fade(paint.full, 0.5),
  },
});
