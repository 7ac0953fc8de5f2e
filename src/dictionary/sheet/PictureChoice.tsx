/*
 * Offers pictures for a word in a row that scrolls sideways, where one at most is marked as
 * chosen. The choice lives in the observable passed in, not here: a touch calls setSelectImg, and
 * the mark moves when the observable's term changes.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { dictionaryStrings } from "../dictionaryStrings";
import type { ObservablePictureChoice } from "../translate/ObservableTranslateScreen";
import { TextAndMore } from "../views/TextAndMore";

interface Props {
  choice: ObservablePictureChoice;
  /** The picture of the dictionary, which comes first. */
  entryImage?: string;
  setSelectImg(address: string): void;
}

/** Pictures of the word. The chosen one is saved with it. */
export const PictureChoice = observer(function PictureChoice(props: Props) {
  const { choice, entryImage, setSelectImg } = props;
  const { photosFromStore, term } = choice;
  // The Set keeps the first of equal addresses, and the keys of the list rely on that. With
  // entryImage "a" and the stored photos "b" and "a" the row shows "a", then "b".
  const pictures = [...new Set(entryImage ? [entryImage, ...photosFromStore] : photosFromStore)];
  // Without pictures the heading goes too, so it never stands over an empty row.
  if (pictures.length === 0) return null;
  return (
    <View>
      <TextAndMore text={dictionaryStrings.picture} />
      <FlatList
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        data={pictures}
        extraData={term}
        keyExtractor={(address) => address}
        style={styles.list}
        contentContainerStyle={styles.content}
        renderItem={({ item, index }) => {
          // The term is compared with the picture's address. Touching the chosen picture once more
          // sends an empty address in place of its own.
          const isChosen = item === term;
          return (
            <Touchable
              role="radio"
              aria-checked={isChosen}
              aria-label={`${dictionaryStrings.picture} ${index + 1}`}
              style={styles.picture}
              onPress={() => setSelectImg(isChosen ? "" : item)}
            >
              <FallbackImage uri={item} style={styles.image} />
              <View style={[styles.mark, isChosen ? styles.chosen : undefined]}>
                <Feather name="check" size={12} color={paint.white} />
              </View>
            </Touchable>
          );
        }}
      />
    </View>
  );
});

/**
 * The list's margin of -16 cancels a parent's padding of 16, so pictures scroll to the edge, while
 * the content's own padding lines the first one up with the text above.
 */
const styles = StyleSheet.create({
  list: { marginHorizontal: -16 },
  content: { gap: 8, paddingHorizontal: 16, paddingVertical: 4 },
  picture: { width: 110, height: 110, borderRadius: corners.cover, overflow: "hidden" },
  image: { width: 110, height: 110 },
  mark: {
    position: "absolute",
    top: 6,
    right: 6,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: paint.white,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: fade(paint.shade, 0.62),
  },
  chosen: { backgroundColor: paint.right },
});
