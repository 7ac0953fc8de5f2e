import type { ActivityState } from "@/core/enums/ActivityState";
import type { LibraryItemType } from "@/core/enums/LibraryItemType";
import type { PictureSource } from "@/core/theme/PictureSource";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

export interface ShelfItem {
  key: string;
  title: string;
  /** An address, or a picture of the app. */
  image: string | PictureSource;
  /** For a picture at an address that does not load. */
  fallbackImage?: PictureSource;
  open(): void;
}

export interface ShelfDelegate {
  /** Observable; null until they are loaded. */
  readonly items: readonly ShelfItem[] | null;
  /** Observable. Missing where the items are always at hand. */
  readonly loading?: { readonly state: ActivityState };
  /** The items are on the device, so a missing connection is never why they can't be loaded. */
  readonly isLocal?: boolean;
  load(): void;
  /** Leads to where the learner finds the first one. */
  findFirst(): void;
}

export interface ShelfScreen extends ScreenTools {
  /** Loads the shelf again as soon as somebody looks at it. With `isNew`, the tab says that there is something new. */
  onChanged(change?: { isNew?: boolean }): void;
}

/** A kind of material that another feature puts into the learner's library: playlists, documents, texts, recordings. */
export interface LibraryShelf {
  type: LibraryItemType;
  getTitle(): string;
  /** Called once for every opened library. */
  create(screen: ShelfScreen): ShelfDelegate;
}

export interface OpenShelf {
  shelf: LibraryShelf;
  delegate: ShelfDelegate;
}
