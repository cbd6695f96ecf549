import { appConstants } from '@/core/constants';

const { PRIVACY_SWITCHES, legalConfig } = appConstants;

/** The two services that find people by their genes. */
export const services = {
  relative: {
    title: '寻亲设置',
    functionTitle: '开启寻亲服务',
    features: {
      open: PRIVACY_SWITCHES.GENE_RELATION,
      native: PRIVACY_SWITCHES.GENE_RELATION_ORIGIN_PLACE,
      fullName: PRIVACY_SWITCHES.GENE_RELATION_FULL_NAME,
    },
    description: {
      function: '开启后，会根据基因相似度为你匹配亲缘关系',
      describe: '开启后，亲缘关系能看到你的籍贯地，最细仅到区/县',
      name: '关闭后，亲缘关系只能看到你个人信息中填写的姓氏',
    },
    alertDesc:
      '关闭后，你的所有基因关系将解除，也不会再收到任何基因关系消息通知。这可能让你错失 DNA 亲属的信息。',
    openInfo:
      '基因寻亲基于基因的相似度，为您匹配亲缘关系较近且同意使用本功能的人，近到父母子女，远到五代以上表亲。具体详见',
    openEnd: '，若选择「打开」即表明您已完整阅读并同意该协议内容。',
    agreement: legalConfig.geneRelatives,
  },
  ancestor: {
    title: '寻宗设置',
    functionTitle: '开启寻宗服务',
    features: {
      open: PRIVACY_SWITCHES.CLAN_RELATION,
      native: PRIVACY_SWITCHES.CLAN_RELATION_ORIGIN_PLACE,
      fullName: PRIVACY_SWITCHES.CLAN_RELATION_FULL_NAME,
    },
    description: {
      function: '开启后，会根据你的Y遗传标记匹配宗亲，Y遗传标记树也会展示你的相关信息',
      describe: '开启后，宗亲能看到你的籍贯地，最细仅到区/县',
      name: '开启后，宗亲能看到你个人信息中填写的姓名',
    },
    alertDesc:
      '寻宗功能关闭后，Kelpa将不再给您发送基因寻宗匹配通知，您也不会出现在其他人的匹配列表中。',
    openInfo: '基因寻宗基于 Y 染色体类型，为您匹配与您同父系家族且同意使用本功能的人。具体详见',
    openEnd: '，若选择「打开」即表明您已完整阅读并同意以上协议内容。',
    agreement: legalConfig.geneOrigin,
  },
};
