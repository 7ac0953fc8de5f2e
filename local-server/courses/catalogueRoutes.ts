import { anyText, boolean, integer, list, record, text } from "@/core/validator/rules";
import { getListPart, listQuery } from "../http/listQuery";
import { type Routes, route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { arrangeCourses } from "./arrangeCourses";
import { courses, findLesson, getLessons } from "./catalogue";
import type { CourseContent } from "./content/CourseContent";
import { describeCourse, describeUnits, listCourse } from "./describeCourse";
import { getContexts, getQuestions, getShortCut } from "./lessonContent";

const courseQuery = record({ id: integer });

export const catalogueRoutes: Routes = {
  "GET /course/get-course-showcase": route({
    access: "optional",
    query: record({
      ...listQuery,
      feature: boolean.optional(),
      tag: anyText.optional(),
      identify: text.or(list(text)).optional(),
    }),
    handle: ({ query: { feature, tag = "", identify, ...part }, context, account, origin }) => {
      const tags = tag.split(",").filter(Boolean);
      const ids = identify === undefined ? undefined : [identify].flat();
      const { database } = context;
      const found = arrangeCourses(courses, { account, database })
        .filter(({ isFeatured }) => !feature || isFeatured)
        .filter((course) => tags.length === 0 || tags.some((name) => course.tags.includes(name)))
        .filter(({ id }) => !ids || ids.includes(String(id)))
        .map((course, index) => ({ ...listCourse(course, origin), priority: index + 1 }));
      return { list: getListPart(found, part), total: found.length };
    },
  }),

  "GET /course/get-showcase-by-course-id": route({
    access: "anyone",
    query: courseQuery,
    handle: ({ query, origin }) => describeCourse(getCourse(query.id), origin),
  }),

  "GET /course/content/:id/:version": route({
    access: "anyone",
    handle: ({ params, origin }) => {
      const course = getCourse(Number(params.id));
      return { course: describeCourse(course, origin), units: describeUnits(course, origin) };
    },
  }),

  "GET /course/contexts/:id": route({
    access: "anyone",
    handle: ({ params, origin }) => {
      const course = getCourse(Number(params.id));
      return getLessons(course).flatMap((lesson) => getContexts(course, lesson, origin));
    },
  }),

  "GET /course/lesson/:id": route({
    access: "anyone",
    handle: ({ params, origin }) => {
      const { course, lesson } = getLesson(Number(params.id));
      const contexts = getContexts(course, lesson, origin);
      const context = contexts.map(({ id }) => id).join(",");
      const questions = getQuestions(course, lesson, origin);
      return { questions, contexts, context, hideIds: "", isShortcut: false };
    },
  }),

  "GET /course/page/:id": route({
    access: "anyone",
    handle: ({ params }) => {
      const { page } = getLesson(Number(params.id)).lesson;
      if (!page) throw new ServerError("GENERAL__NOT_FOUND", "The lesson has no page");
      return { text: page };
    },
  }),

  "GET /course/take-short-cut": route({
    access: "anyone",
    query: record({ id: integer, group: integer }),
    handle: ({ query, origin }) => {
      const course = getCourse(query.id);
      const group = course.groups[query.group];
      if (!group?.hasShortCut) throw new ServerError("GENERAL__NOT_FOUND", "The group has no short cut");
      const image = `${origin}/media/scenes/${group.scene}.jpg`;
      return {
        group: {
          image,
          image_src: image,
          inactive_image: image,
          title: group.title,
          units: String(group.units.length),
          isShortcut: true,
          questions: getShortCut(course, group, origin),
        },
      };
    },
  }),

  "GET /course/get-course-tags": route({
    access: "anyone",
    handle: () => [...new Set(courses.flatMap(({ tags }) => tags))],
  }),

  "GET /course/get-course-suggest": route({
    access: "anyone",
    query: courseQuery,
    handle: ({ query }) => courses.map(({ id }) => id).filter((id) => id !== query.id),
  }),
};

function getCourse(id: number): CourseContent {
  const course = courses.find((course) => course.id === id);
  if (!course) throw new ServerError("GENERAL__NOT_FOUND", "There is no such course");
  return course;
}

function getLesson(id: number) {
  const found = findLesson(id);
  if (!found) throw new ServerError("GENERAL__NOT_FOUND", "There is no such lesson");
  return found;
}
