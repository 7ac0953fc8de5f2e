import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { typography } from "@/core/theme/typography";
import type { QuestionPlayer } from "../QuestionPlayer";
import { RichText } from "../rich/RichText";

interface Props {
  player: Pick<QuestionPlayer, "clips" | "showGlobalTrans">;
  /** The card's own, which is marked. */
  word: string;
  color: string;
}

/** The line that is being said in a card's video. The video waits while one of its words is looked up. */
export const CardSubtitle = observer(function CardSubtitle({ player, word, color }: Props) {
  const { clips, showGlobalTrans } = player;
  const { line, lines, range } = clips.player;
  const first = lines.find(({ cueEnd }) => cueEnd > range.start * 1000);
  const shown = line && first && line.cueStart >= first.cueStart ? line : first;
  return (
    <View style={styles.subtitle}>
      <RichText
        testID="CARD_SUBTITLE"
        html={(clips.video && shown?.transcript) || ""}
        kind="name"
        color={color}
        word={word}
        showGlobalTrans={
          showGlobalTrans &&
          ((request) => {
            clips.pauseVideo();
            showGlobalTrans(request);
          })
        }
      />
    </View>
  );
});

// Lines of different lengths don't make the card jump.
const styles = StyleSheet.create({
  subtitle: { minHeight: 2 * typography.name.lineHeight, justifyContent: "center" },
});
