import { decode } from "html-entities";

export const decodeHTMLEntities = (text: string): string => decode(text);
