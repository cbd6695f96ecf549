import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { RowGroup } from '@/components/RowGroup';
import { ACTION_BLUE, LINE, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { getPersonInfoSelector } from '@/core/state/selectors';
import { nationList } from '../nationList';
import { EditPage } from './EditPage';

interface Props {
  personId: string;
  nation?: string;
}

export const ChangeNation = ({ personId, nation: given }: Props) => {
  const [start] = useState(() => given ?? getPersonInfoSelector({ personId }).basic?.nation);
  const [nation, setNation] = useState(start);
  return (
    <EditPage title="民族" personId={personId} fields={{ nation }} isSubmit={nation !== start}>
      <RowGroup>
        {nationList.map((name) => (
          <Pressable
            key={name}
            accessibilityRole="radio"
            accessibilityLabel={name}
            aria-checked={name === nation}
            onPress={() => setNation(name)}
            style={styles.row}
          >
            <Text style={styles.name}>{name}</Text>
            {name === nation && <IconFont name="ic_20_check_small" size={20} color={ACTION_BLUE} />}
          </Pressable>
        ))}
      </RowGroup>
    </EditPage>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingRight: spacing.lg,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  name: { ...textStyles.body, flex: 1 },
});
