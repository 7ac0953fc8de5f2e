/*
 * Builds the chat screen from one observable model and one delegate. The view reads the model and
 * passes the delegate's methods to its parts, so a press goes to the delegate, changes the model
 * and comes back as a new drawing. Messages or prompts fill the middle, the text or voice input
 * stands below, and the history sheet and the word popup lie on top. Mounting starts the delegate,
 * disappearing silences it and unmounting stops it.
 */
import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { device } from "@/platform/device";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import { ChatAIHeader } from "./ChatAIHeader";
import { ChatAIScreenDelegate } from "./ChatAIScreenDelegate";
import { ChatHistoryPanel } from "./ChatHistoryPanel";
import { ChatInput } from "./ChatInput";
import { ChatMessageList } from "./ChatMessageList";
import { ChatVoiceInput } from "./ChatVoiceInput";
import { ChatWelcomePrompts } from "./ChatWelcomePrompts";
import { ChatWordPopup } from "./ChatWordPopup";
import { ObservableChatAIState } from "./ObservableChatAIState";

/** Some versions of the systems report the keyboard's place wrongly; the remote settings make up for it. */
function getKeyboardOffset(): number {
  const { ios, android, levelsIos, levelsAndroid } = get("offsetKeyBoard");
  // An entry for this system level goes before the platform's general value. As ?? passes over
  // only null and undefined, an entry of 0 counts: with a general value of 20 and 0 for this
  // level, the offset is 0.
  const offsets = {
    ios: levelsIos[device.systemLevel] ?? ios,
    android: levelsAndroid[device.systemLevel] ?? android,
    web: 0,
  };
  return offsets[device.platform];
}

interface Params {
  where?: ChatWhere;
  /** Kept with the conversation. */
  idMessage?: string;
}

/**
 * Merges this screen's parameters into the shared interface, which ties the screen's name to their
 * types.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CHAT_AI_SCREEN]: Params;
  }
}

export const ChatAIScreenContainer = defineScreen({
  name: ScreenName.CHAT_AI_SCREEN,
  // Both parameters may be left out: the chat then belongs to the profile and has an empty
  // idMessage.
  model: ({ passedProps: { where = ChatWhere.PROFILE, idMessage = "" } }) =>
    new ObservableChatAIState(where, idMessage),
  delegate: (screen) => new ChatAIScreenDelegate(screen),
  // Calls a hook, so it has to run as part of a React render, and the hook must stay ahead of any
  // condition.
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { page } = usePalette();
    const { messages, prompts, title, isTryAgain, isVoice, isHistory, curQuery, maxQuery } = observableScreen;
    const { historyDelegate, saveChatDelegate } = screenDelegate;
    const { openMessage } = observableScreen.wordState;
    // Compares with false, so that a connection state not yet known does not show the learner as
    // offline.
    const isOffline = rootStore.networkStore.isConnected === false;
    const parts = { observableScreen, screenDelegate };
    // Saving is offered once there is a title, since the header leaves out the button without
    // onSave. The learner's level is passed as text, and is empty rather than the word undefined
    // when there is no user or no setting. The row for trying again stands above the input and
    // does not replace it, so a new question can be written instead.
    return (
      <Screen
        testID="CHAT_AI_SCREEN"
        observableScreen={observableScreen}
        useSafeAreaView
        style={{ backgroundColor: page }}
      >
        <ChatAIHeader
          title={title}
          isOffline={isOffline}
          width={observableScreen.screenLayout.width}
          curQuery={curQuery}
          maxQuery={maxQuery}
          onBackPress={screenDelegate.back}
          showHistory={historyDelegate.showHistory}
          onCreate={screenDelegate.create}
          onSave={title ? saveChatDelegate.showCreateNameAudio : undefined}
        />
        <View style={styles.chat}>
          {messages.length > 0 ? (
            <ChatMessageList {...parts} />
          ) : (
            <ChatWelcomePrompts
              promptsAll={prompts}
              level={String(rootStore.userStore.currentUser?.getSetting(UserExtraDataName.USER_LEVEL) ?? "")}
              onPress={screenDelegate.sendPrompt}
            />
          )}
          {isTryAgain ? <ChatTryAgainButton isOffline={isOffline} onPress={screenDelegate.tryAgain} /> : null}
          {isVoice ? <ChatVoiceInput {...parts} /> : <ChatInput {...parts} />}
        </View>
        {isHistory ? (
          <SheetLayer
            testID="CHAT_HISTORY"
            title={strings.ChatHistory}
            share="85%"
            close={historyDelegate.closeHistory}
          >
            <ChatHistoryPanel
              historiesChat={observableScreen.historiesChat}
              onPress={screenDelegate.onChat}
              onUpdate={historyDelegate.updateHistoriesTitleChat}
              onPressDelete={screenDelegate.deleteChat}
            />
          </SheetLayer>
        ) : null}
        {openMessage ? (
          <ChatWordPopup
            message={openMessage}
            observableScreen={observableScreen}
            messageDelegate={screenDelegate.messageDelegate}
          />
        ) : null}
      </Screen>
    );
  },
  onMount: ({ navigatorDelegate, screenDelegate }) => {
    navigatorDelegate.mergeOptions({ keyboardOffset: getKeyboardOffset() });
    screenDelegate.init();
  },
  // Only the sound ends here; the delegate itself goes on until the screen is unmounted.
  onDisappear: ({ screenDelegate }) => screenDelegate.stopSounds(),
  // A question already sent is not lost by this: its answer is still stored with the conversation.
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  // One press closes one layer, the topmost first. With the popup open during voice input, the
  // first press hides the popup, the second leaves voice input, and the third returns false
  // because nothing is left to close here.
  onBack: ({ observableScreen, screenDelegate }) => {
    // Read at the time of the press, so the values are those of the moment and not of an earlier
    // drawing.
    const { isHistory, isVoice, wordState } = observableScreen;
    if (wordState.openMessage) screenDelegate.messageDelegate.hideEditSubFull();
    else if (isHistory) screenDelegate.historyDelegate.closeHistory();
    else if (isVoice) screenDelegate.leaveVoice();
    else return false;
    return true;
  },
});

interface TryAgainProps {
  isOffline: boolean;
  onPress(): void;
}

/** Sends the last message once more. */
function ChatTryAgainButton({ isOffline, onPress }: TryAgainProps) {
  // The alert role in the row below has screen readers announce the failure when it appears.
  const { note } = usePalette();
  return (
    <View role="alert" style={styles.row}>
      <DefaultText kind="note" style={{ color: note }}>
        {isOffline ? strings.youOffline : aiStrings.answerFailed}
      </DefaultText>
      <Button
        testID="CHAT_TRY_AGAIN_BTN"
        kind="outline"
        icon="refresh-cw"
        text={strings.TryAgain}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * The chat part takes all the height that the header leaves. The row wraps, so a long notice
 * pushes the button onto the next line instead of squeezing it.
 */
const styles = StyleSheet.create({
  chat: { flex: 1 },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    padding: 8,
  },
});
