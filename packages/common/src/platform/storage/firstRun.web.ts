export const isFirstRunAfterInstall = async () => false;
