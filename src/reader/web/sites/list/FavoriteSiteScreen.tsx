/*
 * Shows the learner's favourite sites as a list whose rows can be opened, edited and put in
 * another order. The model's isSort flag is the switch that everything shares: the delegate flips
 * it, a reaction takes the buttons out of the top bar, and the view swaps the edit button of a row
 * for a grip. The rows come from the delegate's sites getter and a new order goes back through
 * setSortData, so the view keeps no list of its own.
 */
import Feather from "@expo/vector-icons/Feather";
import { runInAction } from "mobx";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ReorderList } from "@/ui-framework/lists/ReorderList";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { webReaderStrings } from "../../webReaderStrings";
import { FavoriteSiteItem } from "../FavoriteSiteItem";
import { FavoriteSiteScreenDelegate, ObservableFavoriteSiteScreen } from "./FavoriteSiteScreenDelegate";

export const FavoriteSiteScreenContainer = defineScreen({
  name: ScreenName.FAVORITE_SITE_SCREEN,
  topBarID: "THEME_TOP_BAR",
  model: () => new ObservableFavoriteSiteScreen(),
  delegate: (screen) => new FavoriteSiteScreenDelegate(screen),
  topBar: ({ observer, observableScreen, screenDelegate }) => {
    // Built once, outside the reaction, so that the same two buttons come back when the sorting
    // ends.
    const buttons = [
      new ObservableTopBarButton({
        testID: "SETTING_BTN",
        icon: "sort",
        label: webReaderStrings.arrange,
        onPress: screenDelegate.setToggleSort,
      }),
      new ObservableTopBarButton({
        testID: "ADD_BTN",
        icon: "plus",
        label: strings.addNewWebsite,
        onPress: screenDelegate.navigateToCreateSiteScreen,
      }),
    ];
    // Starts with its buttons because isSort is false in a new model; after that the reaction
    // below keeps the right side in step.
    const bar = new ObservableTitleTopBar({
      title: webReaderStrings.yourWebsites,
      left: createBackButton(screenDelegate.back),
      right: buttons,
    });
    observer.reaction(
      () => observableScreen.isSort,
      (isSort) =>
        runInAction(() => {
          // With both buttons gone, no site can be added from the bar during sorting, and it is
          // the back button that ends the sorting.
          bar.right = isSort ? null : buttons;
        }),
    );
    return bar;
  },
  // Takes the same path as the back button in the bar: while sorting, the first call only ends the
  // sorting, and the next one closes the screen. The result is true in both cases.
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { isSort, screenLayout } = observableScreen;
    // The getter is asked once per render, so the check for an empty list and the list itself work
    // on the same array.
    const { sites } = screenDelegate;
    const { page, note } = usePalette();
    // The list can really be empty: sites that the learner has removed are not replaced by the
    // offered ones, so this state leads straight to adding one. In the list, the address is the
    // key and the alias only stands in for a missing one, since two sites can share an alias.
    return (
      <Screen
        testID="FAVORITE_SITE_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        {sites.length === 0 ? (
          <StateView
            kind="empty"
            text={webReaderStrings.noSites}
            actionText={webReaderStrings.addSite}
            onAction={screenDelegate.navigateToCreateSiteScreen}
          />
        ) : (
          <PageScrollView
            contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
          >
            <ReorderList
              items={sites}
              getKey={(site) => site.url ?? site.alias}
              gap={0}
              onReorder={screenDelegate.setSortData}
              renderItem={(site, _, grip, isActive) => {
                // An empty title falls back to the address just as a missing one does, which ??
                // alone would not do. A site with neither gets an empty name.
                const name = site.title || (site.url ?? "");
                // While sorting, the row has no onPress, so touching it does not open the site,
                // and the grip takes the place of the edit button. The active row is given the
                // page colour as a background, so that the rows it passes do not show through it.
                return (
                  <View style={isActive ? { backgroundColor: page } : undefined}>
                    <FavoriteSiteItem
                      testID={`SITE_${site.alias}`}
                      text={name}
                      image={site.image}
                      alias={site.alias}
                      url={site.url}
                      onPress={isSort ? undefined : () => screenDelegate.navigateToWebSearch(site)}
                      right={
                        isSort ? (
                          <View
                            {...grip}
                            role="group"
                            aria-label={formatString(webReaderStrings.moveSite, name)}
                            style={styles.grip}
                          >
                            <Feather name="menu" size={20} color={note} />
                          </View>
                        ) : (
                          <IconButton
                            testID={`EDIT_${site.alias}`}
                            icon="edit-2"
                            label={formatString(webReaderStrings.editSite, name)}
                            onPress={() => screenDelegate.goToEdit(site)}
                          />
                        )
                      }
                    />
                  </View>
                );
              }}
            />
          </PageScrollView>
        )}
      </Screen>
    );
  },
});

/**
 * The grip gives the finger 44 by 44 points, though the icon in its middle measures only 20.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
  grip: { width: 44, height: 44, alignItems: "center", justifyContent: "center", cursor: "auto" },
});
