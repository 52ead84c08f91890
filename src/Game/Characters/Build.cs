namespace Quorvin.Characters;

/// How large her head is, how tall she is, and how broad for it, all beside the drawings of the kit.
public sealed record Build(float Head, float Body, float Width = 1);
