import { observer } from "mobx-react-lite";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { link } from "@/core/media/link";
import { getImage } from "@/core/theme/getImage";
import { scenes } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { defaultCategoryImage } from "@/database/models/defaultCategoryImage";
import { useDownloadedPicture } from "@/ui-framework/controls/useDownloadedPicture";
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
export const BookCover = observer(function BookCover({ image, name, width, height, style }: Props) {
  const [failed, setFailed] = useState<string>();
  const own = image && image !== defaultCategoryImage && image !== failed ? image : "";
  const drawing = own ? getImage(coverObj.get(own)?.image ?? own) : getBuiltIn(name);
  const uri = useDownloadedPicture(link(own));
  const source = drawing || (uri && { uri });
  // Its downloaded file is still being opened.
  if (!source) return <View style={[{ width, height }, style]} />;
  return (
    <Picture
      source={source}
      width={width}
      height={height}
      fit="cover"
      style={[styles.cover, style]}
      onError={drawing ? undefined : () => setFailed(own)}
    />
  );
});

const styles = StyleSheet.create({ cover: { borderRadius: 8 } });
