// First, so that a failure of anything below is reported.
import "./core/crash-reports/install";
import { registerRootComponent } from "expo";
import { App } from "./App";
import { start } from "./start";
import type * as GalleryModule from "./ui-framework/gallery/getGallery";

// Builds for the stores leave this branch out, and with it all of the gallery.
const Gallery =
  __DEV__ || process.env.EXPO_PUBLIC_GALLERY
    ? (require("./ui-framework/gallery/getGallery") as typeof GalleryModule).getGallery()
    : undefined;

if (!Gallery) start();
registerRootComponent(Gallery ?? App);
