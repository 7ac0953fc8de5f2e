/**
 * Sections of the library, each with its name as value.
 */
export enum MyLibraryStatus {
  PLAYLIST = "PLAYLIST",
  CLIPBOARD = "CLIPBOARD",
  BOOKMARK = "BOOKMARK",
  WEB = "WEB",
  PDF = "PDF",
}
