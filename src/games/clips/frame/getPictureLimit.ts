import type { ViewStyle } from "react-native";
import type { Layout } from "@/ui-framework/styles/Layout";

const LOW_SCREEN = 700;

/** On a low screen the picture of a clip gives way to what the learner does below it. */
export const getPictureLimit = ({ width, height }: Layout): ViewStyle | undefined =>
  width <= height && height < LOW_SCREEN ? { maxWidth: height * 0.36, alignSelf: "center" } : undefined;
