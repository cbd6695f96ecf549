import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Carousel } from '../Carousel';
import { FullButton } from '../FullButton';
import {
  CORAL,
  CORNFLOWER_BLUE,
  DEEP_LILAC,
  fonts,
  LIGHT_OLIVE_GREEN,
  PURE_WHITE,
  radii,
  spacing,
} from '../tokens';

const colors = [CORNFLOWER_BLUE, LIGHT_OLIVE_GREEN, CORAL, DEEP_LILAC];

export const Carousels = () => {
  const [initialPage, setInitialPage] = useState(1);
  const [selected, setSelected] = useState(1);
  return (
    <View style={styles.list}>
      <View style={styles.frame}>
        <Carousel
          initialPage={initialPage}
          onPageSelected={setSelected}
          customStyles={{ pagination: styles.dots }}
        >
          {colors.map((backgroundColor, index) => (
            <View key={backgroundColor} style={[styles.page, { backgroundColor }]}>
              <Text style={styles.number}>{index + 1}</Text>
            </View>
          ))}
        </Carousel>
      </View>
      <Text style={styles.note}>{`当前第${selected + 1}页`}</Text>
      <FullButton type="emphasis" handlePress={() => setInitialPage((initialPage + 2) % 4)}>
        跳过一页
      </FullButton>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  frame: { height: 420, borderRadius: radii.card, overflow: 'hidden' },
  dots: { bottom: 20 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  number: { ...fonts.semibold, fontSize: 64, color: PURE_WHITE },
  note: { ...fonts.regular, fontSize: 14, textAlign: 'center' },
});
