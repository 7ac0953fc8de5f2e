import { LinearGradient } from "expo-linear-gradient";
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { levels } from "@/core/tables/levels";
import { colors } from "@/core/theme/colors";
import { paint } from "../styles/paint";
import { DefaultText } from "./DefaultText";

interface Props {
  /** The id of a learner's level. Another number is shown in the colours of the first. */
  level?: number;
  w?: number;
  h?: number;
  fSize?: number;
  style?: StyleProp<ViewStyle>;
  /** Adds the level's name, in a text of its own. */
  showDisplayName?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** The number of a learner's level on its colours. */
export const LearnerLevelTag = observer(function LearnerLevelTag(props: Props) {
  const { level = 1, w = 18, h = 20, fSize = 12, style, showDisplayName, textStyle } = props;
  const { displayName, colorForm, colorTo } = levels.find(({ id }) => id === level) ?? levels[0]!;
  return (
    <>
      <LinearGradient
        aria-label={displayName}
        colors={[colors.set[colorForm], colors.set[colorTo]]}
        style={[styles.box, { minWidth: w, minHeight: h }, style]}
      >
        <DefaultText style={[styles.number, { fontSize: fSize }]}>{level}</DefaultText>
      </LinearGradient>
      {showDisplayName ? (
        <DefaultText kind="small" style={textStyle}>
          {displayName}
        </DefaultText>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center", borderRadius: 4 },
  number: { color: paint.white, fontWeight: "700" },
});
