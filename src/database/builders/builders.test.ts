/*
 * Tests the builders from outside, by what they return and by whether the resolvers accept it. The
 * cases cover completed parts, ids, the difference between undefined and null, the derived ids of
 * sets, the settings made from an account, and what a video leaves out.
 */
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { LessonResultResolver, SetResolver, UserResolver, VocabularyResolver } from "@/validation/entities";
import { LessonResultBuilder } from "./LessonResultBuilder";
import { SetBuilder } from "./SetBuilder";
import { UserBuilder } from "./UserBuilder";
import { VideoBuilder } from "./VideoBuilder";
import { VocabularyBuilder } from "./VocabularyBuilder";

const vocabularies = new VocabularyBuilder();
const sets = new SetBuilder();
const users = new UserBuilder();

test("a record built from what a caller knows can be stored", () => {
  // Each part is given incompletely on purpose; the empty writing checks that an object without
  // fields is still built.
  const term = vocabularies.build({
    vocabularyText: "dog",
    definitions: [{ meaning: "an animal", source: "me" }],
    category: { categoryName: "Pets" },
    writing: {},
    speaking: { level: 2 },
  });
  expect(term).toMatchObject({
    level: 0,
    category: { categoryImage: null },
    speaking: { level: 2, lastSpokenAt: null },
  });
  // The resolver calls have no expect around them: the test fails here if one of them throws.
  new VocabularyResolver().resolve(term, false);
  new LessonResultResolver().resolve(new LessonResultBuilder().build({ goodCount: 1 }), false);
  new UserResolver().resolve(users.build({ username: "ann", role: { name: "learner" } }), false);
  const set = sets.build("u1", {
    setName: "English",
    learningLanguageCode: "en",
    translatedToLanguageCode: "vi",
    extraData: [{ dataName: SetExtraDataName.PLAY_AUDIO_MULTI, dataValue: true }],
  });
  new SetResolver().resolve(set, true);
});

test("each term and definition has an id of its own, unless it comes with one", () => {
  // The first definition brings its id and the second has none, so building twice shows both cases
  // side by side.
  const fields = { definitions: [{ definitionId: "d1" }, {}] };
  const built = [vocabularies.build(fields), vocabularies.build(fields)];
  expect(new Set(built.map(({ vocabularyId }) => vocabularyId)).size).toBe(2);
  expect(built.map(({ definitions }) => definitions[0]?.definitionId)).toEqual(["d1", "d1"]);
  expect(built[0]?.definitions[1]?.definitionId).not.toBe(built[1]?.definitions[1]?.definitionId);

  expect(vocabularies.build({ vocabularyId: "v1" }).vocabularyId).toBe("v1");
  // An undefined id does not hide the one passed as the second argument.
  expect(vocabularies.buildCourseReview({ vocabularyId: undefined }, "lesson").vocabularyId).toBe("lesson");
});

test("an unset field keeps its default, null replaces it", () => {
  expect(vocabularies.build({ vocabularyText: undefined }).vocabularyText).toBe("");
  // A part that was not given is absent altogether, not present as null.
  expect(vocabularies.build()).not.toHaveProperty("category");
  expect(users.build().timeLearning).toEqual(new Date(0));
  expect(users.build({ timeLearning: null }).timeLearning).toBeNull();
});

test("a learner has one set for each language and one for reviewing courses", () => {
  // The given setId "other" loses: the id is put together from the learner and the languages, with
  // "any" for the missing one.
  expect(sets.build("u1", { setId: "other", learningLanguageCode: "en" }).setId).toBe("u1_en_any");
  const review = sets.buildSetReview("u1");
  expect(review).toMatchObject({
    setName: review.setId,
    learningLanguageCode: "any",
    setType: "COURSE_PREVIEW",
  });
  // Building the review set again must give the same id, or a learner would get a second one;
  // another learner's must differ.
  expect(sets.buildSetReview("u1").setId).toBe(review.setId);
  expect(sets.buildSetReview("u2").setId).not.toBe(review.setId);
});

test("a user's role becomes a setting only when the user comes without settings", () => {
  const role = { name: "learner" };
  const names = (user: ReturnType<typeof users.build>) => user.extraData?.map(({ dataName }) => dataName);
  // The provider data is missing here, so the role is the only item.
  expect(names(users.build({ role }))).toEqual(["role"]);
  const user = users.build({ role, extraData: [{ dataName: UserExtraDataName.USER_LEVEL, dataValue: 2 }] });
  // The given list is taken as it is: the role is not added to it, though the user still carries
  // the role, completed with its defaults.
  expect(names(user)).toEqual(["userLevel"]);
  expect(user.role).toEqual({ description: "", id: 0, name: "learner", type: "" });
});

test("a video is a term without word book or writing", () => {
  const video = new VideoBuilder().build({
    category: { categoryName: "Pets" },
    writing: {},
    definitions: [{ meaning: "a" }],
  });
  // The definition went through the term's builder, as its empty source shows.
  expect(video).toMatchObject({ vocabularyText: "", definitions: [{ meaning: "a", source: "" }] });
  expect(Object.keys(video)).not.toEqual(expect.arrayContaining(["category"]));
  expect(Object.keys(video)).not.toEqual(expect.arrayContaining(["writing"]));
});
