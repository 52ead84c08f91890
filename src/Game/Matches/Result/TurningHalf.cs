using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// The half that decided a lost match.
/// <param name="IsOwn">The player's team was at bat, and left this many runners on base.</param>
/// <param name="IsTop">The visitors were at bat.</param>
/// <param name="IsByWalked">A runner scored who had been walked intentionally.</param>
/// <param name="IsWalkOff">It ended with the winning run of the match.</param>
public sealed record TurningHalf(int Inning, bool IsOwn, int Runs, int LeftOnBase, bool IsByWalked = false, bool IsWalkOff = false, bool IsTop = false)
{
    /// A later half counts more than the one that cost the lead if it had this many more runs, and if one swing could still have
    /// tied the match before it.
    const int ClearlyMore = 3, OneSwing = 4;

    public static TurningHalf? Of(Game match)
    {
        // A team that scored no run lost because of its batting, if the rival scored only a few.
        bool lacksRuns = match is { playerScore: 0, rivalScore: <= OneSwing };
        List<Inning> played = match.innings.FindAll(half => half.atBats.Count > 0 && (half.isPlayerTurn || !lacksRuns));
        // What the team has made up for later hasn't decided the match.
        if (played.MaxBy(half => BestIn(half) - played.SkipWhile(other => other != half).Max(EndOf)) is not { } turn) return null;
        // Two runs haven't decided a match in which seven came later.
        int lost = turn.isPlayerTurn ? 0 : turn.Runs;
        var half = played.SkipWhile(half => half != turn)
            .Where(half => !half.isPlayerTurn && half.Runs >= lost + ClearlyMore && half.StartSituation is not { IsPlayerLosing: true, PointDiff: > OneSwing })
            .MaxBy(half => half.Runs) ?? turn;
        // Everybody remembers the most runners left on base, and the last of these halves.
        if (half.isPlayerTurn)
            half = played.Where(half => half is { isPlayerTurn: true, Runs: 0, EndSituation.NumOfBaseRunner: > 0 })
                .OrderByDescending(half => half.EndSituation!.NumOfBaseRunner).ThenByDescending(half => half.number).FirstOrDefault() ?? half;
        return new(half.number, half.isPlayerTurn, half.Runs, half.EndSituation!.NumOfBaseRunner, HasWalkedIn(half),
            half is { isPlayerTurn: false, IsTop: false } && half == played[^1] && Match.MatchCommon.IsDecidingInning(half.number) && match.IsLose,
            half.IsTop);
    }

    // On a walk with full bases, the runner closest to home scores. If there was an error in the half, that is the reason
    // instead.
    static bool HasWalkedIn(Inning half)
    {
        ulong[] walked = [.. half.atBats.Where(atBat => atBat.IsWalk() && atBat.IsIntentionalWalk()).Select(atBat => atBat.Batter.memberId)];
        return walked.Length > 0 && !half.atBats.Exists(atBat => atBat.IsError())
            && half.atBats.Exists(atBat => atBat.BeforeGameSituation!.baseSituation.Runners.Take(atBat.Point()).Any(walked.Contains));
    }

    /// The chance to win at the best moment of the half. Full bases without a run cost as much as a home run by the rival.
    static double BestIn(Inning half) => half.atBats.Max(atBat => ChanceIn(half, atBat.BeforeGameSituation!));

    static double EndOf(Inning half) => ChanceIn(half, half.EndSituation!);

    static double ChanceIn(Inning half, GameSituation now)
    {
        double chance = new MatchMoment(now, new Match.AtBatDrama.Inning(half.number, half.IsTop).HalfIndex).Chance;
        return half.isPlayerTurn ? chance : 1 - chance;
    }

    /// In Japanese, "5回" alone could also mean "five times".
    public string Words => IsOwn ? Localize.I.Format(LeftOnBase > 0 ? "MatchResultLostLeftOnBase" : "MatchResultLostQuiet", Inning, LeftOnBase,
            Localize.I.Get(IsTop ? "MatchFieldTop" : "MatchFieldBottom"))
        : Localize.I.Format(Runs == 0 ? "MatchResultLostClose"
            : IsWalkOff ? "MatchResultLostWalkOff"
            : IsByWalked ? "MatchResultLostWalked" : "MatchResultLostRuns", Inning, Runs);
}
