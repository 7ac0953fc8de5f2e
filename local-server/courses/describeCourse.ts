import {
  getContexts,
  getLessonId,
  getLessons,
  getShortCut,
  getUnitId,
  getUnits,
  getVersion,
} from "./catalogue";
import type { CourseContent } from "./content/CourseContent";

const picture = (origin: string, scene: string) => `${origin}/media/scenes/${scene}.jpg`;
const toHtml = (points: string[]) => `<ul>${points.map((point) => `<li>${point}</li>`).join("")}</ul>`;

/** A course as the catalogue shows it. */
export function describeCourse(course: CourseContent, origin: string) {
  const { id, title, description, scene, level, englishLevel, publishedAt, hasCertificate = false } = course;
  return {
    id,
    identify: String(id),
    title,
    description,
    image: picture(origin, scene),
    background: picture(origin, scene),
    level,
    englishLevel,
    numLesson: getLessons(course).length,
    outcome: toHtml(course.outcome),
    outcome_vi: toHtml(course.outcomeVi),
    relation_url: `${origin}/course/content/${id}/${getVersion(course)}`,
    pathContext: `${origin}/course/contexts/${id}`,
    created_at: publishedAt,
    updated_at: publishedAt,
    groups: course.groups.map((group) => ({
      title: group.title,
      image: picture(origin, group.scene),
      unitsOrder: group.units.map((unit) => getUnitId(course, unit)),
      isShortcut: group.hasShortCut ?? false,
      shortcuts: getShortCut(course, group, origin),
    })),
    hasCerfiticate: hasCertificate,
    finishLesson: hasCertificate,
    passEx: hasCertificate,
    isUseCriteria: false,
    levelPass: 1,
    lessonPercent: 80,
  };
}

/** The units and lessons behind the address that a course's record names. */
export function describeUnits(course: CourseContent, origin: string) {
  return getUnits(course).map((unit, index) => {
    const lessonList = unit.lessons.map((lesson) => {
      const id = getLessonId(course, lesson);
      const contexts = getContexts(course, lesson, origin);
      return {
        id,
        name: lesson.name,
        path: `${origin}/course/lesson/${id}`,
        context: contexts.map((context) => context.id).join(","),
        contexts,
        hideIds: "",
      };
    });
    return {
      id: getUnitId(course, unit),
      title: unit.title,
      image: picture(origin, unit.scene),
      index: index + 1,
      independent: false,
      practiceVideo: unit.lessons.find(({ videoId }) => videoId)?.videoId ?? "",
      lessonOrder: lessonList.map(({ id }) => id),
      lessonList,
    };
  });
}
