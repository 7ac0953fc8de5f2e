import { favoriteObj } from "@/core/tables/favorite";
import { getCatNameByID } from "./getCatNameByID";

/** As the server names a category. Offline, the app's own table does. */
export const getTopicName = (id?: string | null): string =>
  (id && (getCatNameByID(id) || favoriteObj()[id]?.name)) || "";
