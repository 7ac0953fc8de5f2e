import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { device } from "@/platform/device";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { AiScreenFactory } from "../shared/AiScreenFactory";
import { AddOrEditMessageDelegate } from "./AddOrEditMessageDelegate";
import { ChatAIHeader } from "./ChatAIHeader";
import { ChatAIScreenDelegate } from "./ChatAIScreenDelegate";
import { ChatHistoryDelegate } from "./ChatHistoryDelegate";
import { ChatHistoryPanel } from "./ChatHistoryPanel";
import { ChatInput } from "./ChatInput";
import { ChatMessageList } from "./ChatMessageList";
import { ChatPromptDelegate } from "./ChatPromptDelegate";
import { ChatTryAgainButton } from "./ChatTryAgainButton";
import { ChatVoiceInput } from "./ChatVoiceInput";
import { ChatWelcomePrompts } from "./ChatWelcomePrompts";
import { ChatWordPopup } from "./ChatWordPopup";
import { ObservableChatAIState } from "./ObservableChatAIState";
import { SaveChatDelegate } from "./SaveChatDelegate";

/** Some versions of the systems report the keyboard's place wrongly; the remote settings make up for it. */
function getKeyboardOffset(): number {
  const { ios, android, levelsIos, levelsAndroid } = get("offsetKeyBoard");
  const offsets = {
    ios: levelsIos[device.systemLevel] ?? ios,
    android: levelsAndroid[device.systemLevel] ?? android,
    web: 0,
  };
  return offsets[device.platform];
}

class ChatAIScreenFactory<Passed = object> extends AiScreenFactory<Passed> {
  createScreenDelegate(model: ObservableChatAIState): ChatAIScreenDelegate {
    const { userStore, globalVarStore } = this.props.rootStore;
    const parts = this.createParts(model.activeBook);
    return new ChatAIScreenDelegate(
      model,
      parts,
      new ChatPromptDelegate(this.eventBus, globalVarStore, model),
      new ChatHistoryDelegate(model, userStore, parts.dialogDelegate),
      new AddOrEditMessageDelegate(model, parts),
      new SaveChatDelegate(model, parts),
    );
  }
}

interface Props {
  props: ScreenProps;
  observableScreen: ObservableChatAIState;
  screenDelegate: ChatAIScreenDelegate;
}

const ChatAIScreen = observer(function ChatAIScreen(screen: Props) {
  const { props, observableScreen, screenDelegate } = screen;
  const { page } = usePalette();
  const { messages, prompts, title, isTryAgain, isVoice, isHistory, curQuery, maxQuery } = observableScreen;
  const { historyDelegate, saveChatDelegate } = screenDelegate;
  const { openMessage } = observableScreen.wordState;
  const isOffline = props.rootStore.networkStore.isConnected === false;
  const parts = { observableScreen, screenDelegate };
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
        isNarrow={observableScreen.screenLayout.width < 380}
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
            level={String(
              props.rootStore.userStore.currentUser?.getSetting(UserExtraDataName.USER_LEVEL) ?? "",
            )}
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
});

const styles = StyleSheet.create({ chat: { flex: 1 } });

interface Params {
  where?: ChatWhere;
  /** Kept with the conversation. */
  idMessage?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CHAT_AI_SCREEN]: Params;
  }
}

export const ChatAIScreenContainer = defineScreen({
  name: ScreenName.CHAT_AI_SCREEN,
  factory: ChatAIScreenFactory<Params>,
  model: ({ passedProps: { where = ChatWhere.PROFILE, idMessage = "" } }) =>
    new ObservableChatAIState(where, idMessage),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ChatAIScreen,
  onMount: ({ navigatorDelegate, screenDelegate }) => {
    navigatorDelegate.mergeOptions({ keyboardOffset: getKeyboardOffset() });
    screenDelegate.init();
  },
  onDisappear: ({ screenDelegate }) => screenDelegate.stopSounds(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onBack: ({ observableScreen, screenDelegate }) => {
    const { isHistory, isVoice, wordState } = observableScreen;
    if (wordState.openMessage) screenDelegate.messageDelegate.hideEditSubFull();
    else if (isHistory) screenDelegate.historyDelegate.closeHistory();
    else if (isVoice) screenDelegate.leaveVoice();
    else return false;
    return true;
  },
});
