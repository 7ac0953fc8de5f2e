import { ServiceRegistry } from "@/core/store/ServiceRegistry";

/** Empty for a category that is not known, or not yet. */
export const getCategoryNameByID = (id: string): string =>
  ServiceRegistry.services.rootStore.categoryStore.categoryList.find((category) => category.id === id)
    ?.display_name ?? "";
