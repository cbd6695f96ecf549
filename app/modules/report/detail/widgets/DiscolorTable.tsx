import { Table, type TableColumn } from './Table';

interface Props {
  data: Record<string, any>[];
  title: TableColumn[];
  isShowTopLine?: boolean;
}

const rowColor = ({ textColor }: Record<string, any>) => textColor && { color: textColor };

/** A table whose last column takes each row's `textColor`. */
export const DiscolorTable = ({ title, ...table }: Props) => (
  <Table
    {...table}
    title={title.map((column, index) =>
      index === title.length - 1 ? { ...column, fontStyle: rowColor } : column,
    )}
  />
);
