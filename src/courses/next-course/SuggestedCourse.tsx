import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { CourseFacts } from "../catalogue/CourseFacts";
import { CoursePicture } from "../catalogue/CoursePicture";

interface Props {
  theme: Theme;
  course: ObservableNewCourse;
}

export function SuggestedCourse({ theme, course }: Props) {
  const { text, secondaryText } = getPalette(theme);
  return (
    <Card theme={theme} style={styles.card}>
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
        <CourseFacts theme={theme} course={course} showsLength />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 14 },
  picture: { height: 180, borderRadius: 12 },
  texts: { gap: 6 },
});
