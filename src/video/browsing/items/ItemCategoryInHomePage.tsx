import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { corners } from "@/core/theme/measures";
import type { PictureSource } from "@/core/theme/PictureSource";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { TitledPicture } from "./TitledPicture";

interface Props {
  testID?: string;
  title: string;
  image: PictureSource;
  width?: number;
  /** Left out where nothing is being chosen. */
  isChecked?: boolean;
  onPress(): void;
}

/** A topic, by its picture. */
export function ItemCategoryInHomePage({ testID, title, image, width = 132, isChecked, onPress }: Props) {
  return (
    <Touchable
      testID={testID}
      role={isChecked === undefined ? "button" : "checkbox"}
      aria-checked={isChecked}
      shrinks
      style={[styles.tile, { width }]}
      onPress={onPress}
    >
      <TitledPicture title={title} image={image} />
      {isChecked === undefined ? null : (
        <Feather
          name={isChecked ? "check-square" : "square"}
          size={18}
          color={isChecked ? paint.marker : paint.white}
          style={styles.check}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: corners.cover },
  check: { position: "absolute", top: 6, right: 6 },
});
