/*
 * Takes the place of the web view with a component that draws nothing.
 */
import type { ShowsForeignPages, WebPageProps, WebPageView } from "./types";

export const WebPage = ((_: WebPageProps) => null) satisfies WebPageView;

export const showsForeignPages: ShowsForeignPages = true;
