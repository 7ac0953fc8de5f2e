import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { LessonView } from "../../lesson/LessonView";
import type { CourseGameReviewDelegate } from "./CourseGameReviewDelegate";
import type { CourseGameReviewParams, ObservableCourseGameReview } from "./ObservableCourseGameReview";
import { ReviewGames } from "./ReviewGames";

type Props = OpenScreen<CourseGameReviewParams, ObservableCourseGameReview, CourseGameReviewDelegate>;

export function CourseGameReviewScreen({ observableScreen, screenDelegate }: Props) {
  const { words, goOn } = screenDelegate;
  const { width, height } = observableScreen.screenLayout;
  const margin = getPageMargin(width);
  return (
    <Screen testID="COURSE_GAME_REVIEW_SCREEN" observableScreen={observableScreen} useSafeAreaView>
      <LessonView words={observableScreen.words} delegate={words} margin={margin} />
      <View style={[styles.footer, width > height ? styles.lying : undefined, { paddingHorizontal: margin }]}>
        <ReviewGames delegate={screenDelegate} />
        <Button
          testID="GO_ON_BTN"
          size={ButtonSize.X_LARGE}
          text={strings.Continue}
          style={styles.button}
          onPress={() => void goOn()}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8, paddingVertical: 12 },
  // Height is scarce then.
  lying: { flexDirection: "row", alignItems: "flex-end", paddingVertical: 6 },
  button: { flexGrow: 1 },
});
