/** Browsers need no common root, and start faster without the gesture library. */
export { View as GestureRoot } from "react-native";
