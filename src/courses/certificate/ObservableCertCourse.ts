import { observable } from "mobx";

/** Where the learner stands with the certificate of the open course. */
export class ObservableCertCourse {
  @observable accessor hasCert = false;
  /** Where the certificate can be seen. */
  @observable accessor address = "";
  /** The course's conditions are met: the certificate can be had. */
  @observable accessor showImageCert = false;
  /** The conditions, or whether it was made on another device, could not be checked. */
  @observable accessor hasCheckFailed = false;
  /** The share of the lessons, in percent, that the learner has mastered. */
  @observable accessor masteredLesson = 0;
}
