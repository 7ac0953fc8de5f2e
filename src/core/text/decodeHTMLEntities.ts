import { decodeHTML } from "entities/decode";

export const decodeHTMLEntities = (text: string): string => decodeHTML(text);
