/*
 * Builds the records that the app reads about a course, at three depths. The catalogue entry holds
 * titles, pictures and the addresses for loading more; the single course adds the test questions
 * of each group to that entry; the units carry the lessons with their words. Addresses all start
 * with the origin passed in, so the records fit the address under which the server is reached.
 */
import { getLessonId, getLessons, getUnitId, getUnits } from "./catalogue";
import type { CourseContent } from "./content/CourseContent";
import { getContexts, getShortCut, getVersion } from "./lessonContent";

const picture = (origin: string, scene: string) => `${origin}/media/scenes/${scene}.jpg`;
const toHtml = (points: string[]) => `<ul>${points.map((point) => `<li>${point}</li>`).join("")}</ul>`;

/** A course as the catalogue lists it. */
export function listCourse(course: CourseContent, origin: string) {
  // This one flag, false when the content leaves it out, fills three fields of the record below.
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
    relation_url: `${origin}/course/content/${id}/${getVersion()}`,
    pathContext: `${origin}/course/contexts/${id}`,
    created_at: publishedAt,
    updated_at: publishedAt,
    groups: course.groups.map((group) => ({
      title: group.title,
      image: picture(origin, group.scene),
      unitsOrder: group.units.map((unit) => getUnitId(course, unit)),
      isShortcut: group.hasShortCut ?? false,
    })),
    hasCerfiticate: hasCertificate,
    finishLesson: hasCertificate,
    passEx: hasCertificate,
    isUseCriteria: false,
    levelPass: 1,
    lessonPercent: 80,
  };
}

/** With the questions of its tests, which would make the catalogue ten times as long. */
export function describeCourse(course: CourseContent, origin: string) {
  // The listed groups keep the order of course.groups, so the same index finds the content that a
  // group's test is made from.
  const { groups, ...listed } = listCourse(course, origin);
  return {
    ...listed,
    groups: groups.map((group, index) => ({
      ...group,
      shortcuts: course.groups.slice(index, index + 1).flatMap((own) => getShortCut(course, own, origin)),
    })),
  };
}

/** The units and lessons behind the address that a course's record names. */
export function describeUnits(course: CourseContent, origin: string) {
  return getUnits(course).map((unit, index) => {
    const lessonList = unit.lessons.map((lesson) => {
      const id = getLessonId(course, lesson);
      // Word ids build on the lesson's: lesson 10101 has words 1010101, 1010102 and so on. They
      // are sent both joined by commas and inside the full contexts.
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
    // The index counts from 1 through the whole course, not within a group. The video is that of
    // the first lesson that has one, or an empty text.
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
