// Holds the packages to the versions that Expo was tested with. Others often build, and then fail on a phone.
import { readFileSync } from "node:fs";
import process from "node:process";

/** The ranges that stand in for Expo's. */
const EXCEPTIONS = {
  // The registry lacks the patch that Expo names.
  "expo-updates": "~58.0.23",
  "jest-expo": "~58.0.16",
  // Its later patches ask for a later React than the renderer inside React Native is.
  "react-server-dom-webpack": "19.3.0",
};

const read = (file) => JSON.parse(readFileSync(new URL(`../${file}`, import.meta.url), "utf8"));
const { dependencies, devDependencies } = read("package.json");
const ours = { ...dependencies, ...devDependencies };
const wanted = { ...read("node_modules/expo/bundledNativeModules.json"), ...EXCEPTIONS };

// That the lock file keeps within these ranges is checked by `npm ci`.
for (const [name, range] of Object.entries(ours)) {
  if (!wanted[name] || wanted[name] === range) continue;
  console.error(`package.json asks for ${name} ${range}, and should ask for ${wanted[name]}.`);
  process.exitCode = 1;
}
