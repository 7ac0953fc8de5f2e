/**
 * Finds the untranslated text to show for a category.
 */
export interface NamedCategory {
  display_name?: string | null;
  displayName?: string | null;
  name?: string | null;
}

/**
 * Empty strings are passed over like null, so the result is never empty.
 */
export const getNameCat = (category?: NamedCategory | null): string =>
  category?.display_name || category?.displayName || category?.name || "Unknown";
