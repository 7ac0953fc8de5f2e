/*
 * Draws nothing and calls no events, so `onLoad` never comes.
 */
import type { DocumentViewProps, DocumentViewType } from "./types";

export const DocumentView = ((_: DocumentViewProps) => null) satisfies DocumentViewType;
