import { observer } from "mobx-react-lite";
import { type ComponentRef, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { tovi } from "@/core/theme/Images";
import { corners, getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { LESSON_WORDS } from "@/state/onboarding/lessonWords";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { onboardingStrings } from "../onboardingStrings";
import type { ChatBoxScreenDelegate } from "./ChatBoxScreenDelegate";
import { ChatQuickReplies } from "./ChatQuickReplies";
import type { ObservableChatBoxScreen } from "./ObservableChatBoxScreen";
import { SlideOnboarding } from "./SlideOnboarding";

interface Props {
  observableScreen: ObservableChatBoxScreen;
  screenDelegate: ChatBoxScreenDelegate;
  nativeLang: string;
}

const { surface, quiet, tint, text: textColor } = getPalette(Theme.LIGHT);

export const ChatBoxScreen = observer(function ChatBoxScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { conversation } = screenDelegate;
  const paddingHorizontal = getPageMargin(observableScreen.screenLayout.width);
  return (
    <Screen testID="CHAT_BOX_SCREEN" observableScreen={observableScreen} style={styles.screen}>
      {conversation.slides ? (
        <View style={[styles.fill, { paddingHorizontal }]}>
          <SlideOnboarding type={conversation.slides} onSave={conversation.closeSlides} />
        </View>
      ) : (
        <>
          <Conversation {...props} />
          {conversation.isComplete ? null : (
            <Button
              testID="SKIP_BTN"
              kind="text"
              text={onboardingStrings.skipQuestions}
              disabled={screenDelegate.isStarting}
              style={styles.skip}
              onPress={screenDelegate.skip}
            />
          )}
        </>
      )}
    </Screen>
  );
});

const Conversation = observer(function Conversation(props: Props) {
  const { observableScreen, screenDelegate, nativeLang } = props;
  const { lines, answers, isTyping, reply } = screenDelegate.conversation;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const { star, screenLayout } = observableScreen;
  const last = lines.at(-1);
  const situation = { answers, nativeLang };
  const quickReplies = last && "says" in last ? last.says(situation).quickReplies : undefined;
  return (
    <ScrollView
      ref={list}
      style={styles.fill}
      contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
    >
      {lines.map((line) =>
        "says" in line ? (
          <Says key={line._id} text={line.says(situation).text} />
        ) : (
          <View key={line._id} style={[styles.bubble, styles.answer]}>
            <DefaultText style={{ color: textColor }}>{line.answer}</DefaultText>
          </View>
        ),
      )}
      {star > 0 ? (
        <Says text={formatString(onboardingStrings.starsEarned, star, LESSON_WORDS.length)} />
      ) : null}
      {isTyping ? <LoadingLines size={28} /> : null}
      {quickReplies && !isTyping ? (
        <View style={styles.replies}>
          <ChatQuickReplies currentMessage={{ _id: last?._id ?? "", quickReplies }} onQuickReply={reply} />
        </View>
      ) : null}
    </ScrollView>
  );
});

function Says({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <Picture source={tovi.happy} width={32} />
      <View style={styles.bubble}>
        <DefaultText style={{ color: textColor }}>{text}</DefaultText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: surface },
  fill: { flex: 1 },
  list: { flexGrow: 1, gap: 12, paddingVertical: 16 },
  row: { flexDirection: "row", alignItems: "flex-end", gap: 8 },
  bubble: {
    flexShrink: 1,
    borderRadius: corners.lessonCard,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: quiet,
  },
  answer: { alignSelf: "flex-end", marginLeft: 48, backgroundColor: tint },
  // In line with the question, beside its picture.
  replies: { marginLeft: 40 },
  skip: { alignItems: "center", paddingVertical: 8 },
});
