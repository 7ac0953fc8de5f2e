/*
 * Draws a small round badge in the top right corner of its container, or nothing for an unwatched
 * video. Colour, icon and spoken label all follow from one comparison, so they can't disagree.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { strings } from "@/core/strings/strings";
import { paint } from "@/ui-framework/styles/paint";
import type { getViewStatus } from "../lists/getViewStatus";

/** Marks the picture of a video that the learner has watched, or begun to watch. */
export function ViewStatus({ status }: { status: ReturnType<typeof getViewStatus> }) {
  // 0 stands for not watched; any other value that is not `finish` counts as begun.
  if (status === 0) return null;
  const isFinish = status === baseConstants.viewStatus.finish;
  return (
    <View
      role="img"
      aria-label={isFinish ? strings.WatchedVideos : strings.WatchingVideos}
      style={[styles.badge, { backgroundColor: isFinish ? paint.right : paint.begun }]}
    >
      <Feather name={isFinish ? "check" : "arrow-right"} size={12} color={paint.white} />
    </View>
  );
}

/**
 * The radius is half of 18, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: 5,
    right: 5,
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: "center",
    justifyContent: "center",
  },
});
