import { defineStrings } from "@/core/strings/defineStrings";

export const pdfStrings = defineStrings({
  en: { read: "Read it now", later: "Later", cantOpen: "This document can't be opened." },
  vi: { read: "Đọc ngay", later: "Để sau", cantOpen: "Không mở được tài liệu này." },
  zh: { read: "现在就读", later: "以后再说", cantOpen: "无法打开这个文档。" },
});
