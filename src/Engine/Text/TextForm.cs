namespace Quorvin.Engine;

/// The arrangement of a text in its box.
readonly record struct TextForm(float Size, float LineHeight, float CapHeight, Across Align, Down Vertical, bool Wrap, bool KeepPhrases, bool Truncate,
    float Shrink);
