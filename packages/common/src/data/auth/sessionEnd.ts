const memories = new Set<() => void>();

/** For what is remembered outside the store: forgets it with the session. Gives what ends that. */
export const atSessionEnd = (forget: () => void) => {
  memories.add(forget);
  return () => void memories.delete(forget);
};

export const forgetSession = () => memories.forEach((forget) => forget());
