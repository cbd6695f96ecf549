/**
 * The first screen tries out style rules that some browsers refuse. For each refusal the engine
 * looks up where it came from, and reads the whole script again while that still runs.
 */
export const whenScriptIsRead = (start: () => void) => queueMicrotask(start);
