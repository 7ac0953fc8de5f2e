/*
 * Shows categories as a grid of picture tiles, each opening a screen of its own. The isNewsTopic
 * flag decides two things together: the order of the tiles, and whether a tap pushes the topic
 * screen or the video list. The screen has no model or delegate; view works everything out from
 * the params, the theme and the current layout.
 */
import { ScrollView, StyleSheet } from "react-native";
import { GoVideoListType } from "@/core/enums/GoVideoListType";
import { ScreenName } from "@/core/enums/ScreenName";
import { getImageFavorite } from "@/core/tables/favorite";
import { getImage } from "@/core/theme/getImage";
import { scenes } from "@/core/theme/Images";
import { dataTopics } from "@/state/news/dataTopics";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { createVideoListStyles } from "../../views/createVideoListStyles";
import { browsingStrings } from "../browsingStrings";
import { PictureTile } from "../items/PictureTile";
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
    const { width } = observableScreen.screenLayout;
    const [columns, margin] = width >= 768 ? [4, 32] : [2, 16];
    // At a width of 768 this gives (768 - 64 - 36) / 4 = 167, and at 400 it gives (400 - 32 - 12)
    // / 2 = 178. The gap must be the one used in styles, or a full row would no longer match the
    // width and its last tile could wrap.
    const tileWidth = (width - 2 * margin - (columns - 1) * GAP) / columns;
    // News topics keep the order they were given in and skip the review mode filter inside
    // catsSortByAlphaName.
    const { categories, isNewsTopic } = passedProps;
    return (
      <Screen
        testID="CATEGORY_ALL_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: getPalette(theme).page }}
      >
        <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
          {(isNewsTopic ? categories : catsSortByAlphaName(categories)).map((category) => (
            <PictureTile
              key={category.id}
              testID={`CATEGORY_${category.id}`}
              title={getNameCat(category)}
              image={getPicture(category)}
              width={tileWidth}
              onPress={() =>
                isNewsTopic
                  ? navigatorDelegate.push(ScreenName.TOPIC_DETAIL_SCREEN, { topic: category })
                  : navigatorDelegate.push(ScreenName.GO_VIDEO_LIST_SCREEN, {
                      type: GoVideoListType.CATEOGRY_ID,
                      genre: category.id,
                      displayName: getNameCat(category),
                    })
              }
            />
          ))}
        </ScrollView>
      </Screen>
    );
  },
});

/**
 * Only a null or undefined topic image leads on to the favourites table, whereas any falsy result
 * of getImage leads on to the books scene.
 */
const getPicture = ({ id }: { id: string }) =>
  dataTopics.find((topic) => topic.id === id)?.image ?? (getImage(getImageFavorite(id)) || scenes.books);

/**
 * Must stay above styles, which reads it while the module loads; view needs it only on rendering.
 */
const GAP = 12;

const styles = StyleSheet.create({
  content: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: GAP,
    paddingTop: 8,
    paddingBottom: 32,
  },
});
