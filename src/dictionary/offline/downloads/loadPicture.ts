import { Image } from "expo-image";

/** Keeps a picture on the device, where every screen that shows it finds it. */
export async function loadPicture(address: string): Promise<void> {
  if (!(await Image.prefetch(address, "disk"))) throw new Error("A picture could not be loaded.");
}
