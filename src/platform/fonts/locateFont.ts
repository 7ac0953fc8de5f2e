import { Asset } from "expo-asset";
import type { FontSource } from "expo-font";

/** The full address of a font's file. */
export async function locateFont(source: FontSource | undefined): Promise<string> {
  const asset = await Asset.fromModule(source as number).downloadAsync();
  return asset.localUri ?? asset.uri;
}
