import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { HoldableScrollView } from "@/ui-framework/lists/HoldableScrollView";
import { ReorderList } from "@/ui-framework/lists/ReorderList";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { webReaderStrings } from "../../webReaderStrings";
import { FavoriteSiteItem } from "../FavoriteSiteItem";
import type { FavoriteSiteScreenDelegate } from "./FavoriteSiteScreenDelegate";
import type { ObservableFavoriteSiteScreen } from "./ObservableFavoriteSiteScreen";

interface Props {
  observableScreen: ObservableFavoriteSiteScreen;
  screenDelegate: FavoriteSiteScreenDelegate;
}

export const FavoriteSiteScreen = observer(function FavoriteSiteScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { isSort, screenLayout } = observableScreen;
  const { sites } = screenDelegate;
  const { page, note } = usePalette();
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
        <HoldableScrollView
          contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
        >
          <ReorderList
            items={sites}
            getKey={(site) => site.url ?? site.alias}
            gap={0}
            onReorder={screenDelegate.setSortData}
            renderItem={(site, _, grip, isActive) => {
              const name = site.title || (site.url ?? "");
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
        </HoldableScrollView>
      )}
    </Screen>
  );
});

const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
  grip: { width: 44, height: 44, alignItems: "center", justifyContent: "center", cursor: "auto" },
});
