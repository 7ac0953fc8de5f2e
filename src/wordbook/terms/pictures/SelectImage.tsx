import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import { ObservableSelectImage, SelectImageDelegate } from "./SelectImageDelegate";

interface Props {
  screenLayout: Layout;
  observableScreen: ObservableSelectImage;
  screenDelegate: SelectImageDelegate;
  /** Gets the address of the chosen picture. */
  onSelect(address: string): void;
}

/** A search and the pictures that it found; a touch chooses one. */
const SelectImage = observer(function SelectImage(props: Props) {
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

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SELECT_IMAGE_POPUP]: {
      /** "giphy" for moving pictures. */
      type: "giphy" | "internet";
      term: string;
      /** Gets the address of the chosen picture. */
      setAvatar(address: string): void;
    };
  }
}

export const SelectImageContainer = defineLightBox({
  name: ScreenName.SELECT_IMAGE_POPUP,
  model: ({ passedProps }) => new ObservableSelectImage(passedProps.term),
  delegate: ({ eventBus, observableScreen, passedProps, rootStore }) =>
    new SelectImageDelegate(eventBus, observableScreen, rootStore.networkStore, passedProps.type),
  onMount: ({ screenDelegate }) => screenDelegate.search(),
  view: (screen) => {
    const { screenLayout } = screen.observableScreen;
    return (
      <SheetFrame
        {...toLightBoxViewProps(screen)}
        testID="SELECT_IMAGE_SCREENS"
        label={termStrings.searchPictures}
      >
        <SelectImage
          screenLayout={screenLayout}
          observableScreen={screen.observableScreen}
          screenDelegate={screen.screenDelegate}
          onSelect={(address) => {
            screen.navigatorDelegate.dismissLightBox();
            screen.passedProps.setAvatar(address);
          }}
        />
      </SheetFrame>
    );
  },
});
