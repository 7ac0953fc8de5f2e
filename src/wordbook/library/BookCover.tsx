import { Image } from "expo-image";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { link } from "@/core/media/link";
import { getImage } from "@/core/theme/getImage";
import { scenes } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { defaultCategoryImage } from "@/database/models/defaultCategoryImage";
import { coverImages, coverObj } from "../coverImages";

interface Props {
  /** A built-in cover, a stored picture or its address. */
  image: string | null;
  /** Of the book. One without a picture gets a cover that stays the same. */
  name: string;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

function getBuiltIn(name: string): PictureSource {
  const position = [...name].reduce((sum, letter) => (sum * 37 + (letter.codePointAt(0) ?? 0)) % 9973, 7);
  return getImage(coverImages[position % coverImages.length]?.image ?? "") || scenes.notebook;
}

/** The picture of a word book or clip book. */
export function BookCover({ image, name, width, height, style }: Props) {
  const [failed, setFailed] = useState<string>();
  const own = image && image !== defaultCategoryImage && image !== failed ? image : "";
  const drawing = own ? getImage(coverObj.get(own)?.image ?? own) : getBuiltIn(name);
  const size = { width, height };
  if (drawing) return <Picture source={drawing} {...size} fit="cover" style={[styles.cover, style]} />;
  return (
    <View aria-hidden style={[styles.cover, size, style]}>
      <Image
        source={link(own)}
        contentFit="cover"
        recyclingKey={own}
        style={styles.photo}
        onError={() => setFailed(own)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { borderRadius: 8, overflow: "hidden" },
  photo: { width: "100%", height: "100%" },
});
