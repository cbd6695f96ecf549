/** What many requests answer. */
export interface List<T = any> {
  list: T[];
}

export interface Outcome {
  result: boolean;
}
