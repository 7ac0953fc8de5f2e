import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type {
  ImageSelectorScreenDelegate,
  ObservableImageSelectorScreen,
} from "./ImageSelectorScreenDelegate";
import { imageStrings } from "./imageStrings";
import { SelectableImage } from "./SelectableImage";

interface Props {
  observableScreen: ObservableImageSelectorScreen;
  screenDelegate: ImageSelectorScreenDelegate;
}

const WIDTH = 150;

/** The pictures that were found, and who provides them. */
export const ImageList = observer(function ImageList({ observableScreen, screenDelegate }: Props) {
  const { images, selectedIds, screenLayout } = observableScreen;
  if (!images.items && images.fetchState === ActivityState.INACTIVE)
    return <StateView kind="empty" text={imageStrings.findPictures} />;
  const columns = Math.max(2, Math.floor(screenLayout.width / WIDTH));
  return (
    <PagedListView
      testID="IMAGE_LIST"
      list={images}
      extraData={selectedIds}
      numColumns={columns}
      contentContainerStyle={styles.list}
      onRefresh={images.reload}
      renderItem={({ item, index }) => (
        <SelectableImage
          image={item}
          number={index + 1}
          width={(screenLayout.width - 24) / columns}
          isSelected={selectedIds.has(item.id)}
          toggleSelect={screenDelegate.toggleSelect}
        />
      )}
      header={<Credit onPress={screenDelegate.showPixabayWebsite} />}
      empty={<StateView kind="empty" />}
    />
  );
});

function Credit({ onPress }: { onPress(): void }) {
  const { note, accentText } = usePalette();
  return (
    <View style={styles.credit}>
      <DefaultText kind="note" style={{ color: note }}>
        {imageStrings.picturesFrom}
      </DefaultText>
      <Touchable testID="IMAGE_PROVIDER_BTN" role="link" style={styles.link} onPress={onPress}>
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
