import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { getUpdateItems } from '../api/updates';
import { type UpdateItem, UpdateLogView } from './UpdateLogView';

interface Props {
  barcode: string;
  /** Without it the service answers what is new in sport. */
  categoryId?: string;
  onPress: (item: UpdateItem) => void;
}

const Notices = ({ barcode, categoryId, onPress }: Props) => {
  const [items, setItems] = useState<UpdateItem[]>([]);
  useFocusEffect(
    useCallback(() => {
      let isOver = false;
      getUpdateItems(barcode, categoryId).then(
        ({ data }) => {
          if (!isOver) setItems(data?.list ?? []);
        },
        // What showed before stays.
        () => {},
      );
      return () => {
        isOver = true;
      };
    }, [barcode, categoryId]),
  );

  const drop = (itemIds: string[]) =>
    setItems((shown) => shown.filter(({ itemId }) => !itemIds.includes(itemId)));
  const shared = {
    barcode,
    list: items,
    itemPress: (item: UpdateItem) => {
      onPress(item);
      drop([item.itemId]);
    },
    onMarkRead: drop,
  };
  return (
    <>
      <UpdateLogView type="UPGRADE_ITEM" {...shared} />
      <UpdateLogView type="REPORT_UPDATE" {...shared} />
    </>
  );
};

/** What is new in a part of the report of a barcode; asked for anew whenever the screen comes back. */
export const UpdateNotices = (props: Props) => <Notices key={props.barcode} {...props} />;
