import { FlatList, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { getPageMargin } from "@/core/theme/measures";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { courseReviewStrings } from "./courseReviewStrings";
import type { ObservableReviewCourseScreen } from "./ObservableReviewCourseScreen";
import { ReviewCourseItem } from "./ReviewCourseItem";
import type { ReviewCourseScreenDelegate } from "./ReviewCourseScreenDelegate";

type Props = OpenScreen<object, ObservableReviewCourseScreen, ReviewCourseScreenDelegate>;

export function ReviewCourseScreen({ observableScreen, screenDelegate }: Props) {
  const { dueLessons, fetchState, screenLayout } = observableScreen;
  const { refresh, review, back } = screenDelegate;
  const { page } = usePalette();
  const paddingHorizontal = getPageMargin(screenLayout.width);
  const [first] = dueLessons;
  return (
    <Screen
      testID={ScreenName.REVIEW_COURSE_SCREEN}
      observableScreen={observableScreen}
      useSafeAreaView
      style={{ backgroundColor: page }}
    >
      {first ? (
        <>
          <FlatList
            data={dueLessons}
            keyExtractor={({ term }) => term.vocabularyId}
            contentContainerStyle={[styles.content, { paddingHorizontal }]}
            renderItem={({ item }) => <ReviewCourseItem {...item} onPress={() => review(item)} />}
          />
          <View style={[styles.footer, { paddingHorizontal }]}>
            <Button
              testID="START_REVIEW_BTN"
              size={ButtonSize.X_LARGE}
              text={courseReviewStrings.startReview}
              onPress={() => review(first)}
            />
          </View>
        </>
      ) : fetchState === ActivityState.INACTIVE ? (
        <StateView
          testID="NOTHING_DUE"
          kind="empty"
          text={courseReviewStrings.nothingDue}
          actionText={courseReviewStrings.backToCourse}
          onAction={back}
        />
      ) : (
        <StateView state={fetchState} onAction={refresh} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 12 },
  footer: { paddingVertical: 12 },
});
