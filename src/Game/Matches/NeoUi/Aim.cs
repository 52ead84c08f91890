namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// What a half inning is about: so many runs of the side at bat, or that they don't come. The higher its chance, the better.
/// <param name="Key">Of its name.</param>
/// <param name="IsKeptAway">It shows as the chance that they don't come.</param>
/// <param name="IsMain">The score asks for it most.</param>
public readonly record struct Aim(string Key, int Runs, bool IsKeptAway = false, bool IsMain = false)
{
    /// Its name where no card beside it tells what it is about.
    public string FullName => Localize.I.Get(Key == "MatchOutlookWin" ? "MatchOutlookWinGame" : Key);

    /// One run or a big inning; one behind and in the last half, what that makes of the match. The fewer runs always come first.
    /// <param name="hasScored">Runs have come in already, and only more of them count.</param>
    public static Aim[] In(MatchMoment now, bool bats, bool hasScored = false)
    {
        int behind = -now.Lead;
        if (!now.IsInLastHalf)
        {
            string more = hasScored ? "More" : "";
            return !bats ? [new($"MatchOutlookRival{more}", 1, IsKeptAway: true), new($"MatchOutlookRivalBig{more}", 2, IsKeptAway: true)]
                : behind == 1 ? [new("MatchOutlookCatchUp", 1), new("MatchOutlookLead", 2)]
                : [new("MatchOutlookOwn", 1), new("MatchOutlookBig", 2)];
        }
        Aim tie = bats ? new("MatchOutlookCatchUp", behind) : new("MatchOutlookWin", behind, IsKeptAway: true),
            lead = bats ? new(now.EndsWithLead ? "MatchOutlookWin" : "MatchOutlookLead", behind + 1) : new("MatchOutlookNoLoss", behind + 1, IsKeptAway: true);
        return behind > 0 ? [tie, lead] : [lead];
    }
}
