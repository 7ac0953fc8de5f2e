import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { link } from "@/core/media/link";
import { Picture } from "@/core/theme/Picture";
import { useDownloadedPicture } from "@/ui-framework/controls/useDownloadedPicture";

/** Fills its frame with the picture of a video, which a downloaded one has on the device. */
export const StillPicture = observer(function StillPicture({ image }: { image?: string | null }) {
  const address = link(image);
  const uri = useDownloadedPicture(address);
  // Its downloaded file is still being opened.
  if (uri === undefined) return null;
  return (
    <Picture
      source={{ uri }}
      fallback={uri === address ? undefined : { uri: address }}
      fit="cover"
      style={StyleSheet.absoluteFill}
    />
  );
});
