import type { Feedback } from "@/core/enums/Feedback";
import { convertPointToStatus } from "@/exercises/points/convertPointToStatus";

/** The grade of a course lesson, from its final point: 0 to 100. */
export const convertPointCourseToStatus = (point: number): Feedback => convertPointToStatus(point, 100);
