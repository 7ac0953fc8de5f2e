import { observer } from "mobx-react-lite";
import { type ComponentRef, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { corners, getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { LESSON_WORDS } from "@/state/onboarding/lessonWords";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { OnboardingScreenFactory } from "../OnboardingScreenFactory";
import { onboardingStrings } from "../onboardingStrings";
import { Slides } from "../Slides";
import { ChatBoxScreenDelegate, ObservableChatBoxScreen } from "./ChatBoxScreenDelegate";
import { ChatQuickReplies } from "./ChatQuickReplies";
import { TAUGHT } from "./chatScript";
import { Reminded } from "./Reminded";
import { getSlides, type SlideType } from "./slides";

interface SlideOnboardingProps {
  type: SlideType;
  /** With an empty text when no reminder is wanted. */
  onSave(time: string): void;
}

/** Shows what the app can do, then asks for the time of the daily reminder. */
function SlideOnboarding({ type, onSave }: SlideOnboardingProps) {
  const [index, setIndex] = useState(0);
  const [isOver, setOver] = useState(false);
  const slides = getSlides[type]();
  if (isOver) return <Reminded onSave={onSave} />;
  return (
    <View style={slideOnboardingStyles.page}>
      <Slides slides={slides} index={index} onIndexChange={setIndex} />
      <Button
        testID="NEXT_BTN"
        size={ButtonSize.X_LARGE}
        text={strings.Next}
        onPress={() => (index < slides.length - 1 ? setIndex(index + 1) : setOver(true))}
      />
    </View>
  );
}

const slideOnboardingStyles = StyleSheet.create({ page: { flex: 1, gap: 24, paddingVertical: 16 } });

interface Props {
  observableScreen: ObservableChatBoxScreen;
  screenDelegate: ChatBoxScreenDelegate;
  nativeLang: string;
}

const { surface: chatBoxScreenSurface, quiet, tint, text: textColor } = getPalette(Theme.LIGHT);

const ChatBoxScreen = observer(function ChatBoxScreen(props: Props) {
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
  screen: { backgroundColor: chatBoxScreenSurface },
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

/** Whoever has no account yet is asked a few questions here. The first screens are light, whatever the theme. */
export const ChatBoxScreenContainer = defineScreen({
  name: ScreenName.CHAT_BOX_SCREEN,
  factory: OnboardingScreenFactory,
  theme: Theme.LIGHT,
  topBarID: "THEME_TOP_BAR",
  model: () => new ObservableChatBoxScreen(),
  delegate: ({ observableScreen, screenFactory, navigatorDelegate, rootStore }) =>
    new ChatBoxScreenDelegate(
      observableScreen,
      rootStore.onboardingSettingStore,
      navigatorDelegate,
      screenFactory.createStartLearningDelegate(),
    ),
  topBar: ({ navigatorDelegate, screenDelegate }) => {
    const back = createBackButton(() => {
      if (!screenDelegate.onBack()) navigatorDelegate.dismissScreen();
    });
    return new ObservableTitleTopBar({ left: back });
  },
  onMount: ({ screenDelegate }) => {
    void screenDelegate.conversation.start();
  },
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <ChatBoxScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      nativeLang={new NativeLanguageSettingDelegate(rootStore).find(TAUGHT) ?? TAUGHT}
    />
  ),
});
