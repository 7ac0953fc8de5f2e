/*
 * Draws one message of a chat as a bubble: an answer comes with a picture and a row of actions,
 * the learner's own message sits on the right in the tint colour. MessagesCustom works out which
 * translation to show and tells MessageActions only whether there is one. Apart from copying, the
 * actions go to messageDelegate, and the sole local state is whether a save is running.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { tovi } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { LookupText } from "@/dictionary/views/LookupText";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { copyText } from "@/ui-framework/utils/copyText";
import { aiStrings } from "../aiStrings";
import { ChatAIScreenIds } from "./ChatAIScreenIds";
import type { ChatMessage } from "./ChatMessage";
import type { ChatMessageDelegate } from "./ChatMessageDelegate";
import type { ObservableChatAIState } from "./ObservableChatAIState";

interface Props {
  /**
   * The colours come from this prop through getPalette, not from the theme context, so it is
   * handed on to SoundIcon and the icon buttons as well.
   */
  theme: Theme;
  message: ChatMessage;
  observableScreen: ObservableChatAIState;
  messageDelegate: ChatMessageDelegate;
}

/** A message, whose words can be looked up. What the AI says can also be heard, translated and saved. */
export const MessagesCustom = observer(function MessagesCustom(props: Props) {
  const { theme, message, observableScreen, messageDelegate } = props;
  const { _id, text, isAnswer } = message;
  const { surface, tint, text: color, secondaryText } = getPalette(theme);
  const translation = observableScreen.translated.has(_id)
    ? observableScreen.transTextCache.get(text)
    : undefined;
  return (
    <View style={[styles.row, isAnswer ? undefined : styles.own]}>
      {isAnswer ? <Picture source={tovi.happy} width={28} /> : null}
      <View
        testID={ChatAIScreenIds.MESSAGE}
        style={[styles.bubble, { backgroundColor: isAnswer ? surface : tint }]}
      >
        <LookupText text={text} style={{ color }} />
        {translation ? (
          <DefaultText kind="translation" style={{ color: secondaryText }}>
            {translation}
          </DefaultText>
        ) : null}
        {isAnswer ? (
          <MessageActions
            theme={theme}
            message={message}
            messageDelegate={messageDelegate}
            isTranslated={translation !== undefined}
          />
        ) : null}
      </View>
    </View>
  );
});

interface ActionProps extends Omit<Props, "observableScreen"> {
  /**
   * Changes only the label of the translate button: a press calls messageDelegate.translate in
   * both cases.
   */
  isTranslated: boolean;
}

/**
 * An observer of its own, so that a change in what it reads can redraw the buttons without the
 * bubble's text. It may be defined below MessagesCustom because that uses it only when rendering.
 */
const MessageActions = observer(function MessageActions(props: ActionProps) {
  const { theme, message, messageDelegate, isTranslated } = props;
  const [isSaving, setIsSaving] = useState(false);
  const isAdded = messageDelegate.checkAdded(message);
  // The button is off from the press until the promise settles, so that one save does not overlap
  // another. finally also runs after a failure, which frees the button for a new try unless
  // checkAdded says the message is saved.
  const add = () => {
    setIsSaving(true);
    void messageDelegate.onClickAddWord(message).finally(() => setIsSaving(false));
  };
  return (
    <View style={styles.actions}>
      <SoundIcon
        theme={theme}
        isActive={messageDelegate.messId === message._id}
        onPress={() => messageDelegate.onSpeak(message)}
      />
      <IconButton
        testID="TRANSLATE_MESSAGE_BTN"
        theme={theme}
        icon="globe"
        label={isTranslated ? aiStrings.hideTranslation : aiStrings.translate}
        onPress={() => messageDelegate.translate(message)}
      />
      <IconButton theme={theme} icon="copy" label={aiStrings.copy} onPress={() => copyText(message.text)} />
      <IconButton
        testID="SAVE_MESSAGE_BTN"
        theme={theme}
        icon={isAdded ? "check" : "plus"}
        label={isAdded ? aiStrings.saved : aiStrings.save}
        disabled={isAdded || isSaving}
        onPress={add}
      />
    </View>
  );
});

/**
 * flexShrink makes a long text wrap inside the bubble instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 8, maxWidth: 640 },
  own: { justifyContent: "flex-end", alignSelf: "flex-end", marginLeft: 48 },
  bubble: {
    flexShrink: 1,
    gap: 4,
    borderRadius: corners.lessonCard,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  actions: { flexDirection: "row", alignItems: "center", marginLeft: -8, marginBottom: -8 },
});
