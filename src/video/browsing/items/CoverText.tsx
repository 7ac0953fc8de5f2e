import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { fade } from "@/core/theme/changeColor";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LearnerLevelTag } from "@/ui-framework/controls/LearnerLevelTag";
import { paint } from "@/ui-framework/styles/paint";
import { getVideoName } from "../../views/getVideoName";

export interface CoverTextProps {
  title: string;
  /** The id of its level; none is 0. */
  difficulty: number;
  note: string;
  /** Further lines. */
  details?: readonly string[];
  /** How much of it the learner has seen. */
  percent?: number;
}

/** White words at the foot of a picture. Their veil is as high as they are, so that no line meets a light picture. */
export function CoverText(props: CoverTextProps & { margin?: number }) {
  const { title, difficulty, note, details = [], percent = 0, margin = 16 } = props;
  return (
    <View>
      <LinearGradient colors={[CLEAR, DIM]} style={styles.edge} />
      <LinearGradient colors={[DIM, DARK]} style={[styles.texts, { paddingHorizontal: margin }]}>
        <DefaultText kind="heading" numberOfLines={3} style={styles.text}>
          {getVideoName(title)}
        </DefaultText>
        <View style={styles.facts}>
          {difficulty > 0 ? <LearnerLevelTag level={difficulty} w={16} h={17} /> : null}
          <DefaultText kind="note" numberOfLines={2} style={[styles.text, styles.note]}>
            {note}
          </DefaultText>
        </View>
        {details.filter(Boolean).map((line) => (
          <DefaultText key={line} kind="note" style={styles.text}>
            {line}
          </DefaultText>
        ))}
      </LinearGradient>
      {percent > 0 ? <View style={[styles.progress, { width: `${percent}%` }]} /> : null}
    </View>
  );
}

const CLEAR = fade(paint.shade, 1);
/** Keeps white text at a contrast above 4.5 even on a white picture. */
const DIM = fade(paint.shade, 0.4);
const DARK = fade(paint.shade, 0.12);

const styles = StyleSheet.create({
  edge: { height: 32 },
  texts: { paddingBottom: 12, gap: 2 },
  text: { color: paint.white },
  facts: { flexDirection: "row", alignItems: "center", gap: 8 },
  note: { flexShrink: 1 },
  progress: { position: "absolute", left: 0, bottom: 0, height: 4, backgroundColor: paint.marker },
});
