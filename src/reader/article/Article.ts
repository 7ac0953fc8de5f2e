/** What there is to read on a page, without all that stands around it. */
export interface Article {
  title: string;
  /** HTML. */
  content: string;
  url: string;
  image: string;
}
