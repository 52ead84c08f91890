namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// What her day gives to tell of a batter in one short line. Most have no story, and what <see cref="Feats"/> has is told by itself.
public static class BatterStory
{
    const int Streak = 2, Tries = 2;

    /// <returns>The key of the line, which takes her name.</returns>
    public static string? Of(IUsableAtBat next)
    {
        var team = next.IsPlayerTurn ? Context.GameData!.playerTeam : Context.GameData!.rivalTeam;
        var day = team.GetMember(next.Batter.memberId)?.battingHistory.GetAtBatWithoutStealBase(int.MaxValue) ?? [];
        if (day.Count < Streak || Feats.OfBatter(next) != null) return null;
        return day.Exists(one => one.IsHomeRun()) ? "MatchFieldStoryHomer"
            : day.TakeLast(Streak).All(one => one.IsHit()) ? "MatchFieldStoryStreak"
            : next.IsPlayerTurn && next.AfterGameSituation.NumOfBaseRunner > 0 && day.Count == Tries && day.TrueForAll(one => one.IsOut()) ? "MatchFieldStoryThirdTry"
            : null;
    }
}
