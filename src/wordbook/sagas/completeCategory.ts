import type { SagaServices } from "@/core/saga/SagaServices";
import { defaultCategoryImage } from "@/database/models/defaultCategoryImage";
import type { DatabaseHandle } from "@/platform/database/types";

interface PicturedCategory {
  categoryName: string;
  categoryImage?: string | null;
}

/** Whoever files a term under a word book need not know its picture. No name means no word book. */
export async function completeCategory<T extends PicturedCategory>(
  category: T | null | undefined,
  userDb: DatabaseHandle,
  { categoryModel }: SagaServices["models"],
): Promise<T | undefined> {
  if (!category?.categoryName) return undefined;
  if (category.categoryImage && category.categoryImage !== defaultCategoryImage) return category;
  const { categoryList } = await categoryModel.getCategory(userDb, category.categoryName);
  return { ...category, categoryImage: categoryList[0]?.categoryImage ?? null };
}
