namespace Quorvin.Match.AtBatDrama;

/// A half-inning whose drama has been played.
public record struct Inning(int InningNumber, bool OnTop);
