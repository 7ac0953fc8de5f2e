import { observer } from "mobx-react-lite";
import { FlatList, RefreshControl, StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ImageSelectorScreenDelegate } from "./ImageSelectorScreenDelegate";
import { ImageSelectorScreenIds as Ids } from "./ImageSelectorScreenIds";
import { imageStrings } from "./imageStrings";
import type { ObservableImageSelectorScreen } from "./ObservableImageSelectorScreen";
import { SelectableImage } from "./SelectableImage";

interface Props {
  theme: Theme;
  observableScreen: ObservableImageSelectorScreen;
  screenDelegate: ImageSelectorScreenDelegate;
}

const WIDTH = 150;

/** The pictures that were found, and who provides them. */
export const ImageList = observer(function ImageList({ theme, observableScreen, screenDelegate }: Props) {
  const { images, searchState, selectedIds, isRefreshing, screenLayout } = observableScreen;
  if (!images)
    return searchState === ActivityState.INACTIVE ? (
      <StateView theme={theme} kind="empty" text={imageStrings.findPictures} />
    ) : (
      <StateView
        theme={theme}
        kind={searchState === ActivityState.ERROR ? "error" : "loading"}
        onAction={screenDelegate.resetSearch}
      />
    );
  const columns = Math.max(2, Math.floor(screenLayout.width / WIDTH));
  return (
    <FlatList
      // The number of columns cannot change in a list that is there.
      key={columns}
      testID={Ids.IMAGE_LIST}
      data={images}
      extraData={selectedIds}
      numColumns={columns}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={styles.list}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          tintColor={config.styles.primaryColor}
          onRefresh={screenDelegate.pullRefresh}
        />
      }
      renderItem={({ item, index }) => (
        <SelectableImage
          theme={theme}
          image={item}
          number={index + 1}
          width={(screenLayout.width - 24) / columns}
          isSelected={selectedIds.has(item.id)}
          toggleSelect={screenDelegate.toggleSelect}
        />
      )}
      ListHeaderComponent={<Credit theme={theme} onPress={screenDelegate.showPixabayWebsite} />}
      ListEmptyComponent={<StateView theme={theme} kind="empty" />}
      ListFooterComponent={searchState === ActivityState.ACTIVE ? <LoadingLines /> : undefined}
      onEndReached={screenDelegate.search}
    />
  );
});

function Credit({ theme, onPress }: { theme: Theme; onPress(): void }) {
  const { note, accentText } = getPalette(theme);
  return (
    <View style={styles.credit}>
      <DefaultText kind="note" style={{ color: note }}>
        {imageStrings.picturesFrom}
      </DefaultText>
      <Touchable testID={Ids.PROVIDER_BTN} role="link" style={styles.link} onPress={onPress}>
        <DefaultText kind="note" style={{ color: accentText }}>
          Pixabay
        </DefaultText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 12, paddingBottom: 24 },
  credit: { flexDirection: "row", gap: 4, paddingHorizontal: 4, paddingBottom: 8 },
  link: { height: 18, borderRadius: 4 },
});
