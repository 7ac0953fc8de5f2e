// First: opening the databases takes longest.
import "./src/platform/database";

import { registerRootComponent } from "expo";
import { App } from "./src/App";
import { start } from "./src/start";
import type * as GalleryModule from "./src/ui-framework/gallery/getGallery";

// Builds for the stores leave this branch out, and with it all of the gallery.
const Gallery =
  __DEV__ || process.env.EXPO_PUBLIC_GALLERY
    ? (require("./src/ui-framework/gallery/getGallery") as typeof GalleryModule).getGallery()
    : undefined;

if (!Gallery) start();
registerRootComponent(Gallery ?? App);
