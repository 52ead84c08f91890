namespace Quorvin.Characters;

/// The size of a person's head, her height and her width, relative to the kit's drawings.
public sealed record Build(float Head, float Body, float Width = 1);
