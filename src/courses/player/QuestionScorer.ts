import { type ObservableMap, observable, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { convertPointToStatus } from "@/exercises/points/convertPointToStatus";
import type { LessonProgress, OpenQuestion, WordGrade } from "@/state/course/CourseProgressRecord";
import { calculatePointCourse } from "./calculatePointCourse";
import { questionKinds } from "./kinds/questionKinds";
import type { ObservableCourseGameQuestions } from "./list/ObservableCourseGameQuestions";
import { ModeCourseGame } from "./ModeCourseGame";
import type { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";
import type { RightAnswerOptions } from "./QuestionPlayer";

type Counts = ObservableMap<string, number>;

const [POINTS_PER_CARD = 0] = config.flashcardCourse.course.scores;

/** Keeps the points of a play, and what lowers them. */
export class QuestionScorer {
  /** Of the words that were asked for, until they are stored. */
  private grades: WordGrade[] = [];
  /** By question: they stay when it is asked again. */
  private readonly failures: Counts = observable.map();
  private readonly mistakes: Counts = observable.map();

  constructor(private readonly model: ObservableCourseGameScreen) {}

  setQuestFalse(): void {
    // What is spoken earns by how well it was said in the end.
    if (this.model.currentQuestion?.asked.mode !== ModeCourseGame.SPEAK) this.count(this.failures);
  }

  getQuestFalse(): number {
    return this.failures.get(this.currentId) ?? 0;
  }

  setFalseHitEnter(): void {
    this.count(this.mistakes);
  }

  getFalseHitEnter(): number {
    return this.mistakes.get(this.currentId) ?? 0;
  }

  /** The question after those that are passed, if it has had a wrong answer. */
  get openQuestion(): OpenQuestion | undefined {
    const { questions, gameStats } = this.model;
    const { id = "" } = questions[gameStats.indexQuestion] ?? {};
    const [failures = 0, mistakes = 0] = [this.failures.get(id), this.mistakes.get(id)];
    return failures + mistakes > 0 ? { id, failures, mistakes } : undefined;
  }

  /**
   * The lesson goes on where it was left. Where another version of the app has not told the bonus, it is what goes
   * beyond the full points.
   */
  resume({ bonus = 0, openQuestion }: Partial<Pick<LessonProgress, "bonus" | "openQuestion">>): void {
    const { gameStats, questions } = this.model;
    const { score, indexQuestion } = gameStats;
    const beyond = score - getFullPoint(questions.slice(0, indexQuestion));
    runInAction(() => {
      gameStats.bonus = Math.min(Math.max(bonus, beyond), score);
      const { id = "", failures = 0, mistakes = 0 } = openQuestion ?? {};
      if (failures > 0) this.failures.set(id, failures);
      if (mistakes > 0) this.mistakes.set(id, mistakes);
    });
  }

  /** What the right answer to the current question earns now. A test gives no bonus. */
  getPoint(speakScore?: number): { point: number; bonus: number } {
    const { currentQuestion, isTakeShortCut } = this.model;
    const mode = currentQuestion?.asked.mode;
    const points = mode && questionKinds[mode]?.points;
    if (!points || this.isWithoutPoints) return { point: 0, bonus: 0 };
    const mistakes = this.getFalseHitEnter();
    const isDoubled =
      mistakes > 1 && (mode === ModeCourseGame.MATCHING || mode === ModeCourseGame.CONTENT_PAGE);
    const { scorePerFalse = 0 } = points;
    const earned = calculatePointCourse(
      { ...points, scorePerFalse: isDoubled ? 2 * scorePerFalse : scorePerFalse },
      { mode, failures: this.getQuestFalse(), penalties: mistakes, speakScore },
    );
    return isTakeShortCut ? { ...earned, bonus: 0 } : earned;
  }

  /** Gives the points of the current question and passes it. */
  reward({ withoutPoints = false, speakScore }: RightAnswerOptions): void {
    const { gameStats, courseGameResult, isTakeShortCut } = this.model;
    const { point, bonus } = withoutPoints ? { point: 0, bonus: 0 } : this.getPoint(speakScore);
    runInAction(() => {
      gameStats.score += point + bonus;
      gameStats.bonus += bonus;
      gameStats.indexQuestion++;
      gameStats.indexProgress++;
      this.grade(point);
      if (isTakeShortCut && !withoutPoints && this.getQuestFalse() === 0) courseGameResult.correctAttempts++;
    });
  }

  /** The last card's step is that of its question. */
  updateIndexFromFlashCard(isLast: boolean): void {
    const { gameStats } = this.model;
    runInAction(() => {
      if (!isLast) gameStats.indexProgress++;
      if (!this.isWithoutPoints) gameStats.score += POINTS_PER_CARD;
    });
  }

  /** Takes a heart in a test. False: it was the last one. */
  takeHeart(): boolean {
    const { gameStats, courseGameResult, heartTakeShortCut, isTakeShortCut } = this.model;
    if (!isTakeShortCut) return true;
    const isLast = gameStats.heart >= heartTakeShortCut - 1;
    runInAction(() => {
      courseGameResult.incorrectAttempts++;
      if (!isLast) gameStats.heart++;
    });
    return !isLast;
  }

  /** The share, in percent, of the points that the lesson can bring without a bonus. */
  get pointOfLesson(): number {
    const { score, bonus } = this.model.gameStats;
    return Math.min(Math.round(((score - bonus) / (this.fullPoint || 1)) * 100), 100);
  }

  /** How many questions were answered without a failure. */
  get stars(): number {
    return this.model.questions.length - this.failures.size;
  }

  get fullPoint(): number {
    return getFullPoint(this.model.questions);
  }

  /** Those given since they were last taken. */
  takeGrades(): readonly WordGrade[] {
    const { grades } = this;
    this.grades = [];
    return grades;
  }

  reset(): void {
    runInAction(() => {
      this.failures.clear();
      this.mistakes.clear();
    });
  }

  /** Practice without points tells nothing of how well a word is known. */
  private grade(point: number): void {
    const { asked } = this.model.currentQuestion ?? {};
    const skill = asked && questionKinds[asked.mode]?.skill;
    if (!skill || !asked.prompt.word || asked.question.isPoll || this.isWithoutPoints) return;
    const feedback = convertPointToStatus(point, scorePerWordFirstByMode(asked));
    this.grades.push({ word: asked.prompt.word, skill, feedback, gradedAt: new Date().toISOString() });
  }

  /** The points of this lesson were earned already, and its review is not due yet. */
  private get isWithoutPoints(): boolean {
    return this.model.observableCourseReview.overDue;
  }

  private get currentId(): string {
    return this.model.currentQuestion?.asked.id ?? "";
  }

  private count(counts: Counts): void {
    const { currentId } = this;
    runInAction(() => counts.set(currentId, (counts.get(currentId) ?? 0) + 1));
  }
}

const scorePerWordFirstByMode = ({ mode, steps }: ObservableCourseGameQuestions): number =>
  mode === ModeCourseGame.FLASH_CARD
    ? POINTS_PER_CARD * steps
    : (questionKinds[mode]?.points?.scores[0] ?? 0);

const getFullPoint = (questions: readonly ObservableCourseGameQuestions[]): number =>
  questions.reduce((sum, question) => sum + scorePerWordFirstByMode(question), 0);
