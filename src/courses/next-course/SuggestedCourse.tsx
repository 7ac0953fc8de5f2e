/*
 * Draws one suggested course as a card with its picture, title, description and facts. It keeps no
 * state and shows what the course holds at rendering. Long titles are cut after two lines and
 * descriptions after three, which limits how far cards differ in height.
 */
import { StyleSheet, View } from "react-native";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CourseFacts } from "../catalogue/CourseFacts";
import { CoursePicture } from "../catalogue/CoursePicture";

interface Props {
  course: ObservableNewCourse;
}

/**
 * A missing or empty description renders nothing, so the facts move up directly below the title.
 */
export function SuggestedCourse({ course }: Props) {
  // Text colours are read on each render and set inline, since the style sheet below is fixed when
  // the module loads.
  const { text, secondaryText } = usePalette();
  return (
    <Card style={styles.card}>
      <CoursePicture image={course.image} style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="heading" numberOfLines={2} style={{ color: text }}>
          {course.title}
        </DefaultText>
        {course.description ? (
          <DefaultText kind="translation" numberOfLines={3} style={{ color: secondaryText }}>
            {course.description}
          </DefaultText>
        ) : null}
        <CourseFacts course={course} showsLength />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 14 },
  picture: { height: 180, borderRadius: 12 },
  texts: { gap: 6 },
});
