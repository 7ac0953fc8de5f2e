/** Before play lists had types of their own, these were told by their names. */
export const PLAY_LIST_NAMES = ["Favorite Course", "Favorite Video"];
