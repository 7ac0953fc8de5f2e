import { FlatList, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { WordBookBar } from "@/dictionary/views/WordBookBar";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { isScreenAvailable } from "@/ui-framework/registration/isScreenAvailable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { lessonStrings } from "../lessonStrings";
import { LessonItem } from "./LessonItem";
import type { LessonParams } from "./LessonParams";
import type { LessonScreenDelegate } from "./LessonScreenDelegate";
import { LessonScreenIds } from "./LessonScreenIds";
import type { ObservableLessonUnitScreen } from "./ObservableLessonUnitScreen";

type Props = OpenScreen<LessonParams, ScreenFactory, ObservableLessonUnitScreen, LessonScreenDelegate>;

/** The words of a lesson. */
export function LessonScreen({ themeStore, observableScreen, screenDelegate }: Props) {
  const { theme } = themeStore;
  const { note, accentText } = getPalette(theme);
  const { activeBook, contexts, isLoadingAddAll, screenLayout } = observableScreen;
  const { play, speaker, activeBookDelegate } = screenDelegate;
  const { num, len } = screenDelegate.numberAdd();
  const words = screenDelegate.getWords().map((context) => ({
    context,
    definition: screenDelegate.getDefinition(context),
    isAdded: screenDelegate.checkIsAdd(context),
    isSpeaking: speaker?.keySpeak.get() === String(context.id),
  }));
  const paddingHorizontal = getPageMargin(screenLayout.width);
  return (
    <Screen testID={LessonScreenIds.SCREEN} observableScreen={observableScreen} useSafeAreaView>
      {len > 0 ? (
        <View style={[styles.header, { paddingHorizontal }]}>
          <View style={styles.book}>
            <DefaultText kind="label" style={{ color: note }}>
              {strings.Add_to}
            </DefaultText>
            <WordBookBar
              wbSelected={activeBook.wbSelected}
              color={accentText}
              onPress={activeBookDelegate.openSelectActiveBook}
            />
          </View>
          <View style={styles.all}>
            <DefaultText kind="note" style={{ color: note }}>
              {formatString(lessonStrings.wordsSaved, num, len)}
            </DefaultText>
            {num < len ? (
              <Button
                testID="ADD_ALL_BTN"
                theme={theme}
                kind="tinted"
                text={lessonStrings.saveAll}
                busy={isLoadingAddAll}
                onPress={() => void screenDelegate.addAll()}
              />
            ) : null}
          </View>
        </View>
      ) : null}
      <FlatList
        data={words}
        keyExtractor={({ context }) => String(context.id)}
        contentContainerStyle={[styles.content, { paddingHorizontal }]}
        renderItem={({ item }) => (
          <LessonItem
            {...item}
            theme={theme}
            onSpeak={speaker ? screenDelegate.speak : undefined}
            onAdd={screenDelegate.onAdd}
          />
        )}
        ListEmptyComponent={
          <StateView
            theme={theme}
            kind={contexts ? "empty" : "loading"}
            text={contexts ? lessonStrings.noWords : undefined}
          />
        }
      />
      {isScreenAvailable(ScreenName.COURSE_GAME_SCREEN) ? (
        <View style={[styles.footer, { paddingHorizontal }]}>
          <Button
            testID="LEARN_BTN"
            theme={theme}
            size={ButtonSize.X_LARGE}
            text={play.percent > 0 && play.percent < 100 ? strings.Continue : lessonStrings.startLesson}
            onPress={play.learn}
          />
        </View>
      ) : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { paddingVertical: 8, gap: 4 },
  book: { flexDirection: "row", alignItems: "center", gap: 12 },
  all: { minHeight: 36, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  content: { flexGrow: 1, paddingBottom: 16 },
  footer: { paddingVertical: 12 },
});
