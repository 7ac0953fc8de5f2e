import { Image, type ImageContentFit, type ImageProps } from "expo-image";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { link } from "@/core/media/link";
import { fetchPathImg } from "@/core/text/fetchPathImg";
import { useArrival } from "@/core/theme/arrivals";
import { reportTracking } from "../messages/reportTracking";
import { useDownloadedPicture } from "./useDownloadedPicture";

interface Props extends Pick<ImageProps, "style" | "testID" | "accessibilityLabel" | "onLoad"> {
  /** A stored path or an address. */
  uri: string;
  resizeMode?: ImageContentFit;
  /** No place has the picture. */
  onFailed?(): void;
}

/** A picture of a lesson or a word: from the downloads, else from its address, else from wherever it may be. */
export function FallbackImage(props: Props) {
  // Another picture starts anew.
  return <Attempts key={props.uri} {...props} />;
}

const Attempts = observer(function Attempts({ uri, resizeMode = "cover", onFailed, ...rest }: Props) {
  const address = link(uri);
  const arrive = useArrival();
  const first = useDownloadedPicture(address);
  const [other, setOther] = useState<string>();
  const onError = () => {
    // The downloaded file is damaged.
    if (other === undefined && first !== address) return setOther(address);
    if (other !== undefined && other !== address)
      reportTracking({ message: "image not play", uri1: uri, uri: other });
    void fetchPathImg(uri, (found) => (found && found !== other ? setOther(found) : onFailed?.()));
  };
  return (
    <Image
      {...rest}
      accessibilityLabel={rest.accessibilityLabel ?? ""}
      source={other ?? first}
      contentFit={resizeMode}
      onLoad={(event) => {
        arrive();
        rest.onLoad?.(event);
      }}
      onError={onError}
    />
  );
});
