// Sets the formatting: single quotes, trailing commas and lines of about 100 characters.
module.exports = { singleQuote: true, trailingComma: 'all', printWidth: 100 };
