/*
 * Pads the list of a tab at the sides and below.
 */
import { StyleSheet } from "react-native";

export const tabStyles = StyleSheet.create({ list: { paddingHorizontal: 16, paddingBottom: 16 } });
