import { Image, type ImageContentFit } from "expo-image";
import { useRef, useState } from "react";
import type { ImageStyle, StyleProp } from "react-native";
import { link } from "@/core/media/link";
import { getPathImg } from "@/core/text/getPathImg";
import type { Drawing } from "@/core/theme/PictureSource";
import { reportFailure } from "@/core/utils/reportFailure";

interface Props {
  /** A stored path or an address. */
  uri: string;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageContentFit;
  /** Shown for a picture that does not load. Without it other places that may have the picture are tried. */
  imageDefault?: Drawing;
}

/** A picture that looks for itself elsewhere when it is not where it should be. */
export function FallbackImage({ uri, style, resizeMode = "cover", imageDefault }: Props) {
  const [shown, setShown] = useState({ uri, address: link(uri), hasFailed: false });
  const applied = useRef("");
  // Another picture starts anew.
  const current = shown.uri === uri ? shown : { uri, address: link(uri), hasFailed: false };
  const onError = () => {
    if (imageDefault !== undefined) {
      setShown({ ...current, hasFailed: true });
      return;
    }
    if (applied.current === current.address)
      reportFailure(new Error(`The picture ${uri} is not at ${current.address} either.`), "FallbackImage");
    void getPathImg(uri, (address) => {
      if (!address || address === current.address) return;
      applied.current = address;
      setShown({ uri, address, hasFailed: false });
    });
  };
  return (
    <Image
      source={current.hasFailed ? imageDefault : current.address}
      contentFit={resizeMode}
      style={style}
      onError={onError}
    />
  );
}
