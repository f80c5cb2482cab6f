/** Browsers pass the firewall without a token. */
export const getAWSToken = async () => ({ token: '' });
