import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ChatAIHeader } from "./ChatAIHeader";
import type { ChatAIScreenDelegate } from "./ChatAIScreenDelegate";
import { ChatHistoryPanel } from "./ChatHistoryPanel";
import { ChatInput } from "./ChatInput";
import { ChatMessageList } from "./ChatMessageList";
import { ChatTryAgainButton } from "./ChatTryAgainButton";
import { ChatVoiceInput } from "./ChatVoiceInput";
import { ChatWelcomePrompts } from "./ChatWelcomePrompts";
import { ChatWordPopup } from "./ChatWordPopup";
import type { ObservableChatAIState } from "./ObservableChatAIState";

interface Props {
  props: ScreenProps;
  observableScreen: ObservableChatAIState;
  screenDelegate: ChatAIScreenDelegate;
}

export const ChatAIScreen = observer(function ChatAIScreen(screen: Props) {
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
