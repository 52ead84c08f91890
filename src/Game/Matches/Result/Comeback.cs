using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// A win that nobody expected any more.
/// <param name="Deficit">How many runs the team had been behind, either far or late.</param>
public sealed record Comeback(int Deficit)
{
    const int Far = 2, Late = 7;

    public string Words => Localize.I.Format("MatchResultPraiseComeback", Deficit);

    public static Comeback? Of(Game match)
    {
        int deficit = match.innings.Where(half => half.EndSituation is { IsPlayerLosing: true } end && (end.PointDiff >= Far || half.number >= Late))
            .Select(half => half.EndSituation!.PointDiff).DefaultIfEmpty().Max();
        return match.IsWin && deficit > 0 ? new(deficit) : null;
    }
}
