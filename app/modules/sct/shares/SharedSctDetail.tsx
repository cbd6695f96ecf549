import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useIsInFront } from '@/components/forms/useIsInFront';
import { useSendOnce } from '@/components/forms/useSendOnce';
import { FONT_RED, spacing, textStyles } from '@/components/tokens';
import {
  deleteShareSctPerson,
  removePersonAuth,
  updateSctBaseInfo,
} from '@/core/api/personActions';
import { getPersonDetail } from '@/core/api/persons';
import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { modalLoading } from '@/core/overlays/modalLoading';
import { toastService } from '@/core/overlays/toastService';
import { toApiError } from '@/core/requests/apiError';
import { isCodeIn, resultCodes } from '@/core/resultCodes';
import { getDetectionPersonsSelector, getPersonInfoSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import type { DetectionPerson } from '@/core/types';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { CheckService } from '../persons/CheckService';
import { PersonInfo } from '../persons/PersonInfo';
import { RowSection } from '../persons/RowSection';

/** The owner has ended the share. */
const NO_LONGER_SHARED = 1110;

const forget = (personId: string) => stateStore.dispatch(removePersonAuth({ personId }));

const handlePop = () => {
  if (getDetectionPersonsSelector(stateStore.getState()).count === 0) {
    navigator.navigate('newUserStack');
  } else navigator.pop();
};

const Sections = ({ personId, person }: { personId: string; person: DetectionPerson }) => {
  const { basic, detections } = person;
  const isInFront = useIsInFront();
  useEffect(() => alertService.destroy, []);

  const doDeleteShare = useSendOnce(async () => {
    modalLoading.show();
    try {
      await stateStore.dispatch(deleteShareSctPerson(personId));
      const isKept = getPersonInfoSelector({ personId }).id === personId;
      if (isKept) toastService.show({ type: 'error', message: '删除失败，请稍后重试' });
    } catch (error) {
      const { errorCode, errorMsg } = toApiError(error);
      toastService.show({ type: 'error', message: errorMsg || '删除失败，请稍后重试' });
      if (!isCodeIn(resultCodes.ULTRA_VIRES, errorCode)) return;
      forget(personId);
    } finally {
      modalLoading.hide();
    }
    if (isInFront()) handlePop();
  });

  const deleteShare = () =>
    alertService.alert('', `删除后你将不能查看${basic.name}的检测结\n果，想查看需重新添加`, [
      { text: '再想想' },
      { text: '确认删除', onPress: () => void doDeleteShare() },
    ]);

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PersonInfo
        avatar={basic.avatar}
        name={basic.name}
        handlePress={() => navigator.push('sct/detail/info', { personId, isShare: true })}
      />
      <CheckService
        detections={detections}
        handlePress={(currentServiceList) =>
          navigator.push('sct/check/service-detail', {
            currentServiceList,
            isShare: true,
            userName: basic.name,
          })
        }
      />
      <RowSection
        title="权限范围"
        listData={[
          {
            leftComponent: '查看者权限',
            handlePress: () => navigator.push('sct/detail/share-permission'),
          },
        ]}
      />
      <Pressable
        accessibilityRole="button"
        onPress={deleteShare}
        style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
      >
        <Text style={styles.deleteText}>删除该共享</Text>
      </Pressable>
    </ScrollView>
  );
};

/** The page of a person whom another user shares. */
export class shareSctDetail extends BaseScreen<{ personId: string }, DetectionPerson> {
  getNavBarConfig = () =>
    ({ left: 'back', middle: '来自分享', right: 'placeholder', isBlur: false }) as const;

  fetchData = async () => {
    const { personId, navigation } = this.props;
    try {
      const { data } = await getPersonDetail(personId);
      if (!data?.basic) return { errorCode: resultCodes.SOURCE_ERROR };
      // The list may know little more than the name.
      stateStore.dispatch(updateSctBaseInfo({ personId, ...data.basic }));
      return data;
    } catch (error) {
      const failure = toApiError(error);
      if (failure.errorCode === NO_LONGER_SHARED) {
        const message = failure.errorMsg || '你已不能查看该检测人';
        toastService.show({ type: 'error', message, time: 4000 });
        forget(personId);
        if (navigation.isFocused()) navigator.pop();
      }
      return failure;
    }
  };

  renderContent = (person: DetectionPerson) => (
    <Sections personId={this.props.personId} person={person} />
  );
}

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  delete: { minHeight: 48, justifyContent: 'center', marginTop: spacing.xl },
  pressed: { opacity: 0.6 },
  deleteText: { ...textStyles.body, color: FONT_RED },
});
