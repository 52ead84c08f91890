using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// The half that has decided a lost match.
/// <param name="IsOwn">Her team was at bat, and left so many on base.</param>
/// <param name="IsByWalked">Somebody came home whom her pitcher had walked on purpose.</param>
/// <param name="IsWalkOff">Its last run was that of the match.</param>
public sealed record TurningHalf(int Inning, bool IsOwn, int Runs, int LeftOnBase, bool IsByWalked = false, bool IsWalkOff = false)
{
    /// From so many more runs on a later half weighs more than the one that has cost the lead, as long as one swing might still have tied the match.
    const int ClearlyMore = 3, OneSwing = 4;

    public static TurningHalf? Of(Game match)
    {
        // Who never scored hasn't lost on the few runs of the others.
        bool lacksRuns = match is { playerScore: 0, rivalScore: <= OneSwing };
        List<Inning> played = match.innings.FindAll(half => half.atBats.Count > 0 && (half.isPlayerTurn || !lacksRuns));
        // What her team has caught up with hasn't decided anything.
        int level = played.FindLastIndex(half => half.EndSituation is { IsPlayerLosing: false });
        if (played.Where((half, i) => half.isPlayerTurn || i > level || level == played.Count - 1).MaxBy(FallIn) is not { } turn) return null;
        // Nobody believes that two runs have turned a match in which seven came later.
        int lost = turn.isPlayerTurn ? 0 : turn.Runs;
        var half = played.SkipWhile(half => half != turn)
            .Where(half => !half.isPlayerTurn && half.Runs >= lost + ClearlyMore && half.StartSituation is not { IsPlayerLosing: true, PointDiff: > OneSwing })
            .MaxBy(half => half.Runs) ?? turn;
        return new(half.number, half.isPlayerTurn, half.Runs, half.EndSituation!.NumOfBaseRunner, HasWalkedIn(half),
            half is { isPlayerTurn: false, IsTop: false } && Match.MatchCommon.IsDecidingInning(half.number) && match.IsLose);
    }

    // Who stands nearest to home comes in first. Where somebody has made an error, that was it.
    static bool HasWalkedIn(Inning half)
    {
        ulong[] walked = [.. half.atBats.Where(atBat => atBat.IsWalk() && atBat.IsIntentionalWalk()).Select(atBat => atBat.Batter.memberId)];
        return walked.Length > 0 && !half.atBats.Exists(atBat => atBat.IsError())
            && half.atBats.Exists(atBat => atBat.BeforeGameSituation!.baseSituation.Runners.Take(atBat.Point()).Any(walked.Contains));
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
        : Localize.I.Format(Runs == 0 ? "MatchResultLostClose"
            : IsWalkOff ? "MatchResultLostWalkOff"
            : IsByWalked ? "MatchResultLostWalked" : "MatchResultLostRuns", Inning, Runs);
}
