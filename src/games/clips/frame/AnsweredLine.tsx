/*
 * Draws one subtitle line as a card in the colours of the game stage. The video model of the
 * screen supplies the content and the tools of the delegate supply the lookup, so the card keeps
 * no state of its own.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { SubtitleLine } from "@/video/subtitles/SubtitleLine";
import type { ClipGameDelegate } from "./ClipGameDelegate";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

interface Props {
  /**
   * The line is drawn from this model while lookups go through `delegate`, so both have to belong
   * to the same play.
   */
  screen: ObservableClipGameScreen;
  delegate: ClipGameDelegate;
  index: number;
}

/** The line with its translation, in which every word can be looked up. */
export const AnsweredLine = observer(function AnsweredLine({ screen, delegate, index }: Props) {
  return (
    <View testID="ANSWERED_LINE" style={styles.card}>
      <SubtitleLine
        observableScreen={screen.observableVideoDetailScreen}
        lookupDelegate={delegate.tools.lookupDelegate}
        index={index}
        isLarge
        color={stage.text}
        translationColor={stage.secondaryText}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: corners.card, backgroundColor: stage.control },
});
