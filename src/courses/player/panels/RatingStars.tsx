/*
 * Shows a question above a row of stars and keeps no rating itself: the number comes in as `rate`,
 * and a choice goes out through `onRate`, so the parent owns the number.
 */
import { StyleSheet, View } from "react-native";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StarRow } from "@/ui-framework/controls/StarRow";
import { playerStrings } from "../playerStrings";

interface Props {
  /** The number of stars given. */
  rate: number;
  onRate(stars: number): void;
}

/** Asks what the learner thinks of a lesson. */
export const RatingStars = ({ rate, onRate }: Props) => (
  <View style={styles.rating}>
    <DefaultText style={styles.text}>{playerStrings.howWasIt}</DefaultText>
    <StarRow value={rate} size={28} onChange={onRate} />
  </View>
);

const styles = StyleSheet.create({
  rating: { gap: 4 },
  text: { color: stage.secondaryText, textAlign: "center" },
});
