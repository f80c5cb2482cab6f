export const modelId = null;
export const modelName = 'Test Phone';
