/*
 * Opens the system's share sheet and turns its outcome into an answer: null when it was dismissed,
 * otherwise the activity type as the app, where one is reported.
 */
import { Platform, Share } from "react-native";
import type { Sharing } from "./types";

export const sharing = {
  async share({ message, url, title }) {
    // Android shares nothing but the message.
    const content =
      Platform.OS === "android" || !url
        ? { title, message: [message, url].filter(Boolean).join("\n") }
        : { title, message, url };
    const result = await Share.share(content, { subject: title, dialogTitle: title });
    return result.action === Share.dismissedAction ? null : { app: result.activityType ?? undefined };
  },
} satisfies Sharing;
