/*
 * Carries a match from its start to its rewards across two requests. A mode calls Begin, which
 * stores the match in the save; the gameset request later takes it out, replays it, counts
 * missions and hands the outcome to the settler registered for that mode. The save's single
 * PendingMatch is the only link between the two, so another Begin replaces a match that hasn't
 * ended.
 */
using Quorvin.Lua;
using Quorvin.Match;

namespace Quorvin.LocalServer;

/// Ends matches: the server replays each one, counts it, and calculates the rewards of its mode.
sealed class Matches : Feature
{
    const int AllElements = 4;

    public Matches()
    {
        Post("/match/gameset", End);
        Get("/match/rival", c => RivalOf(c) is { } school ? new MatchRival { schoolName = school.Name } : null);
    }

    /// The captain of the opponents in the current match.
    static OtherSchool? RivalOf(Call c)
    {
        if (c.Save.PendingMatch?.Rival.order.GetCaptain() is not { } captain) return null;
        // The skin's profile goes first; without a row for the skin, the captain's own character
        // decides.
        int girl = Master.Character.Get(captain.skinCharacterId)?.characterProfileId ?? captain.Character.CharacterProfileId;
        return c.Content.OtherSchools.All.FirstOrDefault(school => school.Roster.Captain == girl);
    }

    /// Saves the match until its result arrives, and returns it.
    /// <param name="id">The match's id in its mode.</param>
    public static MatchStart Begin(Call c, MatchCommon.MatchType mode, int id, MatchStart start)
    {
        c.Save.PendingMatch = new() { mode = mode, id = id, startedAt = c.Now, start = start };
        return start;
    }

    static MatchGameSetContent End(Call c)
    {
        if (c.Save.PendingMatch is not { } match || !c.Server.Settlers.TryGetValue(match.mode, out var settle)) throw new Refusal(Reason.NoPendingMatch);
        // Cleared before the replay, so a repeated request is refused instead of being rewarded
        // again. A mode without a settler is refused earlier and keeps its match.
        c.Save.PendingMatch = null;
        var outcome = Judge(c, match);
        Count(c, match, outcome);
        return settle(c, match, outcome);
    }

    public static void Count(Call c, PendingMatch match, MatchOutcome outcome)
    {
        Missions.Count(c, MissionType.MatchPlay);
        if (outcome.Won) Missions.Count(c, MissionType.MatchWin);
        foreach (var feat in outcome.Feats) Missions.Count(c, feat);
        // The indexer throws on a missing key, so Cheered needs an entry for these four plays even
        // when the count is zero.
        Missions.Count(c, MissionType.Hit, outcome.Cheered[CheeredPlays.Hits]);
        Missions.Count(c, MissionType.Homerun, outcome.Cheered[CheeredPlays.Homeruns]);
        Missions.Count(c, MissionType.Steal, outcome.Cheered[CheeredPlays.Steals]);
        Missions.Count(c, MissionType.Strikeout, outcome.Cheered[CheeredPlays.Strikeouts]);
        // Taken from the line-up stored at the start, since the team in the save may have changed.
        var starters = match.Own.order.characters.Where(member => member.battingOrder <= MyOrder.StartingMemberOrderMax)
            .Select(member => Master.Character.Get(member.characterId)!).ToList();
        foreach (var starter in starters) Missions.Count(c, MissionType.CharacterMatchPlay, 1, starter.characterProfileId);
        if (outcome.Won && starters.DistinctBy(starter => starter.Element).Count() == AllElements) Missions.Count(c, MissionType.WinOfAllElements);
    }

    // Replays the match with the player's orders. The score that the game reports is ignored.
    static MatchOutcome Judge(Call c, PendingMatch match)
    {
        try
        {
            var report = c.Server.Umpire.Play(GameJson.Write(match.start), c.Read("operationHistory", ""));
            // A score that wasn't sent defaults to the replayed one and causes no warning. If the
            // game sends 4-2 after a replay of 3-2, that is logged and 3-2 counts.
            var (player, rival) = (c.Read("playerScore", report.PlayerScore), c.Read("rivalScore", report.RivalScore));
            if ((player, rival) != (report.PlayerScore, report.RivalScore))
                Log.Warning($"[Match] {match.mode} {match.id}: the game says {player}-{rival}, but it was {report.PlayerScore}-{report.RivalScore}");
            return MatchOutcome.Of(report);
        }
        catch (LuaException e)
        {
            Log.Error($"[Match] {match.mode} {match.id}: {e.Message}");
            throw new Refusal(Reason.NotPossible);
        }
    }
}
