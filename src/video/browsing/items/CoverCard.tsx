import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import { link } from "@/core/media/link";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LearnerLevelTag } from "@/ui-framework/controls/LearnerLevelTag";
import { Touchable } from "@/ui-framework/controls/Touchable";

interface Props {
  testID?: string;
  image: string;
  title: string;
  difficulty: number;
  note: string;
  /** How much of it the learner has seen. */
  percent?: number;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
  /** Lies over the picture. */
  children?: ReactNode;
}

/** A video or collection that is worth a large picture. */
export function CoverCard({ testID, image, title, difficulty, note, percent = 0, ...props }: Props) {
  return (
    <Touchable
      testID={testID}
      aria-label={`${title}, ${note}`}
      shrinks
      style={[styles.card, props.style]}
      onPress={props.onPress}
    >
      <Picture source={{ uri: link(image) }} fit="cover" style={StyleSheet.absoluteFill} />
      <LinearGradient colors={[fade(NIGHT, 1), fade(NIGHT, 0.12)]} style={styles.veil} />
      {props.children}
      <View style={styles.texts}>
        <DefaultText kind="heading" numberOfLines={2} style={styles.text}>
          {title}
        </DefaultText>
        <View style={styles.facts}>
          {difficulty > 0 ? <LearnerLevelTag level={difficulty} w={16} h={17} /> : null}
          <DefaultText kind="note" numberOfLines={1} style={styles.note}>
            {note}
          </DefaultText>
        </View>
      </View>
      {percent > 0 ? <View style={[styles.progress, { width: `${percent}%` }]} /> : null}
    </Touchable>
  );
}

const { grayDarkest: NIGHT, white, warningSmooth } = config.styles;

const styles = StyleSheet.create({
  card: {
    borderRadius: corners.card,
    overflow: "hidden",
    justifyContent: "flex-end",
    backgroundColor: NIGHT,
  },
  veil: { position: "absolute", left: 0, right: 0, bottom: 0, height: "65%" },
  texts: { padding: 16, paddingBottom: 12, gap: 4 },
  text: { color: white },
  facts: { flexDirection: "row", alignItems: "center", gap: 8 },
  note: { flexShrink: 1, color: white },
  progress: { position: "absolute", left: 0, bottom: 0, height: 4, backgroundColor: warningSmooth },
});
