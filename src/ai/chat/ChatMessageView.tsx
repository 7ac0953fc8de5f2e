/*
 * Draws one bubble, on the left with a picture for an answer and on the right for the learner's
 * own text. Which translations are open and what they say comes from the shared wordState, while
 * the buttons call the message delegate, which changes that state; as observers, the bubble and
 * its row of buttons then redraw.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { tovi } from "@/core/theme/Images";
import { columnWidths, corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { LookupText } from "@/dictionary/views/LookupText";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { copyText } from "@/ui-framework/utils/copyText";
import { aiStrings } from "../aiStrings";
import type { MessageProps } from "./AddOrEditMessageDelegate";
import { MissingTranslation } from "./MissingTranslation";

/** A message, whose words can be looked up. What the AI says can also be heard, translated and saved. */
export const ChatMessageView = observer(function ChatMessageView(props: MessageProps) {
  const { message, observableScreen, messageDelegate } = props;
  const { _id, text, isAnswer } = message;
  const { surface, tint, text: color, secondaryText } = usePalette();
  // Open translations are kept by message id, the translations themselves by text. Two messages
  // with the same text therefore share one translation but open and close separately.
  const { translated, transTextCache } = observableScreen.wordState;
  // Undefined until the translation has arrived; an opened message shows MissingTranslation in the
  // meantime.
  const translation = transTextCache.get(text);
  // The outline marks the message being heard while all are replayed. Hearing a single message
  // only makes its sound icon active.
  const isReplayed = messageDelegate.isSpeakingAll && messageDelegate.messId === _id;
  // The learner's own message gets a sound button only if it has a recording, and none of the
  // answer's other buttons.
  return (
    <View style={[styles.row, isAnswer ? undefined : styles.own]}>
      {isAnswer ? <Picture source={tovi.happy} width={28} /> : null}
      <View
        testID="CHAT_MESSAGE"
        style={[
          styles.bubble,
          { backgroundColor: isAnswer ? surface : tint },
          isReplayed ? styles.replayed : undefined,
        ]}
      >
        {observableScreen.normalText ? (
          <DefaultText style={{ color }}>{text}</DefaultText>
        ) : (
          <LookupText text={text} style={{ color }} />
        )}
        {!translated.has(_id) ? null : translation ? (
          <DefaultText kind="translation" style={{ color: secondaryText }}>
            {translation}
          </DefaultText>
        ) : (
          <MissingTranslation {...props} />
        )}
        {isAnswer || message.audioPath ? (
          <View style={styles.actions}>
            <SoundIcon
              testID="SPEAK_MESSAGE_BTN"
              isActive={messageDelegate.messId === _id}
              onPress={() => messageDelegate.onSpeakFromMessage(message)}
            />
            {isAnswer ? <AnswerActions {...props} /> : null}
          </View>
        ) : null}
      </View>
    </View>
  );
});

/**
 * A separate observer, so what it reads about saving redraws this row and not the whole bubble.
 */
const AnswerActions = observer(function AnswerActions(props: MessageProps) {
  const { message, observableScreen, messageDelegate } = props;
  const isTranslated = observableScreen.wordState.translated.has(message._id);
  // Saving first waits for the translation, which may take a request. Until then this keeps a
  // second touch from adding the message again.
  const [isSaving, setIsSaving] = useState(false);
  // Stays false while the translation is unknown, because the check needs the text and its
  // translation together. Once the translation is cached, the observer asks again and the icon can
  // turn into a check mark.
  const isAdded = messageDelegate.checkAdded(message);
  const add = () => {
    setIsSaving(true);
    // Runs after a failure as well, so the button does not stay disabled.
    void messageDelegate.onClickAddWord(message).finally(() => setIsSaving(false));
  };
  return (
    <>
      <IconButton
        testID="TRANSLATE_MESSAGE_BTN"
        icon="globe"
        label={isTranslated ? aiStrings.hideTranslation : aiStrings.translate}
        onPress={() => messageDelegate.translate(message)}
      />
      <IconButton icon="copy" label={aiStrings.copy} onPress={() => copyText(message.text)} />
      <IconButton
        testID="SAVE_MESSAGE_BTN"
        icon={isAdded ? "check" : "plus"}
        label={isAdded ? aiStrings.saved : aiStrings.save}
        disabled={isAdded || isSaving}
        onPress={add}
      />
      <IconButton
        testID="OPEN_MESSAGE_BTN"
        icon="maximize-2"
        label={aiStrings.openMessage}
        onPress={() => messageDelegate.showEditSubFull(message)}
      />
    </>
  );
});

/**
 * The bubble may shrink so that long text wraps within the row. The outline is a shadow, which
 * takes no room, so the conversation does not shift as the replay moves on.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 8, maxWidth: columnWidths.reading },
  own: { justifyContent: "flex-end", alignSelf: "flex-end", marginLeft: 48 },
  bubble: {
    flexShrink: 1,
    gap: 4,
    borderRadius: corners.lessonCard,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  replayed: { boxShadow: `0 0 0 2px ${paint.marker}` },
  actions: { flexDirection: "row", alignItems: "center", marginHorizontal: -8, marginBottom: -8 },
});
