namespace Quorvin.Match.Data;

/// What the cards of a question were about.
/// <param name="Hope">What the chance is for.</param>
/// <param name="Runs">The number of runs that the chance is about.</param>
public readonly record struct ShownChance(MatchMoment Moment, ulong Batter, string Hope, int Runs);
