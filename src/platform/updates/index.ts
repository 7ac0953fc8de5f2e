import * as client from "expo-updates";
import type { Updates } from "./types";

export const updates: Updates = {
  async check(channel) {
    if (!client.isEnabled) return false;
    // The client keeps the channel, for the download and for the next start.
    client.setUpdateRequestHeadersOverride(channel ? { "expo-channel-name": channel } : null);
    const { isAvailable, isRollBackToEmbedded } = await client.checkForUpdateAsync();
    // A bad update that was withdrawn is left by the same way: download, then restart.
    return isAvailable || isRollBackToEmbedded;
  },
  async download(onProgress) {
    const subscription = client.addUpdatesStateChangeListener(({ context }) =>
      onProgress(Math.round(context.downloadProgress * 100)),
    );
    try {
      await client.fetchUpdateAsync();
    } finally {
      subscription.remove();
    }
  },
  restart: () => client.reloadAsync(),
  labelLastUpdate: client.isEmbeddedLaunch ? undefined : (client.updateId ?? undefined),
};
