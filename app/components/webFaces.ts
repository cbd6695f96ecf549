/** The Chinese ones first: a face from further down sits lower, and typed text beside its label. */
export const webFaces =
  '"PingFang SC", "Noto Sans SC", "Noto Sans CJK SC", "Microsoft YaHei", system-ui, sans-serif';
