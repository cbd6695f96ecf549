import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { List } from '@/components/List';
import { spacing } from '@/components/tokens';
import { hasNoServiceAgreement } from '@/core/products/profiles';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';
import { StepPage } from '../StepPage';
import { bindSample } from './bindSample';
import { getPersonRows, getProductRows, getStatementRows } from './checkRows';
import { fetchGuideEntries, type QuestionnaireGuideEntry } from './questionnaireGuide';

const getGroups = () => {
  const info = stateStore.getState().user.checkProgressInfo;
  const binding = sctStore.bindingSctData;
  const hasStatements = !hasNoServiceAgreement({
    product: { id: info.productId, type: info.productType },
  });
  return [
    getProductRows(info, binding),
    getPersonRows(info, binding),
    hasStatements ? getStatementRows(info, binding) : [],
    binding.useOldSample ? [{ leftComponent: '已保存样本', rightComponent: '使用' }] : [],
  ].filter((rows) => rows.length > 0);
};

/** The last screen of the binding: everything that will be sent, to be confirmed. */
export const BindCheck = () => {
  const [groups] = useState(getGroups);
  const guideEntries = useRef<QuestionnaireGuideEntry[]>([]);

  useEffect(() => {
    fetchGuideEntries().then((entries) => {
      guideEntries.current = entries;
    });
  }, []);

  return (
    <StepPage
      title="确认绑定信息"
      note="如有误可返回修改"
      next={{ text: '确认绑定', onPress: () => bindSample(() => guideEntries.current) }}
    >
      <View style={styles.groups}>
        {groups.map((rows, index) => (
          <List key={index} listData={rows} />
        ))}
      </View>
    </StepPage>
  );
};

const styles = StyleSheet.create({ groups: { gap: spacing.xl } });
