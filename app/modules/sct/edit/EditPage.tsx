import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet } from 'react-native';
import { useIsInFront } from '@/components/forms/useIsInFront';
import { useSendOnce } from '@/components/forms/useSendOnce';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { PAGE_GROUND, spacing } from '@/components/tokens';
import { updateSctBaseInfo } from '@/core/api/personActions';
import { updateSctInfo } from '@/core/api/persons';
import { appConstants } from '@/core/constants';
import { modalLoading } from '@/core/overlays/modalLoading';
import { showFailure } from '@/core/overlays/showFailure';
import { toastService } from '@/core/overlays/toastService';
import { stateStore } from '@/core/state/store';
import type { PersonBasic } from '@/core/types';
import { navigator } from '@/navigation/navigator';

interface Props {
  title: string;
  personId: string;
  /** What is saved, and nothing else of the person. */
  fields: PersonBasic;
  isSubmit: boolean;
  /** What the service is sent, where it wants another form. */
  body?: Parameters<typeof updateSctInfo>[1];
  /** Looks at the answer before it is saved; false keeps it from that. */
  check?: () => Promise<boolean>;
  onCancel?: () => void;
  loadingText?: string;
  savedText?: string;
  children: ReactNode;
}

/** Changes one thing about a tested person. */
export const EditPage = ({
  title,
  personId,
  fields,
  isSubmit,
  body = fields,
  check,
  onCancel = navigator.pop,
  loadingText,
  savedText = '保存成功',
  children,
}: Props) => {
  const isInFront = useIsInFront();

  const save = useSendOnce(async () => {
    if (!isInFront()) return;
    modalLoading.show(loadingText);
    try {
      if (check && !(await check())) return;
      await updateSctInfo(personId, body);
    } catch (error) {
      showFailure(error, '保存失败，请稍后重试');
      return;
    } finally {
      modalLoading.hide();
    }
    stateStore.dispatch(updateSctBaseInfo({ personId, ...fields }));
    toastService.show({ type: 'success', message: savedText });
    if (isInFront()) navigator.pop();
  });

  return (
    <KeyboardAvoidingView
      behavior="padding"
      // On Android every screen ends above the keyboard.
      enabled={Platform.OS === 'ios'}
      style={styles.page}
    >
      <KLNavigationBar
        left={{ type: 'textButton', params: { text: '取消', onPress: onCancel } }}
        middle={title}
        right={{
          type: 'textButton',
          params: { text: '完成', isBold: true, disabled: !isSubmit, onPress: () => void save() },
        }}
      />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PAGE_GROUND },
  scroll: { marginTop: appConstants.secondaryHeaderHeight },
  content: {
    flexGrow: 1,
    padding: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
});
