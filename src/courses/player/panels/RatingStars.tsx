import Ionicons from "@expo/vector-icons/Ionicons";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { stage } from "@/games/framework/views/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { playerStrings } from "../playerStrings";

const STARS = [1, 2, 3, 4, 5];

interface Props {
  /** The number of stars given. */
  rate: number;
  onRate(stars: number): void;
}

/** Asks what the learner thinks of a lesson. */
export const RatingStars = ({ rate, onRate }: Props) => (
  <View style={styles.rating}>
    <DefaultText style={styles.text}>{playerStrings.howWasIt}</DefaultText>
    <View style={styles.stars}>
      {STARS.map((star) => (
        <Touchable
          key={star}
          testID={`STAR_${star}`}
          aria-label={formatString(playerStrings.rate, star)}
          aria-pressed={star <= rate}
          style={styles.star}
          onPress={() => onRate(star)}
        >
          <Ionicons name={star <= rate ? "star" : "star-outline"} size={28} color={stage.accent} />
        </Touchable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  rating: { gap: 4 },
  text: { color: stage.secondaryText, textAlign: "center" },
  stars: { flexDirection: "row", justifyContent: "center" },
  star: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
