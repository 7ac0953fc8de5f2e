/*
 * Holds the texts around the picture search in English, Vietnamese and Chinese under the same four
 * keys.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * `{0}` in `picture` is a slot for a value, so a translation that drops it loses that value.
 */
export const imageStrings = defineStrings({
  en: {
    processing: "Processing images...",
    findPictures: "Find pictures that help you remember",
    picturesFrom: "Pictures from",
    picture: "Picture {0}",
  },
  vi: {
    processing: "Đang xử lý hình ảnh…",
    findPictures: "Tìm những hình ảnh giúp bạn nhớ từ",
    picturesFrom: "Hình ảnh từ",
    picture: "Ảnh {0}",
  },
  zh: {
    processing: "正在处理图片…",
    findPictures: "找一些能帮你记住单词的图片",
    picturesFrom: "图片来自",
    picture: "图片 {0}",
  },
});
