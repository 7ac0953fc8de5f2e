// First, so that a failure of anything below is reported.
import "./src/core/crash-reports/install";
// Opening the databases takes longest.
import "./src/platform/database";

import { registerRootComponent } from "expo";
import type * as AppModule from "./src/App";
import { afterHeadStart } from "./src/platform/database";
import type * as StartModule from "./src/start";
import type * as GalleryModule from "./src/ui-framework/gallery/getGallery";

// The app is required here, not imported: working through its modules is what would hold the databases up.
afterHeadStart(() => {
  // Builds for the stores leave this branch out, and with it all of the gallery.
  const Gallery =
    __DEV__ || process.env.EXPO_PUBLIC_GALLERY
      ? (require("./src/ui-framework/gallery/getGallery") as typeof GalleryModule).getGallery()
      : undefined;

  const { App } = require("./src/App") as typeof AppModule;
  if (!Gallery) (require("./src/start") as typeof StartModule).start();
  registerRootComponent(Gallery ?? App);
});
