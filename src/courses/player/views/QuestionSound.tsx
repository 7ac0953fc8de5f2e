/*
 * Renders a row with a slow-speech toggle, a listen button and, where the question has a text that
 * may be shown, a button that reveals it. Both sound buttons end in `player.speakInGame`, while
 * slow speech and the revealed text are flags in `player.aids`, so the component keeps no state of
 * its own. As an observer it redraws when observable fields it has read change. Once the text is
 * open, a spacer takes the place of the reveal button and the box below offers to copy or close
 * it.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { copyText } from "@/ui-framework/utils/copyText";
import type { SpokenText } from "../list/QuestionPrompt";
import { playerStrings } from "../playerStrings";
import type { QuestionPlayer } from "../QuestionPlayer";
import { RichText } from "../rich/RichText";

interface SlowButtonProps {
  isSlow: boolean;
  onPress(): void;
}

/** Switches slow speech on and off. */
function SlowButton({ isSlow, onPress }: SlowButtonProps) {
  const { tint, textOnTint, secondaryText } = usePalette();
  // Read again at each render: a setting of 0.7 gives 0.7×, both on the button and in its spoken
  // label.
  const pace = `${get("slowSpeedConfig")}×`;
  return (
    <Touchable
      testID="SLOW_SPEECH_BTN"
      aria-label={`${gameViewStrings.playSlowly}: ${pace}`}
      aria-pressed={isSlow}
      style={[styles.slow, isSlow ? { backgroundColor: tint } : undefined]}
      onPress={onPress}
    >
      <DefaultText kind="label" style={{ color: isSlow ? textOnTint : secondaryText }}>
        {pace}
      </DefaultText>
    </Touchable>
  );
}

interface Props {
  spoken: SpokenText;
  player: QuestionPlayer;
  /** Of the speaker. */
  size: number;
}

/** Plays what a question wants heard, also slowly, and shows its text to those who ask for it. */
export const QuestionSound = observer(function QuestionSound({ spoken, player, size }: Props) {
  const { aids, params, showGlobalTrans } = player;
  const { page, text: color } = usePalette();
  const text = spoken.vocabularyTerm;
  // In a test the text would give the answer away.
  const hasText = Boolean(text) && !params.isShortCut;
  // `hasText` counts here too, so a flag that is still on cannot open the box in a test or for an
  // empty term.
  const showsText = hasText && aids.isShowTextAudio;
  const listen = () => player.speakInGame(spoken);
  // The flag changes before the sound starts, so `speakInGame` is called with the new pace already
  // set. Each press therefore also replays the sound.
  const toggleSlow = () => {
    aids.toggleSlow();
    listen();
  };
  return (
    <>
      <View style={styles.row}>
        <SlowButton isSlow={aids.isSlow} onPress={toggleSlow} />
        <IconButton
          testID="LISTEN_BTN"
          kind="tinted"
          size={size}
          icon="volume-2"
          label={gameViewStrings.listen}
          onPress={listen}
        />
        {hasText && !showsText ? (
          <IconButton
            testID="TEXT_AUDIO_BTN"
            icon="type"
            label={playerStrings.showText}
            onPress={aids.onShowTextAudio}
          />
        ) : (
          <View style={styles.gap} />
        )}
      </View>
      {showsText ? (
        <View testID="TEXT_AUDIO" style={[styles.box, { backgroundColor: page }]}>
          <View style={styles.text}>
            <RichText html={text} color={color} showGlobalTrans={showGlobalTrans} />
          </View>
          <IconButton icon="copy" label={strings.copy} onPress={() => copyText(text)} />
          <IconButton icon="x" label={strings.Close} onPress={aids.onCloseTextAudio} />
        </View>
      ) : null}
    </>
  );
});

/**
 * The spacer is as wide as the slow button at the other end, which keeps the listen button in the
 * middle when the reveal button is absent.
 */
const styles = StyleSheet.create({
  slow: { width: 44, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  gap: { width: 44 },
  box: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 12,
    borderRadius: corners.field,
  },
  text: { flex: 1, paddingVertical: 8 },
});
