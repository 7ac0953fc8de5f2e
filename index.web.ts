// Opening the databases takes longest: their worker gets going while the page still loads the rest of the app, for
// which it asks by itself (metro.config.js).
import "./src/platform/database";
// What `import()` needs, and no more of that package yet.
import "expo/src/async-require/index";

document.addEventListener("DOMContentLoaded", () => import("./src/run"));
