/*
 * Lets a learner tick favourite topics, either from the settings or on behalf of another screen
 * that waits for the answer. The model holds the ticked ids, the delegate changes them, and the
 * view draws a checkbox row per topic from both. Leaving by the top bar or the back handler saves;
 * the Done button, shown only when another screen asked, saves and also hands the topics over.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getImageFavorite } from "@/core/tables/favorite";
import { translateTopic } from "@/core/tables/translateTopic";
import { getImage } from "@/core/theme/getImage";
import { corners, getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { settingsStrings } from "../settingsStrings";
import { FavoriteTopicScreenDelegate, ObservableFavoriteTopicScreen } from "./FavoriteTopicScreenDelegate";

/**
 * Adds the parameters of this screen to the shared type, which gives passedProps its fields here
 * and in the delegate.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** A screen that needs the topics sets `isSelectTopic`, and gets them through `goBack`. */
    [ScreenName.FAVORITE_TOPIC_SCREEN]: { isSelectTopic?: boolean; goBack?(topics: string[]): void };
  }
}

export const FavoriteTopicScreenContainer = defineScreen({
  name: ScreenName.FAVORITE_TOPIC_SCREEN,
  topBarID: "TOP_BAR",
  // Starts from the stored topics. Comparing with true turns a missing isSelectTopic into false,
  // so the Done button has to be asked for.
  model: ({ passedProps, rootStore }) =>
    new ObservableFavoriteTopicScreen(
      rootStore.userStore.settings.favoriteTopic,
      passedProps.isSelectTopic === true,
    ),
  delegate: (screen) => new FavoriteTopicScreenDelegate(screen),
  // The back button calls save instead of just leaving, otherwise ticks made here would be lost.
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      title: settingsStrings.favoriteTopics,
      left: createBackButton(screenDelegate.save),
    }),
  // Asks for the categories if there are none yet, and ticks the first three for a learner who has
  // never answered.
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  // The same way out as the top bar button. save leaves the screen itself, with or without
  // something to store, so true keeps a second step back from following.
  onBack: ({ screenDelegate }) => {
    screenDelegate.save();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    // isSelectTopic brings in the bar with the Done button below the scrolling page.
    const { screenLayout, favoriteTopic, isSelectTopic } = observableScreen;
    const { note, surface } = usePalette();
    return (
      <View style={styles.fill}>
        <SettingsPage testID="FAVORITE_TOPIC_SCREEN" observableScreen={observableScreen}>
          <SectionGroup
            description={
              <DefaultText kind="note" style={{ color: note }}>
                {settingsStrings.favoriteTopicsNote}
              </DefaultText>
            }
          >
            {screenDelegate.getAllTopic().map(({ id, name }) => {
              // Ticks are kept by id, not by name, so they hold while names are translated for
              // display. With ["8", "5"] ticked, the rows of 5 and 8 are marked, in the order of
              // the topic list.
              const isTicked = favoriteTopic.includes(id);
              // There may be no picture for a topic; the row is then drawn without one.
              const image = getImage(getImageFavorite(id));
              return (
                <SectionRow
                  key={id}
                  testID={`TOPIC_${id}`}
                  role="checkbox"
                  aria-checked={isTicked}
                  aria-label={translateTopic(name)}
                  picture={
                    image ? (
                      <Picture source={image} width={70} height={52} fit="cover" style={styles.picture} />
                    ) : undefined
                  }
                  leftText={translateTopic(name)}
                  customRight={<ChoiceMark role="checkbox" isSelected={isTicked} />}
                  outerContainerView={styles.row}
                  onPress={() => screenDelegate.setFavoriteTopic(id)}
                />
              );
            })}
          </SectionGroup>
        </SettingsPage>
        {isSelectTopic ? (
          <View
            style={[
              styles.bar,
              { backgroundColor: surface, paddingHorizontal: getPageMargin(screenLayout.width) },
            ]}
          >
            <Button
              testID="SAVE_BTN"
              size={ButtonSize.LARGE}
              text={strings.Done}
              onPress={screenDelegate.done}
            />
          </View>
        ) : null}
      </View>
    );
  },
});

/**
 * fill lets the page and the bar share the full height, and the minimum row height of 72 leaves
 * room for a picture 52 high.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { minHeight: 72 },
  picture: { borderRadius: corners.thumbnail },
  bar: { paddingVertical: 12 },
});
