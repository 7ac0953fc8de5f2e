/*
 * Lists three things to do on the first day, each as a card with a picture. The first follows from
 * the learner's answers, which the delegate has boiled down to a FirstStep; the other two are the
 * same for everyone. It keeps no state and has nothing to press.
 */
import { StyleSheet, View } from "react-native";
import { Images, scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { onboardingStrings } from "../onboardingStrings";
import type { FirstStep } from "./OnboardingSuggestCourseScreenDelegate";

/** Three steps for the first day. */
export function BeginnerPage({ firstStep }: { firstStep: FirstStep }) {
  const { text } = usePalette();
  const { stepLesson, stepWatch, stepRead, stepLookUp } = onboardingStrings;
  // Has an entry for each FirstStep, so a new kind of step without one here fails to compile. `as
  // const` keeps each entry a pair, in which the picture and the text have their own types.
  const beginnings = {
    lesson: [scenes.talk, stepLesson],
    video: [Images.VIDEO_IMG, stepWatch],
    article: [Images.NEWS_IMG, stepRead],
    ownWords: [scenes.books, stepLookUp],
  } as const;
  // For "ownWords" the cards are books, notebook and saturn, in this order. The text serves as the
  // key of its card, so no two steps may share one.
  const steps = [
    beginnings[firstStep],
    [scenes.notebook, onboardingStrings.stepKeep],
    [scenes.saturn, onboardingStrings.stepPlay],
  ] as const;
  return (
    <View style={styles.page}>
      <View style={styles.heading}>
        <Picture source={Images.MASCOT_SUPER_MAN} width={96} />
        <DefaultText role="heading" kind="title" style={[styles.title, { color: text }]}>
          {onboardingStrings.readyForYou}
        </DefaultText>
      </View>
      {steps.map(([picture, step]) => (
        <Card key={step} style={styles.step}>
          <Picture source={picture} width={88} height={60} fit="cover" style={styles.picture} />
          <DefaultText kind="name" style={[styles.text, { color: text }]}>
            {step}
          </DefaultText>
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: "center", gap: 12 },
  heading: { alignItems: "center", gap: 12, marginBottom: 12 },
  title: { textAlign: "center" },
  step: { flexDirection: "row", alignItems: "center", gap: 16, padding: 12 },
  picture: { borderRadius: corners.cover },
  text: { flex: 1 },
});
