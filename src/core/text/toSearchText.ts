import { removeSpecialCharacter } from "./removeSpecialCharacters";

/** As people type who search: without accents and capitals, so that "tieng" finds "Tiếng Việt". */
export const toSearchText = (text: string): string =>
  removeSpecialCharacter(text).replace(/đ/gi, "d").trim().toLowerCase();
