import type { Layout } from "@/ui-framework/styles/Layout";

/** Pictures and margins give way on such a screen, so that the answers stay in view. */
export const isLow = ({ height }: Layout): boolean => height < 700;
