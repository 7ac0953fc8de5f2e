import { get } from "@/core/config/remoteSettings";
import { postWebForm } from "@/core/request/postWebForm";

/** What a learner thinks of a lesson, as the course's authors read it. */
export interface LessonRating {
  /** The number of stars. */
  numberRate: number;
  courseId: string | number;
  /** Empty for a lesson without a unit, as is its name. */
  unitId: string | number;
  lessonId: string | number;
  userId: string;
  email: string;
  courseName: string;
  unitName: string;
  lessonName: string;
}

/** Hands ratings to the web form that the course's authors read. */
export class GoogleSheetAdapter {
  /** Fails when the form has not taken the rating. */
  async ratingLesson(rating: LessonRating): Promise<boolean> {
    const { numberRate } = rating;
    await postWebForm(get("linkGoogleFormRatingLesson"), [
      ["entry.2120717265", rating.courseId],
      ["entry.1238243202", rating.unitId],
      ["entry.1589640942", rating.email],
      ["entry.546149762", rating.lessonId],
      ["entry.1354534909", rating.userId],
      ["entry.579229568", rating.courseName],
      ["entry.1912109524", rating.lessonName],
      ["entry.2115726494", rating.unitName],
      ["entry.1151619270", `${numberRate} ${numberRate === 1 ? "star" : "stars"}`],
    ]);
    return true;
  }
}
