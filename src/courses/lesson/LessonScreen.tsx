import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { Button } from "@/ui-framework/controls/Button";
import { lessonStrings } from "../lessonStrings";
import type { LessonParams } from "./LessonParams";
import type { LessonPlayDelegate } from "./LessonPlayDelegate";
import { LessonScreenIds } from "./LessonScreenIds";
import { LessonWordList } from "./LessonWordList";
import type { LessonWordsDelegate } from "./LessonWordsDelegate";
import type { ObservableLessonUnitScreen } from "./ObservableLessonUnitScreen";

interface Delegates {
  play: LessonPlayDelegate;
  words: LessonWordsDelegate;
}

type Props = OpenScreen<LessonParams, ScreenFactory, ObservableLessonUnitScreen, Delegates>;

/** The words of a lesson, before it is played. */
export function LessonScreen({ themeStore, observableScreen, screenDelegate }: Props) {
  const { theme } = themeStore;
  const { play, words } = screenDelegate;
  const margin = getPageMargin(observableScreen.screenLayout.width);
  return (
    <Screen testID={LessonScreenIds.SCREEN} observableScreen={observableScreen} useSafeAreaView>
      <LessonWordList theme={theme} words={observableScreen.words} delegate={words} margin={margin} />
      <View style={[styles.footer, { paddingHorizontal: margin }]}>
        <Button
          testID="LEARN_BTN"
          theme={theme}
          size={ButtonSize.X_LARGE}
          text={play.percent > 0 && play.percent < 100 ? strings.Continue : lessonStrings.startLesson}
          onPress={play.learn}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ footer: { paddingVertical: 12 } });
