import { alertService } from '@/core/overlays/alertService';
import { guideTipsPopup } from '@/core/overlays/guideTipsPopup';
import { modalLoading } from '@/core/overlays/modalLoading';
import { toastService } from '@/core/overlays/toastService';
import { type Example, Examples } from './Examples';

const showLoading = (text?: string) => {
  modalLoading.show(text);
  setTimeout(() => modalLoading.hide(), 2000);
};

const examples: Example[] = [
  ['toast: success', () => toastService.show({ type: 'success', message: '保存成功' })],
  ['toast: error', () => toastService.show({ type: 'error', message: '保存失败' })],
  ['toast: warn', () => toastService.show({ type: 'warn', message: '请先勾选协议' })],
  [
    'alert',
    () =>
      alertService.alert('删除此地址？', '删除后无法恢复。', [
        { text: '取消', isCancel: true },
        { text: '删除' },
      ]),
  ],
  ['alert: no options', () => alertService.alert('提示', '没有按钮的提示')],
  [
    'prompt',
    () =>
      alertService.prompt(
        '修改昵称',
        '',
        [
          { text: '取消', isCancel: true },
          {
            text: '确定',
            onPress: (text) => toastService.show({ type: 'success', message: text || '未填写' }),
          },
        ],
        'plain-text',
        '',
        '请输入昵称',
      ),
  ],
  ['loading', () => showLoading()],
  ['loading: text', () => showLoading('加载中')],
  [
    'tips popup',
    () =>
      guideTipsPopup.show({
        title: '检测完成',
        message: '你的基因检测结果已经生成。',
        btnList: [{ text: '稍后' }, { text: '查看' }],
        showClose: true,
      }),
  ],
];

export const Overlays = () => <Examples examples={examples} />;
