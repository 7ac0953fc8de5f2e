/** What is seen of a shelf; all of it has a screen of its own. */
export const SHELF_LIMIT = 14;
