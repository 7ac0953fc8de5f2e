import { Image } from "expo-image";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { termStrings } from "../termStrings";
import type { ObservableSelectImage } from "./ObservableSelectImage";
import type { SelectImageDelegate } from "./SelectImageDelegate";
import { SelectImageScreenIds } from "./SelectImageScreenIds";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  observableScreen: ObservableSelectImage;
  screenDelegate: SelectImageDelegate;
  /** Gets the address of the chosen picture. */
  onSelect(address: string): void;
}

/** A search and the pictures that it found; a touch chooses one. */
export const SelectImage = observer(function SelectImage(props: Props) {
  const { theme, screenLayout, observableScreen, screenDelegate, onSelect } = props;
  const { photosFromStore, searchState, term } = observableScreen;
  const [text, setText] = useState(term);
  const kind =
    searchState === ActivityState.ACTIVE
      ? "loading"
      : searchState === ActivityState.ERROR
        ? "error"
        : "empty";
  return (
    <View style={{ height: screenLayout.height * 0.7, gap: 12 }}>
      <TextField
        theme={theme}
        label={termStrings.searchPictures}
        hidesLabel
        icon="search"
        value={text}
        returnKeyType="search"
        onChangeText={setText}
        onSubmitEditing={() => {
          if (!text.trim()) return;
          observableScreen.term = text.trim();
          screenDelegate.search();
        }}
      />
      <FlatList
        data={photosFromStore}
        numColumns={3}
        keyExtractor={(address) => address}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
        onEndReached={screenDelegate.loadMore}
        renderItem={({ item, index }) => (
          <Touchable
            testID={SelectImageScreenIds.IMAGE_BY_INDEX(index)}
            aria-label={formatString(termStrings.choosePicture, index + 1)}
            shrinks
            style={[styles.cell, { backgroundColor: getPalette(theme).quiet }]}
            onPress={() => onSelect(item)}
          >
            <Image source={item} contentFit="cover" recyclingKey={item} style={styles.image} />
          </Touchable>
        )}
        ListEmptyComponent={
          <StateView
            theme={theme}
            kind={kind}
            text={kind === "empty" ? termStrings.noPictures : undefined}
            onAction={kind === "empty" ? undefined : screenDelegate.search}
          />
        }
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
