interface RelationGrade {
  /** As the service names it, by the number of steps between two relatives. */
  grades: string;
  relationGrade: string;
  simpleRelationGrade: string;
  /** Heading and drawing of the page that explains the grade. */
  title?: string;
  imageName?: string;
  /** When the common ancestor lived. */
  speculate?: { timeRange: string; detail: string };
  /** The relations that it may stand for. */
  message: string;
}

export const relationGradeTable: readonly RelationGrade[] = [
  {
    grades: '2-3',
    relationGrade: '近亲或直系亲属',
    simpleRelationGrade: '近亲或直系亲属',
    title: '你们可能是以下关系',
    imageName: 'geneRelate23',
    message: '父母，（外）祖父母，兄弟姐妹，叔侄，舅甥，堂、表、姨兄弟姐妹',
  },
  {
    grades: '3-4',
    relationGrade: '近亲',
    simpleRelationGrade: '近亲',
    title: '你们可能是以下关系',
    imageName: 'geneRelate34',
    message: '（外）曾祖父母，叔侄，舅甥，堂、表、姨兄弟姐妹',
  },
  {
    grades: '4-6',
    relationGrade: '一代表亲',
    simpleRelationGrade: '一代',
    title: '什么是一代表亲',
    imageName: 'geneRelate46',
    speculate: { timeRange: '60~120', detail: '年前即民国以后，你们曾有一位共同祖先。' },
    message: '堂、表、姨兄弟姐妹，  堂、表、姨侄，  堂、表、姨叔伯舅（父母辈大概率互相认识）',
  },
  {
    grades: '5-6',
    relationGrade: '二代表亲',
    simpleRelationGrade: '二代',
    title: '什么是二代表亲',
    imageName: 'geneRelate56',
    speculate: { timeRange: '90~150', detail: '年前的晚清到民国年间，你们曾有一位共同祖先。' },
    message: '堂、表、姨侄，  堂、表、姨叔伯舅以及更远一代（祖父母辈大概率互相认识）',
  },
  {
    grades: '6-9',
    relationGrade: '三代及以上表亲',
    simpleRelationGrade: '三代及以上',
    title: '什么是三代及以上表亲',
    imageName: 'geneRelate69',
    speculate: { timeRange: '120～200', detail: '年前的晚清年间，你们曾有一位共同祖先。' },
    message: '100～150年内拥有共同祖先（曾祖父母辈可能互相认识）',
  },
  {
    grades: '9+',
    relationGrade: '五代及以上表亲',
    simpleRelationGrade: '五代及以上',
    title: '什么是五代及以上表亲',
    imageName: 'geneRelate9',
    speculate: { timeRange: '150～300', detail: '年前的清朝中后期，你们曾有一位共同祖先。' },
    message: '150～200年内拥有共同的祖先（关系较为久远建议对比家族情况追溯双方关系）',
  },
  {
    grades: '10+',
    relationGrade: '五代及以上表亲',
    simpleRelationGrade: '五代及以上',
    message: '最近的共同祖先可能在200年以外（关系较为久远建议对比家族情况追溯双方关系）',
  },
];

/** Nothing for a grade that this version doesn't know. */
export const relationGradeOf = (grades?: string) =>
  relationGradeTable.find((row) => row.grades === grades);
