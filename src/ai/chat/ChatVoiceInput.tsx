import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SpeechVisualizer } from "@/games/speak/recorder/SpeechVisualizer";
import { SpeechEngine } from "@/games/speak/speech/SpeechEngine";
import { TextField } from "@/ui-framework/controls/TextField";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { aiStrings } from "../aiStrings";
import type { ChatPartProps } from "./ChatAIScreen";
import { ChatVoiceToolbar } from "./ChatVoiceToolbar";

/** Listens to the learner, who can mend what was understood before it is sent. */
export const ChatVoiceInput = observer(function ChatVoiceInput({ theme, screenDelegate }: ChatPartProps) {
  const { surface, hairline } = getPalette(theme);
  const [text, setText] = useState("");
  const [engine] = useState(
    () =>
      new SpeechEngine({
        getLanguageCode: () => screenDelegate.messageDelegate.languageCode,
        isContinuous: true,
        recordTo: "cache/speech/chat",
        onSpeechStart: screenDelegate.messageDelegate.stopSpeak,
        onSpeechResults: setText,
      }),
  );
  useEffect(() => {
    void engine.start();
    return engine.dispose;
  }, [engine]);
  const isFinished = text !== "";
  const refresh = () => {
    setText("");
    void engine.start();
  };
  return (
    <View
      testID="CHAT_VOICE_INPUT"
      style={[styles.panel, { backgroundColor: surface, borderTopColor: hairline }]}
    >
      {isFinished ? (
        <TextField
          testID="SPOKEN_TEXT_INPUT"
          theme={theme}
          label={aiStrings.understood}
          multiline
          value={text}
          onChangeText={setText}
        />
      ) : (
        <SpeechVisualizer canSkip={false} theme={theme} engine={engine} />
      )}
      <ChatVoiceToolbar
        theme={theme}
        isFinished={isFinished}
        onDelete={screenDelegate.closeVoice}
        onRefresh={refresh}
        onSend={() => screenDelegate.sendVoice(text, engine.hasRecording ? engine.path : undefined)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { gap: 8, borderTopWidth: StyleSheet.hairlineWidth, paddingHorizontal: 16, paddingVertical: 12 },
});
