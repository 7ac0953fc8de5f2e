/*
 * Shows categories as a grid of tiles that either open a category or, with isEdit set, choose
 * favourites. The params bring the categories in, while the delegate holds the chosen ids in an
 * observable set: a tap changes the set, and the tiles read it for their check marks. The
 * favourites go back to the opener through the delegate when the screen is left.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getImageFavorite } from "@/core/tables/favorite";
import { getImage } from "@/core/theme/getImage";
import { scenes } from "@/core/theme/Images";
import { getListMargin, isWide } from "@/core/theme/measures";
import { dataTopics } from "@/state/news/dataTopics";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { browsingStrings } from "../browsingStrings";
import { ItemCategoryInHomePage } from "../items/ItemCategoryInHomePage";
import { CategoryAllScreenDelegate } from "./CategoryAllScreenDelegate";
import { catsSortByAlphaName } from "./catsSortByAlphaName";
import { getCategoryName } from "./getCategoryName";

export const CategoryAllScreenContainer = defineScreen({
  name: ScreenName.CATEGORY_ALL_SCREEN,
  topBarID: "CATEGORY_ALL_TOP_BAR",
  delegate: (screen) => new CategoryAllScreenDelegate(screen),
  topBar: ({ passedProps, screenDelegate }) =>
    new ObservableTitleTopBar({
      title: passedProps.isEdit ? browsingStrings.favoriteTopics : browsingStrings.allTopics,
      left: createBackButton(screenDelegate.back),
    }),
  // Covers the ways of leaving that bypass the back button. After that button this second call
  // does nothing, since handBack runs its work once.
  onUnmount: ({ screenDelegate }) => screenDelegate.handBack(),
  view: ({ passedProps, observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    const { width } = observableScreen.screenLayout;
    const columns = isWide(width) ? 4 : 2;
    const margin = getListMargin(width);
    // The margins and the gaps between columns come off first. With a width of 400, 2 columns and
    // a margin of, say, 16, a tile gets (400 - 32 - 12) / 2 = 178.
    const tileWidth = (width - 2 * margin - (columns - 1) * GAP) / columns;
    // isEdit settles both what a tap does and whether a tile has a check state at all: outside
    // edit mode isChecked is undefined, not false.
    const { categories, isEdit } = passedProps;
    return (
      <Screen
        testID="CATEGORY_ALL_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
          {catsSortByAlphaName(categories).map((category) => (
            <ItemCategoryInHomePage
              key={category.id}
              testID={`CATEGORY_${category.id}`}
              title={getCategoryName(category)}
              image={getPicture(category)}
              width={tileWidth}
              isChecked={isEdit ? screenDelegate.favorite.has(category.id) : undefined}
              onPress={() =>
                isEdit ? screenDelegate.toggle(category) : screenDelegate.seeAllCategory(category)
              }
            />
          ))}
        </PageScrollView>
      </Screen>
    );
  },
});

/**
 * A topic with this id lends its image first. Otherwise the favourites table is asked, and the
 * books scene fills in when getImage gives nothing.
 */
const getPicture = ({ id }: { id: string }) =>
  dataTopics.find((topic) => topic.id === id)?.image ?? (getImage(getImageFavorite(id)) || scenes.books);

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
