namespace Quorvin.Match.Data;

/// What the cards of a question have said of its moment.
/// <param name="Hope">What the chance is for.</param>
/// <param name="Percent">How likely that was without any order.</param>
/// <param name="Reach">How often the batter gets on base, in percent.</param>
public readonly record struct ShownChance(string Hope, int Percent, int Reach, int Outs, int Runners)
{
    /// The bases and the outs are no worse than before, and yet the chance is: all that is left is who bats.
    public bool IsWorseByBatterThan(ShownChance before, bool bats) => Hope == before.Hope && Percent < before.Percent
        && (bats ? Outs == before.Outs && Runners >= before.Runners && Reach < before.Reach : Outs > before.Outs && Runners <= before.Runners && Reach > before.Reach);
}
