/*
 * Shows a video scene with its spoken line and a button to go on. The clip and its player belong
 * to the delegate, and the view keeps no state of its own: as an observer it renders again when
 * the clip changes.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { columnWidths, corners } from "@/core/theme/measures";
import type { TermClipDelegate } from "@/exercises/clips/TermClipDelegate";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { VideoPlayer } from "@/video/player/VideoPlayer";

/** The scene in which the term is said, with its line. */
export const AnswerClip = observer(function AnswerClip({ delegate }: { delegate: TermClipDelegate }) {
  // The button gets close without its object, so close has to work unbound.
  const { clip, player, close } = delegate;
  // No clip is the usual case between answers, and then nothing is drawn.
  if (!clip) return null;
  return (
    <View testID="TERM_CLIP" style={styles.scene}>
      <VideoPlayer player={player} source={clip} title={clip.title} style={styles.picture} />
      <DefaultText kind="title" style={styles.line}>
        {clip.line.transcript}
      </DefaultText>
      <Button
        testID="CLOSE_CLIP_BTN"
        kind="text"
        size={ButtonSize.LARGE}
        text={gameViewStrings.goOn}
        onPress={close}
      />
    </View>
  );
});

/**
 * The picture may shrink, which leaves room for a long line and the button on a low screen.
 */
const styles = StyleSheet.create({
  scene: {
    flex: 1,
    width: "100%",
    maxWidth: columnWidths.reading,
    alignSelf: "center",
    justifyContent: "center",
    gap: 16,
  },
  picture: {
    width: "100%",
    aspectRatio: 16 / 9,
    flexShrink: 1,
    borderRadius: corners.card,
    overflow: "hidden",
  },
  line: { color: stage.text, textAlign: "center" },
});
