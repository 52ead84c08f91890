/*
 * Connects the contest's requests and the game's activities to a ContestBook, which does the
 * calculation. Requests pass through RoundOf and Open, which creates the school's entry if needed.
 * Activities go through Count, which uses only an entry that already exists and has a side.
 * Rewards are paid by Events, which calls back RewardsFor.
 */
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Red against white, with half of all schools on each side. Normal activities bring points.
sealed class Contests : Feature
{
    public Contests()
    {
        Get("/team_contests", c => new CurrentTeamContest { contest = Events.RoundOf(c, WeeklyEvent.Contest) is { } round ? Open(c, round).Contest : null });
        Get("/team_contests/{0}", c => Open(c, RoundOf(c)).Standings);
        Get("/team_contests/{0}/battles/{1}/rankings", c => Open(c, RoundOf(c)).ScoresIn(c.Number(1)));
        Post("/team_contests/{0}/entry", c => Open(c, RoundOf(c)).Join(c.Number("teamId")));
        Post("/team_contests/{0}/rewards", c => Events.TakeRewards(c, RoundOf(c)));
    }

    static EventRound RoundOf(Call c) => Events.RoundOf(c, WeeklyEvent.Contest, c.Number(0));

    /// <summary>
    /// Even a plain read may create the entry here and deliver older rewards, because
    /// Events.EntryOf does both.
    /// </summary>
    static ContestBook Open(Call c, EventRound round) => new(c, round, Events.EntryOf<EventBook.ContestEntry>(c, round));

    /// Counts activities of all kinds.
    public static void Count(Call c, TeamContestBattleType type, int amount) => Count(c, type, amount, _ => true);

    /// Counts a match on the steps, including skipped ones.
    public static void CountMatch(Call c, OrivelleStairsGameStage stage, bool won, int homeruns, int cheers, IEnumerable<MatchReward>? finds)
    {
        Count(c, TeamContestBattleType.TotalHomerun, homeruns, battle => battle.target1 == $"{stage.id}");
        // A match that wasn't won counts 0, which Count ignores.
        Count(c, TeamContestBattleType.StageClear, won ? 1 : 0, battle => battle.target1 == $"{stage.id}");
        Count(c, TeamContestBattleType.StageMatchGrade, cheers, battle => battle.target1 == $"{stage.id}");
        // Items are matched by the chapter of the stage, not by the stage itself as above.
        foreach (var find in finds ?? [])
            Count(c, TeamContestBattleType.GetItem, find.quantity, battle => battle.target1 == $"{stage.chapterId}" && battle.target2 == find.giftableType
                && battle.target3 == $"{find.giftableId}");
    }

    static void Count(Call c, TeamContestBattleType type, int amount, Func<Model.Master.TeamContestBattle, bool> isMeant)
    {
        // Without a side nothing is counted, and no entry is created. The round comes from the
        // entry, so one left from an earlier contest fails the IsOn check.
        if (amount <= 0 || c.Save.Events.contest is not { teamId: not 0 } entry) return;
        var round = new EventRound(WeeklyEvent.Contest, entry.round);
        if (round.IsOn(c.Now)) new ContestBook(c, round, entry).Count(type, amount, isMeant);
    }

    /// <summary>
    /// A school that never chose a side gets nothing.
    /// </summary>
    public static IEnumerable<GiftableReward> RewardsFor(Call c, EventBook.ContestEntry entry) =>
        entry.teamId == 0 ? [] : new ContestBook(c, new(WeeklyEvent.Contest, entry.round), entry).Prizes;
}
