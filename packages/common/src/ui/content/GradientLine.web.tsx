/** The page's own style sheet draws it. */
export const GradientLine = () => <div className="gradient_line" />;
