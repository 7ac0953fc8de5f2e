import type { ComponentType } from "react";
import { Platform } from "@/core/config/Platform";
import { Theme } from "@/core/enums/Theme";
import { GalleryApp } from "./GalleryApp";

/** The gallery, where it is asked for: `?gallery` or `?gallery=dark` in a browser, `EXPO_PUBLIC_GALLERY=1` on phones. */
export function getGallery(): ComponentType | undefined {
  const wanted =
    Platform.OS === "web"
      ? new URLSearchParams(globalThis.location?.search).get("gallery")
      : (process.env.EXPO_PUBLIC_GALLERY ?? null);
  if (wanted === null) return undefined;
  return () => <GalleryApp theme={wanted === "dark" ? Theme.DARK : Theme.LIGHT} />;
}
