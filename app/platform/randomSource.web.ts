// Every browser has its own random source.
export {};
