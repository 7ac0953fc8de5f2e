/*
 * Draws a round back button and a wide button to go on, and leaves it to the caller where they
 * lead. A missing handler is the whole state: it disables its button, so the caller needs no
 * separate flag.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { StageButton } from "@/exercises/stage/StageButton";
import { Button } from "@/ui-framework/controls/Button";
import { playerStrings } from "../playerStrings";

interface Props {
  /** Absent on the first card. */
  back: (() => void) | undefined;
  /**
   * While undefined, the learner can't go on from the card in view.
   */
  next: (() => void) | undefined;
}

/** Leads through cards. */
export const BackNextButtons = ({ back, next }: Props) => (
  <View style={styles.row}>
    <StageButton
      testID="BACK_CARD_BTN"
      icon="arrow-left"
      isRound
      label={playerStrings.previousCard}
      disabled={!back}
      onPress={back}
    />
    <Button
      testID="NEXT_CARD_BTN"
      size={ButtonSize.X_LARGE}
      text={strings.Continue}
      disabled={!next}
      style={styles.next}
      onPress={() => next?.()}
    />
  </View>
);

/**
 * The button to go on takes all the width that the back button leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  next: { flex: 1 },
});
