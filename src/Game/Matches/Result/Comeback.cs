using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

namespace Quorvin.Scene.MatchResult;

/// A victory that nobody had expected any more.
/// <param name="Deficit">By how many runs the team had been behind, far or late.</param>
/// <param name="Turn">The half in which it took the lead for good.</param>
public sealed record Comeback(int Deficit, Inning Turn)
{
    const int Far = 2, Late = 7;

    public string Words => $"{Localize.I.Format("MatchResultPraiseComeback", Deficit)}\n{HalfResult.ScoringWordsFor(Turn)}";

    public static Comeback? Of(Game match)
    {
        int deficit = match.innings.Where(half => half.EndSituation is { IsPlayerLosing: true } end && (end.PointDiff >= Far || half.number >= Late))
            .Select(half => half.EndSituation!.PointDiff).DefaultIfEmpty().Max();
        var turn = match.innings.FindLast(half => half is { isPlayerTurn: true, IsPlayerWinningAtStart: false, EndSituation.IsPlayerWinning: true });
        return match.IsWin && deficit > 0 && turn != null ? new(deficit, turn) : null;
    }
}
