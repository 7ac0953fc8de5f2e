import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { Button } from "@/ui-framework/controls/Button";
import { LessonWordList } from "../../lesson/LessonWordList";
import { outcomeStrings } from "../outcomeStrings";
import type { CourseGameReviewDelegate } from "./CourseGameReviewDelegate";
import { CourseGameReviewIds } from "./CourseGameReviewIds";
import type { CourseGameReviewParams, ObservableCourseGameReview } from "./ObservableCourseGameReview";

type Props = OpenScreen<
  CourseGameReviewParams,
  ScreenFactory,
  ObservableCourseGameReview,
  CourseGameReviewDelegate
>;

export function CourseGameReviewScreen({ themeStore, observableScreen, screenDelegate }: Props) {
  const { theme } = themeStore;
  const { words, goOn, practise } = screenDelegate;
  const margin = getPageMargin(observableScreen.screenLayout.width);
  return (
    <Screen testID={CourseGameReviewIds.SCREEN} observableScreen={observableScreen} useSafeAreaView>
      <LessonWordList theme={theme} words={observableScreen.words} delegate={words} margin={margin} />
      <View style={[styles.footer, { paddingHorizontal: margin }]}>
        {words.numberAdd().num > 0 ? (
          <Button
            testID="PRACTISE_WORDS_BTN"
            theme={theme}
            kind="tinted"
            size={ButtonSize.LARGE}
            text={outcomeStrings.practiseWords}
            onPress={practise}
          />
        ) : null}
        <Button
          testID="GO_ON_BTN"
          theme={theme}
          size={ButtonSize.X_LARGE}
          text={strings.Continue}
          onPress={() => void goOn()}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ footer: { gap: 8, paddingVertical: 12 } });
