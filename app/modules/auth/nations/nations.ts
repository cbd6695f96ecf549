/** A country or region with its international dialling code. */
export interface Nation {
  name: string;
  /** Flag emoji. */
  icon: string;
  /** Two-letter ISO 3166-1 code, unique in the table. */
  ios2: string;
  code: number;
  /** Initial of the name's pinyin. */
  py: string;
}

/** By initial, in the order in which they are listed: name, ISO code and dialling code. */
const table = {
  A: `
    阿尔巴尼亚 AL 355, 阿尔及利亚 DZ 213, 阿富汗 AF 93, 阿根廷 AR 54, 阿拉伯联合酋长国 AE 971,
    阿鲁巴 AW 297, 阿曼 OM 968, 阿塞拜疆 AZ 994, 埃及 EG 20, 埃塞俄比亚 ET 251, 爱尔兰 IE 353,
    爱沙尼亚 EE 372, 安道尔 AD 376, 安哥拉 AO 244, 安圭拉 AI 1264, 安提瓜和巴布达 AG 1268,
    奥地利 AT 43, 澳大利亚 AU 61`,
  B: `
    巴巴多斯 BB 1246, 巴布亚新几内亚 PG 675, 巴哈马 BS 1242, 巴基斯坦 PK 92, 巴拉圭 PY 595,
    巴勒斯坦 PS 970, 巴林 BH 973, 巴拿马 PA 507, 巴西 BR 55, 白俄罗斯 BY 375, 百慕大 BM 1441,
    保加利亚 BG 359, 北朝鲜 KP 850, 北马里亚纳群岛 MP 1670, 贝宁 BJ 229, 比利时 BE 32,
    冰岛 IS 354, 波多黎各 PR 1787, 波兰 PL 48, 波斯尼亚和黑塞哥维那 BA 387, 玻利维亚 BO 591,
    伯利兹 BZ 501, 博茨瓦纳 BW 267, 不丹 BT 975, 布基纳法索 BF 226, 布隆迪 BI 257, 秘鲁 PE 51`,
  C: `
    赤道几内亚 GQ 240`,
  D: `
    丹麦 DK 45, 德国 DE 49, 东帝汶 TL 670, 多哥 TG 228, 多米尼加 DM 1767,
    多明尼加共和国 DO 1809`,
  E: `
    俄国 RU 7, 厄瓜多尔 EC 593, 厄立特里亚 ER 291`,
  F: `
    法国 FR 33, 法罗群岛 FO 298, 法属波利尼西亚 PF 689, 梵帝冈 VA 379, 菲律宾 PH 63,
    斐济 FJ 679, 芬兰 FI 358, 佛得角 CV 238, 福克兰群岛 FK 500`,
  G: `
    冈比亚 GM 220, 刚果共和国 CG 242, 刚果民主共和国 CD 243, 哥伦比亚 CO 57, 哥斯达黎加 CR 506,
    格林纳达 GD 1473, 格陵兰 GL 299, 格鲁吉亚 GE 995, 古巴 CU 53, 关岛 GU 1671, 圭亚那 GY 592`,
  H: `
    哈萨克斯坦 KZ 7, 海地 HT 509, 韩国 KR 82, 荷兰 NL 31, 黑山 ME 382, 洪都拉斯 HN 504`,
  J: `
    基里巴斯 KI 686, 吉布提 DJ 253, 吉尔吉斯斯坦 KG 996, 几内亚 GN 224, 加拿大 CA 1,
    加纳 GH 233, 加蓬 GA 241, 柬埔寨 KH 855, 捷克共和国 CZ 420, 津巴布韦 ZW 263`,
  K: `
    喀麦隆 CM 237, 卡塔尔 QA 974, 开曼群岛 KY 1345, 科科斯群岛 CC 61, 科摩罗 KM 269,
    科威特 KW 965, 克罗地亚 HR 385, 肯尼亚 KE 254, 库克群岛 CK 682`,
  L: `
    拉脱维亚 LV 371, 莱索托 LS 266, 老挝 LA 856, 黎巴嫩 LB 961, 立陶宛 LT 370, 利比里亚 LR 231,
    利比亚 LY 218, 列支敦士登 LI 423, 留尼汪 RE 262, 卢森堡 LU 352, 卢旺达 RW 250,
    罗马尼亚 RO 40`,
  M: `
    马达加斯加 MG 261, 马尔代夫 MV 960, 马耳他 MT 356, 马拉维 MW 265, 马来西亚 MY 60,
    马里 ML 223, 马其顿 MK 389, 马绍尔群岛 MH 692, 马约特 YT 262, 毛里求斯 MU 230,
    毛里塔尼亚 MR 222, 美国 US 1, 美属萨摩亚 AS 1684, 美属维尔京群岛 VI 1340, 蒙古 MN 976,
    蒙特塞拉特 MS 1664, 孟加拉国 BD 880, 密克罗尼西亚 FM 691, 缅甸 MM 95, 摩尔多瓦 MD 373,
    摩洛哥 MA 212, 摩纳哥 MC 377, 莫桑比克 MZ 258, 墨西哥 MX 52`,
  N: `
    纳米比亚 NA 264, 南非 ZA 27, 南苏丹 SS 211, 瑙鲁 NR 674, 尼加拉瓜 NI 505, 尼泊尔 NP 977,
    尼日尔 NE 227, 尼日利亚 NG 234, 纽埃 NU 683, 挪威 NO 47`,
  P: `
    帕劳 PW 680, 葡萄牙 PT 351`,
  R: `
    日本 JP 81, 瑞典 SE 46, 瑞士 CH 41`,
  S: `
    萨尔瓦多 SV 503, 萨摩亚 WS 685, 塞尔维亚 RS 381, 塞拉利昂 SL 232, 塞内加尔 SN 221,
    塞浦路斯 CY 357, 塞舌尔 SC 248, 沙特阿拉伯 SA 966, 圣诞岛 CX 61, 圣多美和普林西比 ST 239,
    圣赫勒拿 SH 290, 圣基茨和尼维斯 KN 1869, 圣卢西亚 LC 1758, 圣马力诺 SM 378,
    圣皮埃尔和密克隆 PM 508, 圣文森特和格林纳丁斯 VC 1784, 斯里兰卡 LK 94, 斯洛伐克 SK 421,
    斯洛文尼亚 SI 386, 斯瓦尔巴特 SJ 47, 斯威士兰 SZ 268, 苏丹 SD 249, 苏里南 SR 597,
    所罗门群岛 SB 677, 索马里 SO 252`,
  T: `
    塔吉克斯坦 TJ 992, 泰国 TH 66, 坦桑尼亚 TZ 255, 汤加 TO 676, 特克斯和凯科斯群岛 TC 1649,
    特立尼达和多巴哥 TT 1868, 突尼斯 TN 216, 图瓦卢 TV 688, 土耳其 TR 90, 土库曼斯坦 TM 993,
    托克劳 TK 690`,
  W: `
    瓦利斯和富图纳群岛 WF 681, 瓦努阿图 VU 678, 危地马拉 GT 502, 委内瑞拉 VE 58, 文莱 BN 673,
    乌干达 UG 256, 乌克兰 UA 380, 乌拉圭 UY 598, 乌兹别克斯坦 UZ 998`,
  X: `
    西班牙 ES 34, 西撒哈拉 EH 212, 希腊 GR 30, 新加坡 SG 65, 新喀里多尼亚 NC 687, 新西兰 NZ 64,
    匈牙利 HU 36, 叙利亚 SY 963`,
  Y: `
    牙买加 JM 1876, 亚美尼亚 AM 374, 也门 YE 967, 伊拉克 IQ 964, 伊朗 IR 98, 以色列 IL 972,
    意大利 IT 39, 印度 IN 91, 印度尼西亚 ID 62, 英国 GB 44, 英属维尔京群岛 VG 1284,
    英属印度洋领地 IO 246, 约旦 JO 962, 越南 VN 84`,
  Z: `
    赞比亚 ZM 260, 乍得 TD 235, 直布罗陀 GI 350, 智利 CL 56, 中国 CN 86, 中国澳门 MO 853,
    中国台湾 TW 886, 中国香港 HK 852, 中非共和国 CF 236`,
};

const flagOf = (ios2: string) =>
  String.fromCodePoint(...[...ios2].map((letter) => 0x1f1e6 + letter.charCodeAt(0) - 65));

export const nations: Nation[] = Object.entries(table).flatMap(([py, rows]) =>
  rows.split(',').map((row) => {
    const [name, ios2, code] = row.trim().split(' ');
    return { name, icon: ios2 === 'TW' ? '' : flagOf(ios2), ios2, code: Number(code), py };
  }),
);
