import { IconFont } from '../IconFont';
import { ACTION_BLUE, ARROW_GREY } from '../tokens';

/** The square of a checkbox, for a row that says and does the rest. */
export const CheckIcon = ({ checked, size = 20 }: { checked: boolean; size?: number }) => (
  <IconFont
    name={checked ? 'ic_20_checkbox' : 'ic_20_checkbox_outline'}
    size={size}
    color={checked ? ACTION_BLUE : ARROW_GREY}
  />
);
