/*
 * Holds the texts of the course screens in English, Vietnamese and Chinese. The three tables have
 * the same keys, and a new text belongs in each of them.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * Placeholders go by position: in `lessonsDone`, {0} is what is done and {1} the total, so 2 and 5
 * read "2 of 5 lessons".
 */
export const courseStrings = defineStrings({
  en: {
    ratingSuccess: "Rating Success",
    searchCourses: "Search courses",
    all: "All",
    noCourses: "No course fits. Try another word or topic.",
    showAll: "Show all courses",
    noDownloads: "You're offline. Lessons you download will wait for you here.",
    preview: "Unpublished courses",
    lessons: "{0} lessons",
    lessonsDone: "{0} of {1} lessons",
  },
  vi: {
    ratingSuccess: "Đã gửi đánh giá",
    searchCourses: "Tìm khóa học",
    all: "Tất cả",
    noCourses: "Chưa có khóa học phù hợp. Bạn thử từ hoặc chủ đề khác nhé.",
    showAll: "Xem tất cả khóa học",
    noDownloads: "Bạn đang ngoại tuyến. Bài học đã tải về sẽ nằm ở đây.",
    preview: "Khóa học chưa xuất bản",
    lessons: "{0} bài học",
    lessonsDone: "{0}/{1} bài học",
  },
  zh: {
    ratingSuccess: "评分已提交",
    searchCourses: "搜索课程",
    all: "全部",
    noCourses: "没有合适的课程，换个词或话题试试。",
    showAll: "查看全部课程",
    noDownloads: "你现在离线。下载的课会出现在这里。",
    preview: "未发布的课程",
    lessons: "{0} 课",
    lessonsDone: "{0}/{1} 课",
  },
});
