import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { ImageList } from "./ImageList";
import type { ImageSelectorScreenDelegate } from "./ImageSelectorScreenDelegate";
import type { ObservableImageSelectorScreen } from "./ObservableImageSelectorScreen";

type Props = OpenScreen<object, ObservableImageSelectorScreen, ImageSelectorScreenDelegate>;

export function ImageSelectorScreen({ observableScreen, screenDelegate }: Props) {
  return (
    <Screen testID="IMAGE_SELECTOR_SCREEN" observableScreen={observableScreen}>
      <SearchInput observableScreen={observableScreen} screenDelegate={screenDelegate} />
      <ImageList observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </Screen>
  );
}

type PartProps = Pick<Props, "observableScreen" | "screenDelegate">;

/** A view of its own, so that typing does not draw the pictures again. */
const SearchInput = observer(function SearchInput({ observableScreen, screenDelegate }: PartProps) {
  return (
    <SearchField
      testID="IMAGE_SEARCH_INPUT"
      label={strings.Type_to_search_images}
      autoFocus={!observableScreen.images.items}
      value={observableScreen.input}
      onChangeText={screenDelegate.onChangeInput}
      onSubmitEditing={screenDelegate.resetSearch}
      style={styles.input}
    />
  );
});

const styles = StyleSheet.create({ input: { marginHorizontal: 16, marginVertical: 12 } });
