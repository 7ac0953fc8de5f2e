/*
 * Draws a link for each distinct source among the examples. Addresses and start times come as two
 * parallel lists, paired by place; a pair with a start time opens a video at that moment, one
 * without goes to the web page. A video link asks for its title after it is drawn and shows a
 * general text until one is found.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { isWebAddress } from "@/core/text/isWebAddress";
import type { FieldValues } from "@/database/extra-fields/fieldValues";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import type { EditTermScreenDelegate } from "./EditTermScreenDelegate";

interface Props {
  values: FieldValues<"sourceUrl" | "startTime">;
  screenDelegate: Pick<EditTermScreenDelegate, "goToWeb" | "sourceVideos">;
}

/** Where the examples are from: pages of the web, or moments in videos. */
export function SourceLinks({ values, screenDelegate }: Props) {
  // An address without a start time at its place gets an empty one, which makes it a page rather
  // than a video.
  const sources = values.sourceUrl.map((address, place) => ({
    address,
    startTime: values.startTime[place] ?? "",
  }));
  // Two examples with the same address and start time share one link, at the place of the first;
  // the same address at "12" and at "40" gives two. The key serves React as well, so it has to be
  // unique.
  const links = new Map(sources.map((source) => [`${source.address} ${source.startTime}`, source]));
  // The choice below tests the text, not the number: "0" isn't empty and still opens a video, from
  // its beginning. A start time that is no number also becomes 0.
  return [...links]
    .filter(([, { address }]) => isWebAddress(address))
    .map(([key, { address, startTime }]) =>
      startTime ? (
        <VideoLink
          key={key}
          address={address}
          startTime={Number(startTime) || 0}
          sourceVideos={screenDelegate.sourceVideos}
        />
      ) : (
        <SourceLink
          key={key}
          icon="external-link"
          text={address}
          onPress={() => screenDelegate.goToWeb(address)}
        />
      ),
    );
}

interface VideoLinkProps extends Pick<EditTermScreenDelegate, "sourceVideos"> {
  address: string;
  startTime: number;
}

/**
 * `observer` draws the link again once `find` has stored the title that `getTitle` reads.
 */
const VideoLink = observer(function VideoLink({ address, startTime, sourceVideos }: VideoLinkProps) {
  // Without its title, the link leads there all the same.
  useEffect(() => void sourceVideos.find(address).catch(() => {}), [address, sourceVideos]);
  // An empty title counts as none here, hence `||`: a downloaded video without a title is stored
  // with "". `open` reports its own failures, so its promise can be dropped.
  return (
    <SourceLink
      icon="play-circle"
      text={sourceVideos.getTitle(address) || termStrings.sourceVideo}
      onPress={() => void sourceVideos.open(address, startTime)}
    />
  );
});

interface SourceLinkProps {
  icon: "external-link" | "play-circle";
  text: string;
  onPress(): void;
}

function SourceLink({ icon, text, onPress }: SourceLinkProps) {
  const { accentText } = usePalette();
  return (
    <Touchable testID="SOURCE_LINK" role="link" style={styles.source} onPress={onPress}>
      <Feather name={icon} size={18} color={accentText} />
      <DefaultText kind="label" numberOfLines={1} style={{ flex: 1, color: accentText }}>
        {text}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  source: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8 },
});
