import { registerRootComponent } from 'expo';
import { memo, useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { IconFont } from '@/components/IconFont';

const people = Array.from({ length: 1000 }, (_, index) => ({
  id: String(index),
  name: `亲属${index}`,
}));

const Row = memo(({ name }: { name: string }) => (
  <Pressable accessibilityRole="button" style={styles.row} testID="row">
    <Avatar name={name} size="lg" />
    <View style={styles.texts}>
      <Text>{name}</Text>
      <Text>共同祖先约在 8 代以前</Text>
    </View>
    <IconFont name="ic_20_arrow_small" size={20} color="#606062" />
  </Pressable>
));

const LongList = () => {
  const [isOpen, setOpen] = useState(false);
  if (!isOpen) return <Text testID="open" onPress={() => setOpen(true)} />;
  return (
    <FlatList
      testID="list"
      data={people}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Row name={item.name} />}
    />
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 12, height: 72 },
  texts: { flex: 1, marginLeft: 12 },
});

registerRootComponent(LongList);
