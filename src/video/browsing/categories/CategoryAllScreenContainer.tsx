import { FlatList, StyleSheet } from "react-native";
import { GoVideoListType } from "@/core/enums/GoVideoListType";
import { ScreenName } from "@/core/enums/ScreenName";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { createVideoListStyles } from "../../views/createVideoListStyles";
import { browsingStrings } from "../browsingStrings";
import "./CategoryAllParams";
import { catsSortByAlphaName } from "./catsSortByAlphaName";
import { getNameCat } from "./getNameCat";

export const CategoryAllScreenContainer = defineScreen({
  name: ScreenName.CATEGORY_ALL_SCREEN,
  styles: createVideoListStyles(ScreenName.CATEGORY_ALL_SCREEN),
  topBar: ({ navigatorDelegate }) =>
    new ObservableTitleTopBar(
      browsingStrings.allTopics,
      createBackButton(() => navigatorDelegate.dismissScreen()),
    ),
  view: ({ passedProps, themeStore, observableScreen, navigatorDelegate }) => {
    const { theme } = themeStore;
    const { screenLayout } = observableScreen;
    const { categories, isNewsTopic } = passedProps;
    return (
      <Screen
        testID="CATEGORY_ALL_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: getPalette(theme).page }}
      >
        <FlatList
          data={isNewsTopic ? categories : catsSortByAlphaName(categories)}
          keyExtractor={({ id }) => id}
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
          renderItem={({ item }) => (
            <SectionRow
              testID={`CATEGORY_${item.id}`}
              theme={theme}
              screenLayout={screenLayout}
              leftText={getNameCat(item)}
              onPress={() =>
                isNewsTopic
                  ? navigatorDelegate.push(ScreenName.TOPIC_DETAIL_SCREEN, { topic: item })
                  : navigatorDelegate.push(ScreenName.GO_VIDEO_LIST_SCREEN, {
                      type: GoVideoListType.CATEOGRY_ID,
                      genre: item.id,
                      displayName: getNameCat(item),
                    })
              }
            />
          )}
        />
      </Screen>
    );
  },
});

const styles = StyleSheet.create({ content: { paddingBottom: 32 } });
