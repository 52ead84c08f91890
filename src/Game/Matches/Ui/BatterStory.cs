namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Model;

/// What her day gives to tell of a batter in one short line. Most have no story, and what <see cref="Feats"/> has is told by itself.
public static class BatterStory
{
    const string Homer = "MatchFieldStoryHomer";

    const int Streak = 2, Tries = 2, Cleanup = 4, Opening = 3;

    /// The same from her first turn on: also what she is known for, and what may begin with her.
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

    /// With somebody on base, one swing of hers brings several home. Also true of an at-bat that is over.
    public static bool IsFeared(IUsableAtBat next) => IsCleanup(next) || IsSlugger(next);

    static bool IsCleanup(IUsableAtBat next) => (next.Batter.LuaModel?.battingOrder ?? next.BattingOrder) == Cleanup;
    static bool IsSlugger(IUsableAtBat next) =>
        StatusRanks.Of((int)(next.Batter.LuaModel?.Power ?? next.Batter.PlayerCharacter?.FielderStatus?.power ?? 0)) >= StatusRank.A;

    /// <returns>The key of the line, which takes her name.</returns>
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
