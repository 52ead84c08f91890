namespace Quorvin.Engine;

/// How a text lies in its box.
readonly record struct TextForm(float Size, float LineHeight, float CapHeight, Across Align, Down Vertical, bool Wrap, bool KeepPhrases, bool Truncate,
    float Shrink);
