import { useState } from 'react';
import { flagParam } from '@/core/routeParams';
import { sctStore } from '@/core/stores/SctStore';

/** Whether a consent is only shown: without a kit, as from a link, there is nothing to agree to. */
export const useIsToRead = (hideBtn: unknown) =>
  useState(() => flagParam(hideBtn) === true || !sctStore.bindingSctData.barcode)[0];
