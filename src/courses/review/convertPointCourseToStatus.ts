import type { Grade } from "@/core/enums/Grade";
import { convertPointToStatus } from "@/exercises/points/convertPointToStatus";

/** The grade of a course lesson, from its final point: 0 to 100. */
export const convertPointCourseToStatus = (point: number): Grade => convertPointToStatus(point, 100);
