import type { KeyValueStorage } from './keyValueStorage';

export const keyValueStorage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
};

// A login in another tab ends the session here. This tab would go on showing it and, once the service
// refuses it, take the stored new one along.
window.addEventListener('storage', ({ key, newValue }) => {
  if (key === 'isGuest' && newValue === 'false') window.location.reload();
});
