namespace Quorvin.Characters;

/// Proportions beside those of a club member: grown-ups have smaller heads, children smaller bodies.
public sealed record Build(float Head, float Body);
