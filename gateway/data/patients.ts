import type { ProductName } from './products';
import type { Stage } from './sampleStages';

interface Patient {
  name: string;
  /** 1 male, 0 female. */
  sex: number;
  birthday: string;
  tests: [product: ProductName, daysAgo: number, stage?: Stage][];
}

const patient = (name: string, sex: number, birthday: string, ...tests: Patient['tests']) => ({
  name,
  sex,
  birthday,
  tests,
});

/** A family doctor and his patients: each shows the report of another product. */
export const patients: Patient[] = [
  patient(
    '顾怀安',
    1,
    '1976-10-08',
    ['genetic', 420],
    ['stomach', 200],
    ['stomach', 60],
    ['tumor', 150],
    ['gut', 30],
    ['vitamins', 3, 'laboratory'],
  ),

  patient('周明轩', 1, '1982-03-16', ['earlier', 1500]),
  patient('何静姝', 0, '1994-07-21', ['pregnancy', 120]),
  patient('许乐乐', 0, '2017-06-01', ['growth', 300]),
  patient('韩骁', 1, '1998-11-30', ['sport', 260]),
  patient('罗一鸣', 1, '1995-01-12', ['fitness', 240]),
  patient('郑国栋', 1, '1965-08-19', ['commonDiseases', 700]),
  patient('孙丽华', 0, '1968-04-25', ['threeHighs', 650]),
  patient('冯雅琴', 0, '1979-12-02', ['twoCancers', 610]),
  patient('曹振宇', 1, '1988-05-14', ['cardiacArrest', 580]),
  patient('宋文博', 1, '1991-09-09', ['expansion', 35]),
  patient('魏长青', 1, '1959-02-03', ['paternal', 400]),

  patient('董雪', 0, '1990-06-17', ['virus', 380], ['virus', 20]),
  patient('蒋思敏', 0, '1986-10-29', ['ovary', 45]),
  patient('叶晓棠', 0, '2001-03-08', ['vitamins', 70]),
  patient('邓子涵', 1, '2014-08-23', ['eyes', 90]),
  patient('潘志强', 1, '1973-01-27', ['stomach', 2, 'recollection']),
  patient('谢淑芬', 0, '1962-11-05', ['gut', 15]),
  patient('姚佳怡', 0, '1996-02-18', ['carrier', 55]),
  patient('马瑞', 1, '1980-07-07', ['tumor', 130]),
  patient('梁慧', 0, '1984-09-26', ['heart', 110]),
  patient('任国平', 1, '1970-12-15', ['diabetes', 25]),
  patient('江晨', 1, '1993-04-11', ['genome', 10]),
];
