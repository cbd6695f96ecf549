import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { AreaPicker, type AreaPickerHandle } from '@/components/areaPicker/AreaPicker';
import { Item } from '@/components/Item';
import { RowGroup } from '@/components/RowGroup';
import { FONT_LIGHT_BLACK, FONT_RED, textStyles } from '@/components/tokens';
import { getPersonInfoSelector } from '@/core/state/selectors';
import { birthplaceOptions, isIsland, joinPlace, splitPlace } from '../binding/origin/places';
import { EditPage } from './EditPage';

export const ChangeBirthplace = ({ personId }: { personId: string }) => {
  const [start] = useState(() => {
    const { birthplace = '', birthplaceCode = '' } =
      getPersonInfoSelector({ personId }).basic ?? {};
    return { birthplace, birthplaceCode };
  });
  const [place, setPlace] = useState(start);
  const picker = useRef<AreaPickerHandle>(null);
  const { birthplace } = place;

  return (
    <>
      <EditPage
        title="籍贯"
        personId={personId}
        fields={place}
        isSubmit={birthplace !== start.birthplace}
        loadingText="提交中"
      >
        <RowGroup>
          <Item
            leftComponent={
              <Text
                style={[
                  textStyles.body,
                  !birthplace && styles.empty,
                  isIsland(birthplace) && styles.island,
                ]}
              >
                {birthplace || '选择出生地'}
              </Text>
            }
            handlePress={() => picker.current?.show()}
          />
        </RowGroup>
      </EditPage>
      <AreaPicker
        ref={picker}
        {...birthplaceOptions}
        inModal={false}
        placeList={isIsland(start.birthplace) ? [] : splitPlace(start)}
        handleSelectSuccess={(path) => setPlace(joinPlace(path))}
      />
    </>
  );
};

const styles = StyleSheet.create({
  empty: { color: FONT_LIGHT_BLACK },
  island: { color: FONT_RED },
});
