import { Linking } from "react-native";
import type { Links } from "./types";

export const links = {
  // Asking first is of no use: both systems deny schemes that the app did not announce, yet open them.
  async open(address) {
    await Linking.openURL(address);
  },
  takeLaunchAddress: async () => (await Linking.getInitialURL()) ?? undefined,
  subscribe(listener) {
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => subscription.remove();
  },
} satisfies Links;
