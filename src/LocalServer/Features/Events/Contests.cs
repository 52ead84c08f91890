using Quorvin.Model.Master;
using TeamContest = Quorvin.Model.TeamContest;
using TeamContestBattle = Quorvin.Model.Master.TeamContestBattle;

namespace Quorvin.LocalServer;

/// Red and white: half of all schools on each side, and everyday play scores.
sealed class Contests : Feature
{
    const int Teams = 2, Shown = 10;
    const int BattlesADay = 2, DaysBetween = 2;

    public Contests()
    {
        Get("/team_contests", c => new CurrentTeamContest { contest = Events.RoundOf(c, WeeklyEvent.Contest) is { } round ? ContestOf(c, round) : null });
        Get("/team_contests/{0}", Battles);
        Get("/team_contests/{0}/battles/{1}/rankings", Scores);
        Post("/team_contests/{0}/entry", Enter);
        Post("/team_contests/{0}/rewards", c => Events.TakeRewards(c, RoundOf(c)));
    }

    /// What counts everywhere.
    public static void Count(Call c, TeamContestBattleType type, int amount) => Count(c, type, amount, _ => true);

    /// A match on the steps, or one that was skipped.
    public static void CountMatch(Call c, OrivelleStairsGameStage stage, bool won, int homeruns, int cheers, IEnumerable<MatchReward>? finds)
    {
        Count(c, TeamContestBattleType.TotalHomerun, homeruns, battle => battle.target1 == $"{stage.id}");
        Count(c, TeamContestBattleType.StageClear, won ? 1 : 0, battle => battle.target1 == $"{stage.id}");
        Count(c, TeamContestBattleType.StageMatchGrade, cheers, battle => battle.target1 == $"{stage.id}");
        foreach (var find in finds ?? [])
            Count(c, TeamContestBattleType.GetItem, find.quantity, battle => battle.target1 == $"{stage.chapterId}" && battle.target2 == find.giftableType
                && battle.target3 == $"{find.giftableId}");
    }

    static void Count(Call c, TeamContestBattleType type, int amount, Func<TeamContestBattle, bool> isMeant)
    {
        if (amount <= 0 || c.Save.Events.contest is not { teamId: not 0 } entry) return;
        var round = new EventRound(WeeklyEvent.Contest, entry.round);
        if (!round.IsOn(c.Now)) return;
        foreach (var battle in BattlesOf(round).Where(battle => battle.Type == type && StartOf(round, battle) <= c.Now && isMeant(battle)))
            entry.progress[battle.id] = entry.progress.GetValueOrDefault(battle.id) + amount;
    }

    static EventRound RoundOf(Call c) => Events.RoundOf(c, WeeklyEvent.Contest, c.Number(0));

    static EventBook.ContestEntry EntryOf(Call c, EventRound round) => Events.EntryOf<EventBook.ContestEntry>(c, round);

    static IEnumerable<TeamContestBattle> BattlesOf(EventRound round) =>
        Master.TeamContestBattle.Where(battle => battle.teamContestId == round.Number).OrderBy(battle => battle.orderNumber);

    static long StartOf(EventRound round, TeamContestBattle battle) =>
        round.StartAt + (battle.orderNumber - 1) / BattlesADay * DaysBetween * TimeSpan.SecondsPerDay;

    static int RedOf(EventRound round) => round.Number * Teams - 1;

    /// The scores are told from the third day on, hour by hour.
    static long DisclosureOf(EventRound round) => round.StartAt + DaysBetween * TimeSpan.SecondsPerDay;

    static TeamContest ContestOf(Call c, EventRound round)
    {
        var entry = EntryOf(c, round);
        return new()
        {
            teamContestId = round.Number, startAt = (ulong)round.StartAt, endAt = (ulong)round.EndAt,
            totalProgressUpdateStartAt = (ulong)DisclosureOf(round), totalProgressUpdatedAt = (ulong)round.ToldAt(c.Now),
            isAggregated = round.IsCounted(c.Now), teamId = entry.teamId, isReceived = entry.receivedAt != 0, totalPoints = PointsOf(c, round, entry),
        };
    }

    // Each battle gives its points to the side that is ahead.
    static List<TeamContestTotalPoint> PointsOf(Call c, EventRound round, EventBook.ContestEntry entry)
    {
        int red = RedOf(round);
        var points = new Dictionary<int, int> { [red] = 0, [red + 1] = 0 };
        foreach (var battle in BattlesOf(round).Where(battle => StartOf(round, battle) <= c.Now)) points[WinnerOf(c, round, battle, entry)] += battle.point;
        return [.. points.Select(team => new TeamContestTotalPoint { teamId = team.Key, point = (ulong)team.Value })];
    }

    static int WinnerOf(Call c, EventRound round, TeamContestBattle battle, EventBook.ContestEntry entry)
    {
        int red = RedOf(round);
        return ProgressOf(c, round, battle, entry, red) >= ProgressOf(c, round, battle, entry, red + 1) ? red : red + 1;
    }

    static long ProgressOf(Call c, EventRound round, TeamContestBattle battle, EventBook.ContestEntry entry, int team) =>
        MembersOf(c, round, battle, team).Sum(member => (long)member.Progress) + (entry.teamId == team ? entry.progress.GetValueOrDefault(battle.id) : 0);

