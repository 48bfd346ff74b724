export const showInPhoneFrame = (): boolean => false;
