// The bundler leaves out the branch that is not for the platform.
if (process.env.EXPO_OS === "web") {
  // Opening the databases takes longest: their worker gets going while the page still loads the rest of the app, for
  // which it asks by itself (metro.config.js).
  require("./src/platform/database");
  // What `import()` needs, and no more of that package yet.
  require("expo/src/async-require/index");
  document.addEventListener("DOMContentLoaded", () => import("./src/run"));
} else require("./src/run");
