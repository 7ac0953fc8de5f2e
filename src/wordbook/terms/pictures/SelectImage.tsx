import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { Picture } from "@/core/theme/Picture";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import type { ObservableSelectImage } from "./ObservableSelectImage";
import type { SelectImageDelegate } from "./SelectImageDelegate";

interface Props {
  screenLayout: Layout;
  observableScreen: ObservableSelectImage;
  screenDelegate: SelectImageDelegate;
  /** Gets the address of the chosen picture. */
  onSelect(address: string): void;
}

/** A search and the pictures that it found; a touch chooses one. */
export const SelectImage = observer(function SelectImage(props: Props) {
  const { screenLayout, observableScreen, screenDelegate, onSelect } = props;
  const { quiet } = usePalette();
  const { photosFromStore, term } = observableScreen;
  const [text, setText] = useState(term);
  return (
    <View style={{ height: screenLayout.height * 0.7, gap: 12 }}>
      <SearchField
        label={termStrings.searchPictures}
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => {
          if (!text.trim()) return;
          observableScreen.term = text.trim();
          screenDelegate.search();
        }}
      />
      <PagedListView
        list={photosFromStore}
        numColumns={3}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
        renderItem={({ item, index }) => (
          <Touchable
            testID={`SELECT_IMAGE_${index}`}
            aria-label={formatString(termStrings.choosePicture, index + 1)}
            shrinks
            style={[styles.cell, { backgroundColor: quiet }]}
            onPress={() => onSelect(item)}
          >
            <Picture source={{ uri: item }} fit="cover" style={styles.image} />
          </Touchable>
        )}
        empty={<StateView kind="empty" text={termStrings.noPictures} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 8 },
  row: { gap: 8 },
  cell: { flexGrow: 1, flexBasis: 0, maxWidth: "32.5%", aspectRatio: 1, borderRadius: 8, overflow: "hidden" },
  image: { width: "100%", height: "100%" },
});
