import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { favoriteObj } from "@/core/tables/favorite";
import { translateTopic } from "@/core/tables/translateTopic";

/** Empty for a category that is not known, or not yet. */
export const getCategoryNameByID = (id: string): string =>
  ServiceRegistry.services.rootStore.categoryStore.categoryList.find((category) => category.id === id)
    ?.display_name ?? "";

/** In the language of the app. The server names a category; offline, the app's own table does. */
export const getTopicName = (id?: string | null): string =>
  translateTopic((id && (getCategoryNameByID(id) || favoriteObj()[id]?.name)) || "");
