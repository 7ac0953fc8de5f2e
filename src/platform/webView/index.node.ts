import type { WebPageView } from "./types";

export const WebPage = (() => null) satisfies WebPageView;
