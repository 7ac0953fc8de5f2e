import { StyleSheet } from "react-native";

/** For views that must be there but not be seen, such as a player that only finds addresses. */
export const hiddenViewStyles = StyleSheet.create({
  container: { width: 10, height: 10, opacity: 0, position: "absolute" },
});
