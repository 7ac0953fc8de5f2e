import Ionicons from "@expo/vector-icons/Ionicons";

/** Fetches the dialog and its close icon: one that has to say "no connection" can't be loaded any more. */
export async function preloadDialog(): Promise<void> {
  // Who is offline already will be told by the screen.
  await Promise.allSettled([import("./dialog/LightBoxDialogScreenContainer"), Ionicons.loadFont()]);
}
