/*
 * Draws the heading card of a chapter as layers: the course picture lies at the bottom, a
 * horizontal gradient covers it, and the two texts come last so that they stand on top. The
 * section decides both the texts and whether the picture keeps its colours. The card holds no
 * state and handles no presses.
 */
import { LinearGradient } from "expo-linear-gradient";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { CoursePicture } from "../catalogue/CoursePicture";
import { lessonStrings } from "../lessonStrings";
import type { PathSection } from "./layoutPath";

interface Props {
  /**
   * Narrowed to the four fields that are read here, so a caller needs no whole section with its
   * units.
   */
  section: Pick<PathSection, "title" | "image" | "indexGroup" | "activeGroup">;
  /** How many chapters the course has. */
  total: number;
}

/** Dark where the texts stand, whatever the picture shows. */
const SHADES = [fade(paint.shade, 0.12), fade(paint.shade, 0.4), fade(paint.shade, 1)] as const;

/** Heads the units of a chapter. It is grey until the learner gets there. */
export const ChapterCard = observer(function ChapterCard({ section, total }: Props) {
  // The index counts from 0 and the label from 1: the first of 3 chapters has indexGroup 0 and is
  // announced with 1 and 3.
  const { title, image, indexGroup, activeGroup } = section;
  return (
    <View style={styles.card}>
      <CoursePicture
        image={image ?? undefined}
        style={[StyleSheet.absoluteFill, activeGroup ? undefined : styles.grey]}
      />
      <LinearGradient
        colors={SHADES}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <DefaultText kind="label" style={{ color: paint.marker }}>
        {formatString(lessonStrings.chapterOf, indexGroup + 1, total)}
      </DefaultText>
      <DefaultText kind="title" role="heading" style={styles.title}>
        {title}
      </DefaultText>
    </View>
  );
});

/**
 * The picture and the gradient fill the card absolutely, so it is the hidden overflow that cuts
 * them to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 128,
    overflow: "hidden",
    borderRadius: corners.card,
    backgroundColor: paint.shade,
    padding: 18,
    gap: 2,
  },
  grey: { filter: "grayscale(1)", opacity: 0.7 },
  title: { color: paint.white, fontSize: 24, lineHeight: 32, fontWeight: "800", maxWidth: "75%" },
});
