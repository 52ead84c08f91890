using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// The half that has decided a lost match.
/// <param name="IsOwn">Her team was at bat, and left so many on base.</param>
/// <param name="IsByWalked">Somebody came home whom her pitcher had walked on purpose.</param>
public sealed record TurningHalf(int Inning, bool IsOwn, int Runs, int LeftOnBase, bool IsByWalked = false)
{
    /// From so many more runs on a later half weighs more than the one that has cost the lead.
    const int ClearlyMore = 3;

    public static TurningHalf? Of(Game match)
    {
        List<Inning> played = match.innings.FindAll(half => half.atBats.Count > 0);
        // What her team has caught up with hasn't decided anything.
        int level = played.FindLastIndex(half => half.EndSituation is { IsPlayerLosing: false });
        if (played.Where((half, i) => half.isPlayerTurn || i > level || level == played.Count - 1).MaxBy(FallIn) is not { } turn) return null;
        // Nobody believes that two runs have turned a match in which seven came later, as long as it was still open by then.
        var half = played.SkipWhile(half => half != turn).Where(half => !half.isPlayerTurn && IsOpen(half) && half.Runs >= LostIn(turn) + ClearlyMore).MaxBy(half => half.Runs) ?? turn;
        return new(half.number, half.isPlayerTurn, half.Runs, half.EndSituation!.NumOfBaseRunner, HasWalkedIn(half));
    }

    static int LostIn(Inning half) => half.isPlayerTurn ? 0 : half.Runs;

    static bool IsOpen(Inning half) => new MatchMoment(half.atBats[0].BeforeGameSituation!, IndexOf(half)).IsOpen;

    static int IndexOf(Inning half) => new Match.AtBatDrama.Inning(half.number, half.IsTop).HalfIndex;

    // Who stands nearest to home comes in first.
    static bool HasWalkedIn(Inning half)
    {
        ulong[] walked = [.. half.atBats.Where(atBat => atBat.IsWalk() && atBat.IsIntentionalWalk()).Select(atBat => atBat.Batter.memberId)];
        return walked.Length > 0 && half.atBats.Exists(atBat => atBat.BeforeGameSituation!.baseSituation.Runners.Take(atBat.Point()).Any(walked.Contains));
    }

    /// From the best moment of the half to its end: full bases and no run hurt as much as a home run.
    static double FallIn(Inning half)
    {
        int index = IndexOf(half);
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
