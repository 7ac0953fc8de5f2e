import { computed, type ObservableMap, observable } from "mobx";
import { Grade } from "@/core/enums/Grade";

/** Grades by term. A game with several kinds of questions adds `prefixIdGrade(mode)` to the term's id. */
export type GradeList = ObservableMap<string, Grade>;

/** The grades of a game. Maps that are handed in are used as they are: whoever gave them sees every change. */
export class ObservableGradeListState {
  constructor(
    readonly gradeList: GradeList,
    readonly gradeSpeakList: GradeList = observable.map(),
    readonly gradeWritingList: GradeList = observable.map(),
    readonly gradeInputList: GradeList = observable.map(),
  ) {}

  @computed get numOfPoor(): number {
    return this.count(Grade.POOR);
  }

  @computed get numOfFair(): number {
    return this.count(Grade.FAIR);
  }

  @computed get numOfGood(): number {
    return this.count(Grade.GOOD);
  }

  @computed get numOfGreat(): number {
    return this.count(Grade.GREAT);
  }

  @computed get numOfSuperb(): number {
    return this.count(Grade.SUPERB);
  }

  /** Where a play has a list for each skill, those are the grades that are stored and corrected. */
  private count(grade: Grade): number {
    const bySkill = [this.gradeSpeakList, this.gradeWritingList, this.gradeInputList];
    const lists = bySkill.some(({ size }) => size > 0) ? bySkill : [this.gradeList];
    return lists.flatMap((list) => [...list.values()]).filter((given) => given === grade).length;
  }
}
