/*
 * Wires the onboarding chat to its delegate and draws it. The delegate's conversation holds the
 * lines, the answers and the slides; the view reads them and sends taps back through `reply`,
 * `skip` and `closeSlides`. While slides are set they take the place of the chat and its skip
 * button, and closing them brings the chat back. Inside the chat, layout events feed one shared
 * record of measures, from which the scroll position is worked out.
 */
import { observer } from "mobx-react-lite";
import { type ComponentRef, type ReactNode, useRef } from "react";
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { tovi } from "@/core/theme/Images";
import { corners, getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { LESSON_WORDS } from "@/state/onboarding/lessonWords";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { onboardingStrings } from "../onboardingStrings";
import { ChatBoxScreenDelegate, ObservableChatBoxScreen } from "./ChatBoxScreenDelegate";
import { ChatQuickReplies } from "./ChatQuickReplies";
import { TAUGHT } from "./chatScript";
import { SlideOnboarding } from "./SlideOnboarding";

/**
 * Read when the module loads, because the style sheet below needs its colours at that moment.
 * These colours do not follow a change of theme.
 */
const light = getPalette(Theme.LIGHT);
/**
 * The space above and below the list, and also what stays free above the question after scrolling.
 */
const MARGIN = 16;

/** Whoever has no account yet is asked a few questions here. The first screens are light, whatever the theme. */
export const ChatBoxScreenContainer = defineScreen({
  name: ScreenName.CHAT_BOX_SCREEN,
  theme: Theme.LIGHT,
  topBarID: "THEME_TOP_BAR",
  model: () => new ObservableChatBoxScreen(),
  delegate: (screen) => new ChatBoxScreenDelegate(screen),
  // The delegate is asked first, as open slides or a running start use up the step back. Only when
  // it returns false does the button leave the screen.
  topBar: ({ navigatorDelegate, screenDelegate }) => {
    const back = createBackButton(() => {
      if (!screenDelegate.onBack()) navigatorDelegate.dismissScreen();
    });
    return new ObservableTitleTopBar({ left: back });
  },
  // Not awaited: the opening messages come in one by one, each after a delay, while the screen is
  // already there.
  onMount: ({ screenDelegate }) => {
    void screenDelegate.conversation.start();
  },
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  view: (screen) => {
    const { observableScreen, screenDelegate } = screen;
    // The lines live here and not in the component. `Conversation` is unmounted while slides show,
    // and comes back with all its lines but with fresh measures.
    const { conversation } = screenDelegate;
    const paddingHorizontal = getPageMargin(observableScreen.screenLayout.width);
    return (
      <Screen testID="CHAT_BOX_SCREEN" observableScreen={observableScreen}>
        {conversation.slides ? (
          <View style={[styles.fill, { paddingHorizontal }]}>
            <SlideOnboarding type={conversation.slides} onSave={conversation.closeSlides} />
          </View>
        ) : (
          <>
            <Conversation {...screen} />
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
  },
});

type ConversationProps = Pick<
  OpenScreen<object, ObservableChatBoxScreen, ChatBoxScreenDelegate>,
  "observableScreen" | "screenDelegate" | "rootStore"
>;

const Conversation = observer(function Conversation(props: ConversationProps) {
  const { observableScreen, screenDelegate, rootStore } = props;
  const { lines, answers, isTyping, reply } = screenDelegate.conversation;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Kept in a ref, so a layout event can scroll without another render. `question` is the top of
  // the newest speaking row within the content, `content` the full height, `window` the visible
  // height.
  const measures = useRef({ question: 0, content: 0, window: 0 });
  // A star above 0 adds a row after all lines. The picture goes to one row: the typing row if
  // there is one, else the star row, else the newest line that speaks, even if an answer follows
  // it.
  const { star, screenLayout } = observableScreen;
  const last = lines.at(-1);
  // One Tovi, where the conversation is.
  const speaker = isTyping || star > 0 ? undefined : lines.findLast((line) => "says" in line);
  // Lines are functions of the situation, called anew on each render. An earlier line can
  // therefore change its text when an answer or the language changes.
  const nativeLang = new NativeLanguageSettingDelegate(rootStore).find(TAUGHT) ?? TAUGHT;
  const situation = { answers, nativeLang };
  // Only the last line can offer answers. Once the learner's answer is added, that is the last
  // line, and the replies go.
  const quickReplies = last && "says" in last ? last.says(situation).quickReplies : undefined;
  /** Down to the answers, but never past their question. */
  const follow = (change: Partial<typeof measures.current>) => {
    // With a question at 900, content of 1200 and a window of 600, the target is min(884, 600) =
    // 600, the very end. With the question at 500 it is 484, so the question stays 16 below the
    // top edge. Content shorter than the window gives a negative number, which becomes 0.
    const { question, content, window } = Object.assign(measures.current, change);
    list.current?.scrollTo({ y: Math.max(0, Math.min(question - MARGIN, content - window)), animated: true });
  };
  // The y of a row counts from its parent, so rows have to stay direct children of the scroll
  // content for this to be a scroll position.
  const onSpeak = ({ nativeEvent }: LayoutChangeEvent) => follow({ question: nativeEvent.layout.y });
  return (
    <ScrollView
      ref={list}
      style={styles.fill}
      contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      onLayout={({ nativeEvent }) => follow({ window: nativeEvent.layout.height })}
      onContentSizeChange={(_width, content) => follow({ content })}
    >
      {lines.map((line) =>
        "says" in line ? (
          <Says key={line._id} onSpeak={line === speaker ? onSpeak : undefined}>
            <DefaultText style={{ color: light.text }}>{line.says(situation).text}</DefaultText>
          </Says>
        ) : (
          <View key={line._id} style={[styles.bubble, styles.answer]}>
            <DefaultText style={{ color: light.text }}>{line.answer}</DefaultText>
          </View>
        ),
      )}
      {star > 0 ? (
        <Says onSpeak={isTyping ? undefined : onSpeak}>
          <DefaultText style={{ color: light.text }}>
            {formatString(onboardingStrings.starsEarned, star, LESSON_WORDS.length)}
          </DefaultText>
        </Says>
      ) : null}
      {isTyping ? (
        <Says onSpeak={onSpeak}>
          <LoadingLines size={28} />
        </Says>
      ) : null}
      {quickReplies && !isTyping ? (
        <View style={styles.replies}>
          <ChatQuickReplies currentMessage={{ _id: last?._id ?? "", quickReplies }} onQuickReply={reply} />
        </View>
      ) : null}
    </ScrollView>
  );
});

interface SaysProps {
  /** Tells where the newest line stands. Tovi is beside that one. */
  onSpeak?(event: LayoutChangeEvent): void;
  children: ReactNode;
}

/**
 * `onSpeak` does two things: it reports the layout and decides whether the picture shows. The box
 * for the picture stays either way, so bubbles keep their left edge when Tovi moves on.
 */
function Says({ onSpeak, children }: SaysProps) {
  return (
    <View style={styles.row} onLayout={onSpeak}>
      <View style={styles.tovi}>{onSpeak ? <Picture source={tovi.happy} width={32} /> : null}</View>
      <View style={styles.bubble}>{children}</View>
    </View>
  );
}

/**
 * The left margin of `replies` is the picture's 32 plus the row's gap of 8; change the three
 * together. `answer` comes after `bubble` where both are used, so its tint wins over the surface
 * colour.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  // It grows from below, where the thumb is.
  list: { flexGrow: 1, justifyContent: "flex-end", gap: 12, paddingVertical: MARGIN },
  row: { flexDirection: "row", alignItems: "flex-end", gap: 8 },
  tovi: { width: 32 },
  bubble: {
    flexShrink: 1,
    borderRadius: corners.lessonCard,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: light.surface,
  },
  answer: { alignSelf: "flex-end", marginLeft: 48, backgroundColor: light.tint },
  // In line with the question, beside its picture.
  replies: { marginLeft: 40 },
  skip: { alignItems: "center", paddingVertical: 8 },
});
