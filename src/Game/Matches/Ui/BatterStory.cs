namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Model;

/// A short line about a batter's results in this match. Most batters have none; what <see cref="Feats"/> finds is shown
/// separately.
public static class BatterStory
{
    const string Homer = "MatchFieldStoryHomer";

    const int Streak = 2, Tries = 2, Cleanup = 4, Opening = 3;

    /// Other reasons to watch a batter, which also work in her first turn: what she is known for, and what she may begin.
    public static IEnumerable<string> ReasonsToWatch(IUsableAtBat next)
    {
        if (Of(next) is { } story) yield return story;
        if (IsSlugger(next)) yield return "MatchFieldStorySlugger";
        if (IsCleanup(next)) yield return "MatchFieldStoryCleanup";
        var now = next.AfterGameSituation;
        if (!next.IsPlayerTurn || now.outCount > 0) yield break;
        if (now.NumOfBaseRunner > 0) yield return "MatchFieldStoryRally";
        else if (next.InningNumber > Opening && !now.IsPlayerWinning && Context.LogicCore.CurrentInning().inningScore == 0)
            yield return "MatchFieldStoryLeadoff";
    }

    /// There are runners on base, and one swing of hers could bring several of them home. Also works for an at-bat that is over.
    public static bool IsFeared(IUsableAtBat next) => IsCleanup(next) || IsSlugger(next);

    static bool IsCleanup(IUsableAtBat next) => (next.Batter.LuaModel?.battingOrder ?? next.BattingOrder) == Cleanup;
    static bool IsSlugger(IUsableAtBat next) =>
        StatusRanks.Of((int)(next.Batter.LuaModel?.Power ?? next.Batter.PlayerCharacter?.FielderStatus?.power ?? 0)) >= StatusRank.A;

    /// <returns>The text key of the line, with a placeholder for her name.</returns>
    public static string? Of(IUsableAtBat next)
    {
        var team = next.IsPlayerTurn ? Context.GameData!.playerTeam : Context.GameData!.rivalTeam;
        var day = team.GetMember(next.Batter.memberId)?.battingHistory.GetAtBatWithoutStealBase(int.MaxValue) ?? [];
        if (day.Count < Streak || Feats.OfBatter(next) != null) return null;
        return day.Exists(one => one.IsHomeRun()) ? Homer
            : day.TakeLast(Streak).All(one => one.IsHit()) ? "MatchFieldStoryStreak"
            : next.IsPlayerTurn && next.AfterGameSituation.NumOfBaseRunner > 0 && day.Count == Tries && day.TrueForAll(one => one.IsOut())
                ? "MatchFieldStoryThirdTry" : null;
    }
}
