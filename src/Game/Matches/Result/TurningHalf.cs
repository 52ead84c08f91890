using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// The half in which the player's chance to win fell most.
/// <param name="IsOwn">Her team was at bat, and left so many on base.</param>
/// <param name="IsByWalked">Somebody came home whom her pitcher had walked on purpose.</param>
public sealed record TurningHalf(int Inning, bool IsOwn, int Runs, int LeftOnBase, bool IsByWalked = false)
{
    public static TurningHalf? Of(Game match) => match.innings.Where(half => half.atBats.Count > 0).MaxBy(FallIn) is { } half
        ? new(half.number, half.isPlayerTurn, half.Runs, half.EndSituation!.NumOfBaseRunner, HasWalkedIn(half)) : null;

    // Who stands nearest to home comes in first.
    static bool HasWalkedIn(Inning half)
    {
        ulong[] walked = [.. half.atBats.Where(atBat => atBat.IsWalk() && atBat.IsIntentionalWalk()).Select(atBat => atBat.Batter.memberId)];
        return walked.Length > 0 && half.atBats.Exists(atBat => atBat.BeforeGameSituation!.baseSituation.Runners.Take(atBat.Point()).Any(walked.Contains));
    }

    /// From the best moment of the half to its end: full bases and no run hurt as much as a home run.
    static double FallIn(Inning half)
    {
        int index = new Match.AtBatDrama.Inning(half.number, half.IsTop).HalfIndex;
        return half.atBats.Max(atBat => ChanceIn(atBat.BeforeGameSituation!)) - ChanceIn(half.EndSituation!);

        double ChanceIn(GameSituation now)
        {
            double chance = new MatchMoment(now, index).Chance;
            return half.isPlayerTurn ? chance : 1 - chance;
        }
    }

    public string Words => IsOwn ? Localize.I.Format(LeftOnBase > 0 ? "MatchResultLostLeftOnBase" : "MatchResultLostQuiet", Inning, LeftOnBase)
        : Localize.I.Format(Runs == 0 ? "MatchResultLostClose" : IsByWalked ? "MatchResultLostWalked" : "MatchResultLostRuns", Inning, Runs);
}
