/** Who asks again for what was asked last gets the same answer, unless it failed. */
export function createSharedRequest<Question extends (string | number)[], Answer>(
  request: (...question: Question) => Promise<Answer>,
) {
  let latest: { question: string; answer: Promise<Answer> } | undefined;
  return (...question: Question) => {
    if (latest?.question === question.join()) return latest.answer;
    const asked = { question: question.join(), answer: request(...question) };
    latest = asked;
    asked.answer.catch(() => {
      if (latest === asked) latest = undefined;
    });
    return asked.answer;
  };
}
