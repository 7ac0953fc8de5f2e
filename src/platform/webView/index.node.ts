/*
 * Takes the place of the web view with a component that draws nothing.
 */
import type { ShowsForeignPages, WebPageView } from "./types";

export const WebPage = (() => null) satisfies WebPageView;

export const showsForeignPages: ShowsForeignPages = true;
