const categories = {
  口咽: '唇肿胀 舌肿胀 口腔瘙痒 口腔刺痛 咽部瘙痒 咽部肿胀 吞咽困难',
  皮肤: '脱皮 潮红 苍白 肿胀 瘙痒 红疹 湿疹 丘疹 荨麻疹 血管性水肿 紫癜',
  眼睛: '眼部瘙痒 眼部疼痛 结膜发红 流泪 眼周水肿 结膜炎',
  呼吸系统: '鼻痒 鼻塞 流鼻涕 打喷嚏 咳嗽 喘息 呼吸困难 哮喘 声音嘶哑 发声困难 胸闷 肋间回缩',
  消化系统: '恶心 腹痛 腹胀 返流 肠胃痉挛 呕吐 腹泻 便血 厌食',
  心血管: '心动过速 心动过缓 心律失常 低血压 胸痛 头晕 晕厥 心力衰竭',
  其他症状:
    '头痛 癫痫 出汗 发热 淋巴结肿大 肌肉塌陷 尿失禁 大便失禁 休克 感觉异常 恐慌 意识丧失 濒死感',
};

/** For two wheels, the second of which follows the first. */
export const symptomCategoryList = Object.entries(categories).map(([category, symptoms]) => ({
  [category]: symptoms.split(' '),
}));
