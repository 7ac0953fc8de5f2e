import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { getPageMargin } from "@/core/theme/measures";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { SpeechVisualizer } from "@/exercises/speaking/recorder/SpeechVisualizer";
import { SpeechEngine } from "@/exercises/speaking/speech/SpeechEngine";
import { TextField } from "@/ui-framework/controls/TextField";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import type { ChatPartProps } from "./ChatPartProps";
import { ChatVoiceToolbar } from "./ChatVoiceToolbar";
import { VoiceTimeLine } from "./VoiceTimeLine";

/** Among what the speaker plays: the message that is not sent yet. */
const DRAFT_ID = "draft";
/** Below this, a large microphone would leave no room for the conversation. */
const LOW_SCREEN = 600;

/** Listens to the learner, who can hear it again and mend what was understood before it is sent. */
export const ChatVoiceInput = observer(function ChatVoiceInput(props: ChatPartProps) {
  const { observableScreen, screenDelegate } = props;
  const { messageDelegate } = screenDelegate;
  const { width, height } = observableScreen.screenLayout;
  const { surface, hairline } = usePalette();
  const [textFromSpeech, setTextFromSpeech] = useState("");
  const [isFinishSpeak, setIsFinishSpeak] = useState(false);
  const [engine] = useState(
    () =>
      new SpeechEngine({
        getLanguageCode: () => messageDelegate.languageCode,
        isContinuous: true,
        recordTo: "cache/speech/chat",
        onSpeechStart: messageDelegate.stopSpeak,
        onSpeechResults: (text) => {
          setTextFromSpeech(text);
          setIsFinishSpeak(true);
        },
      }),
  );
  useEffect(() => {
    void engine.start();
    return engine.dispose;
  }, [engine]);
  const spoken = isFinishSpeak ? textFromSpeech : engine.text;
  useEffect(() => screenDelegate.onSpoken(spoken), [screenDelegate, spoken]);
  const audioPath = engine.hasRecording ? engine.path : undefined;
  const refresh = () => {
    setIsFinishSpeak(false);
    void engine.start();
  };
  return (
    <View
      testID="CHAT_VOICE_INPUT"
      style={[
        styles.panel,
        { paddingHorizontal: getPageMargin(width), backgroundColor: surface, borderTopColor: hairline },
      ]}
    >
      {isFinishSpeak ? (
        <View style={styles.spoken}>
          <SoundIcon
            testID="PLAY_MINE_BTN"
            size={24}
            isActive={messageDelegate.messId === DRAFT_ID}
            onPress={() =>
              messageDelegate.onSpeakFromMessage({ _id: DRAFT_ID, text: textFromSpeech, audioPath })
            }
          />
          <TextField
            testID="SPOKEN_TEXT_INPUT"
            label={aiStrings.understood}
            multiline
            value={textFromSpeech}
            onChangeText={setTextFromSpeech}
            style={styles.field}
          />
        </View>
      ) : (
        <SpeechVisualizer canSkip={false} isCompact={height < LOW_SCREEN} engine={engine} />
      )}
      <ChatVoiceToolbar
        isFinished={isFinishSpeak}
        canSend={textFromSpeech.trim() !== ""}
        onDelete={screenDelegate.closeVoice}
        onRefresh={refresh}
        onSend={() => screenDelegate.sendVoice(textFromSpeech, audioPath)}
      >
        {isFinishSpeak ? null : <VoiceTimeLine engine={engine} />}
      </ChatVoiceToolbar>
      {/* Its buttons take the place of the microphone's, and of each other. */}
      <TouchRest key={String(isFinishSpeak)} />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { gap: 8, borderTopWidth: StyleSheet.hairlineWidth, paddingVertical: 12 },
  spoken: { flexDirection: "row", alignItems: "center", gap: 8 },
  field: { flex: 1, maxHeight: 160 },
});