    // Half of all schools, drawn anew for each contest.
    static IEnumerable<(OtherSchool School, int Progress)> MembersOf(Call c, EventRound round, TeamContestBattle battle, int team)
    {
        var plan = Events.PlanOf(c).contest;
        long start = StartOf(round, battle);
        double share = Contenders.ShareAt(Math.Clamp((double)(round.ToldAt(c.Now) - start) / (round.EndAt - start), 0, 1));
        return c.Content.OtherSchools.All.OrderBy(school => Contenders.Lot(round, school.Id))
            .Where((_, place) => place % Teams == (team == RedOf(round) ? 0 : 1))
            .Select(school => (school, (int)(plan.averages[$"{battle.Type}"] * Zeal(school) * share)));

        double Zeal(OtherSchool school) => plan.least + (plan.most - plan.least) * Contenders.Lot(round, school.Id, battle.orderNumber);
    }

    static TeamContestBattles Battles(Call c)
    {
        var round = RoundOf(c);
        var entry = EntryOf(c, round);
        int red = RedOf(round);
        return new()
        {
            youthRankAtEntry = entry.youthRank,
            totalProgressUpdatedAt = (ulong)round.ToldAt(c.Now),
            totalPoints = PointsOf(c, round, entry),
            battles = [.. BattlesOf(round).Select(battle =>
            {
                int[] others = [.. MembersOf(c, round, battle, entry.teamId == 0 ? red : entry.teamId).Select(member => member.Progress).OrderDescending()];
                int own = entry.progress.GetValueOrDefault(battle.id);
                return new Model.TeamContestBattle
                {
                    teamContestBattleId = battle.id, progress = (ulong)own, startAt = (ulong)StartOf(round, battle),
                    totalProgresses = [.. new[] { red, red + 1 }.Select(team => new TeamContestBattleProgress
                    {
                        teamId = team, progress = (ulong)ProgressOf(c, round, battle, entry, team),
                    })],
                    ranking = new()
                    {
                        rank = own == 0 ? 0 : 1 + others.Count(other => other > own),
                        borderProgress = others[Math.Max(0, battle.aggregateUserCount - 1)],
                    },
                };
            })],
        };
    }

    static TeamContestScores Scores(Call c)
    {
        var (round, entry) = (RoundOf(c), EntryOf(c, RoundOf(c)));
        var battle = BattlesOf(round).FirstOrDefault(battle => battle.id == c.Number(1)) ?? throw new Refusal(Reason.NotPossible);
        int red = RedOf(round);
        return new() { scores = [ScoreOf(c, round, battle, entry, red), ScoreOf(c, round, battle, entry, red + 1)] };
    }

    static TeamContestScore ScoreOf(Call c, EventRound round, TeamContestBattle battle, EventBook.ContestEntry entry, int team)
    {
        List<(OtherSchool? School, int Progress)> lines = [.. MembersOf(c, round, battle, team)
            .Select(member => ((OtherSchool?)member.School, member.Progress))];
        int own = entry.progress.GetValueOrDefault(battle.id);
        if (entry.teamId == team && own > 0) lines.Insert(0, (null, own));
        lines = [.. lines.OrderByDescending(line => line.Progress)];
        return new()
        {
            teamId = team,
            borderProgress = lines[Math.Min(lines.Count, battle.aggregateUserCount) - 1].Progress,
            rankings = [.. lines.Take(Shown).Select(line => LineOf(c, line.School, line.Progress, 1 + lines.Count(other => other.Progress > line.Progress)))],
        };
    }

    static TeamContestScoreLine LineOf(Call c, OtherSchool? school, int progress, int rank)
    {
        var user = c.Save.User;
        int captain = school == null ? c.Save.Cards.Look(c.Save.Team.CaptainId)?.characterId ?? 0
            : c.Content.OtherSchools.TeamOf(school, school.Strength).GetCaptain()?.skinCharacterId ?? 0;
        return new()
        {
            rank = rank, progress = progress, captainCharacterId = captain, uniform = school?.Roster.Uniform,
            schoolName = school?.Name ?? user.schoolName, schoolSuffix = school?.Suffix ?? user.schoolSuffix,
            userName = school == null ? user.fullName : Master.CharacterProfile.Get(Master.Character.Get(captain)?.characterProfileId ?? 0)?.FullName ?? "",
        };
    }

    // 0 leaves it to a draw. Nobody can change sides.
    static TeamContestEntry Enter(Call c)
    {
        var (round, team) = (RoundOf(c), c.Number("teamId"));
        var entry = EntryOf(c, round);
        int red = RedOf(round);
        Refusal.Unless(round.IsOn(c.Now) && (team == TeamContest.RandomEntryTeamId || team == red || team == red + 1), Reason.NoEvent);
        if (entry.teamId == 0)
            (entry.teamId, entry.youthRank) = (team == TeamContest.RandomEntryTeamId ? red + c.Random.Next(Teams) : team, c.Save.User.youthRank);
        return new() { teamId = entry.teamId };
    }

    /// For the contest, and for each battle that the side has won with the school's help.
    public static IEnumerable<GiftableReward> RewardsFor(Call c, EventBook.ContestEntry entry)
    {
        if (entry.teamId == 0) return [];
        var round = new EventRound(WeeklyEvent.Contest, entry.round);
        var contest = new TeamContest { teamContestId = round.Number, isAggregated = true, totalPoints = PointsOf(c, round, entry) };
        bool won = contest.CheckRedTeamLead() == TeamContestTeam.IsRed(entry.teamId);
        return
        [
            .. Master.TeamContestReward.Where(row => row.teamId == entry.teamId && row.isWin == won).Select(row => new GiftableReward(row)),
            .. BattlesOf(round).Where(battle => entry.progress.ContainsKey(battle.id) && WinnerOf(c, round, battle, entry) == entry.teamId)
                .SelectMany(battle => Master.TeamContestBattleReward.GetByBattleId(battle.id)).Select(row => new GiftableReward(row)),
        ];
    }
}
