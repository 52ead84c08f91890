/*
 * Works out a contest between two sides on request, from the round, the clock and the player's
 * entry. OthersIn derives the progress of the other schools, ProgressOf adds the player's own,
 * WinnerOf compares the sides, and Points sums the won battles for Contest, Standings and Prizes.
 * Only Join and Count change anything, and both write to the entry. Join has to come first,
 * because Contests passes activities on only for an entry that has a side.
 */
using Quorvin.Model.Master;
using TeamContest = Quorvin.Model.TeamContest;
using TeamContestBattle = Quorvin.Model.Master.TeamContestBattle;

namespace Quorvin.LocalServer;

/// The current state of a contest: its battles, with the scores of the player's school and of all others.
sealed class ContestBook(Call c, EventRound round, EventBook.ContestEntry entry)
{
    const int Sides = 2, Shown = 10;
    const int BattlesAtOnce = 2, DaysBetween = 2;

    /// <param name="School">Null for the player's own.</param>
    readonly record struct Line(OtherSchool? School, int Progress);

    /// <summary>
    /// Each round has its own pair of side numbers: 1 and 2 in round 1, 5 and 6 in round 3. Red is
    /// the odd one.
    /// </summary>
    int Red => round.Number * Sides - 1;
    int White => Red + 1;

    IEnumerable<TeamContestBattle> Battles =>
        Master.TeamContestBattle.Where(battle => battle.teamContestId == round.Number).OrderBy(battle => battle.orderNumber);

    /// The scores are public from the third day on, and updated every hour.
    long DisclosedAt => round.StartAt + DaysBetween * TimeSpan.SecondsPerDay;

    /// <summary>
    /// The integer division lets battles begin in pairs: order numbers 1 and 2 with the round, 3
    /// and 4 after (3 - 1) / 2 * 2 = 2 days, 5 and 6 after 4 days.
    /// </summary>
    long StartOf(TeamContestBattle battle) => round.StartAt + (battle.orderNumber - 1) / BattlesAtOnce * DaysBetween * TimeSpan.SecondsPerDay;

    public TeamContest Contest => new()
    {
        teamContestId = round.Number, startAt = (ulong)round.StartAt, endAt = (ulong)round.EndAt,
        totalProgressUpdateStartAt = (ulong)DisclosedAt, totalProgressUpdatedAt = (ulong)round.ToldAt(c.Now),
        isAggregated = round.IsCounted(c.Now), teamId = entry.teamId, isReceived = entry.receivedAt != 0, totalPoints = Points,
    };

    // The points of each battle go to the side that is ahead.
    List<TeamContestTotalPoint> Points
    {
        get
        {
            // Both sides start at 0, so that a side without a win is still listed and the addition
            // finds its key.
            var points = new Dictionary<int, int> { [Red] = 0, [White] = 0 };
            // Battles that haven't begun must be left out, because WinnerOf names a side for them
            // too.
            foreach (var battle in Battles.Where(battle => StartOf(battle) <= c.Now)) points[WinnerOf(battle)] += battle.point;
            return [.. points.Select(team => new TeamContestTotalPoint { teamId = team.Key, point = (ulong)team.Value })];
        }
    }

    /// <summary>
    /// A tie goes to Red.
    /// </summary>
    int WinnerOf(TeamContestBattle battle) => ProgressOf(battle, Red) >= ProgressOf(battle, White) ? Red : White;

    /// <summary>
    /// Summed as long, since the total of many schools may exceed an int. An entry without a side
    /// (teamId 0) adds to neither team.
    /// </summary>
    long ProgressOf(TeamContestBattle battle, int team) =>
        OthersIn(battle, team).Sum(other => (long)other.Progress) + (entry.teamId == team ? OwnIn(battle) : 0);

    int OwnIn(TeamContestBattle battle) => entry.progress.GetValueOrDefault(battle.id);

    // The schools are divided randomly for each contest.
    IEnumerable<Line> OthersIn(TeamContestBattle battle, int team)
    {
        var plan = Events.PlanOf(c).contest;
        long start = StartOf(battle);
        // The share depends on how much of the time from the battle's start to the round's end had
        // passed at the last update, not now. With a start on day 2, an end on day 7 and an update
        // at day 4.5 it is ShareAt(0.5). Clamp covers updates before the start or after the end.
        double share = Contenders.ShareAt(Math.Clamp((double)(round.ToldAt(c.Now) - start) / (round.EndAt - start), 0, 1));
        // In the order of their lots, places 0, 2, 4 go to Red and 1, 3, 5 to White, so no school
        // is on both sides. The list is sorted anew on each call, so a school's lot must stay the
        // same throughout the round.
        return c.Content.OtherSchools.All.OrderBy(school => Contenders.Lot(round, school.Id))
            .Where((_, place) => place % Sides == (team == Red ? 0 : 1))
            .Select(school => new Line(school, (int)(plan.averages[$"{battle.Type}"] * Zeal(school) * share)));

        // Differs by school and battle. With least 0.5 and most 1.5, a lot of 0.25 gives 0.75
        // times the average.
        double Zeal(OtherSchool school) => plan.least + (plan.most - plan.least) * Contenders.Lot(round, school.Id, battle.orderNumber);
    }

    public TeamContestBattles Standings => new()
    {
        youthRankAtEntry = entry.youthRank,
        totalProgressUpdatedAt = (ulong)round.ToldAt(c.Now),
        totalPoints = Points,
        battles = [.. Battles.Select(StandingOf)],
    };

    Model.TeamContestBattle StandingOf(TeamContestBattle battle)
    {
        // Holds only the other schools, highest first, so the player's rank is 1 plus those
        // strictly ahead, or 0 without progress. The border is the progress at place
        // aggregateUserCount, which is one less as an index. Before joining, Red's schools are
        // shown.
        int[] others = [.. OthersIn(battle, entry.teamId == 0 ? Red : entry.teamId).Select(other => other.Progress).OrderDescending()];
        int own = OwnIn(battle);
        return new()
        {
            teamContestBattleId = battle.id, progress = (ulong)own, startAt = (ulong)StartOf(battle),
            totalProgresses = [.. new[] { Red, White }.Select(team => new TeamContestBattleProgress
            {
                teamId = team, progress = (ulong)ProgressOf(battle, team),
            })],
            ranking = new()
            {
                rank = own == 0 ? 0 : 1 + others.Count(other => other > own),
                borderProgress = others[Math.Max(0, battle.aggregateUserCount - 1)],
            },
        };
    }

    /// The best schools of both sides in one battle.
    public TeamContestScores ScoresIn(int battleId)
    {
        // Searches only this contest's battles, so the id of a battle from another contest is
        // refused.
        var battle = Battles.FirstOrDefault(battle => battle.id == battleId) ?? throw new Refusal(Reason.NotPossible);
        return new() { scores = [ScoreOf(battle, Red), ScoreOf(battle, White)] };
    }

    TeamContestScore ScoreOf(TeamContestBattle battle, int team)
    {
        int own = OwnIn(battle);
        IEnumerable<Line> all = OthersIn(battle, team);
        // The sort below is stable, so the player's line stays ahead of schools with equal
        // progress.
        if (entry.teamId == team && own > 0) all = all.Prepend(new(null, own));
        // Equal progress shares a rank: 50, 40, 40, 30 become 1, 2, 2, 4. The border is the last
        // line if there are fewer than aggregateUserCount.
        List<Line> lines = [.. all.OrderByDescending(line => line.Progress)];
        return new()
        {
            teamId = team,
            borderProgress = lines[Math.Min(lines.Count, battle.aggregateUserCount) - 1].Progress,
            rankings = [.. lines.Take(Shown).Select(line => Told(line, 1 + lines.Count(other => other.Progress > line.Progress)))],
        };
    }

    TeamContestScoreLine Told(Line line, int rank)
    {
        var (school, user) = (line.School, c.Save.User);
        // The player's captain comes from the saved team, another school's from the team built for
        // its strength. 0 means that none was found.
        int captain = school == null ? c.Save.Cards.Look(c.Save.Team.CaptainId)?.characterId ?? 0
            : c.Content.OtherSchools.TeamOf(school, school.Strength).GetCaptain()?.skinCharacterId ?? 0;
        return new()
        {
            rank = rank, progress = line.Progress, captainCharacterId = captain, uniform = school?.Roster.Uniform,
            schoolName = school?.Name ?? user.schoolName, schoolSuffix = school?.Suffix ?? user.schoolSuffix,
            userName = school == null ? user.fullName : Master.CharacterProfile.Get(Master.Character.Get(captain)?.characterProfileId ?? 0)?.FullName ?? "",
        };
    }

    /// Counts an action of the school in all battles that have begun.
    public void Count(TeamContestBattleType type, int amount, Func<TeamContestBattle, bool> isMeant)
    {
        // The first count creates the battle's key, and Prizes takes that key as the school's
        // help. Contests drops amounts of 0 or less beforehand, so they don't earn a reward.
        foreach (var battle in Battles.Where(battle => battle.Type == type && StartOf(battle) <= c.Now && isMeant(battle)))
            entry.progress[battle.id] = OwnIn(battle) + amount;
    }

    /// 0 chooses a random side. The side can't be changed.
    public TeamContestEntry Join(int team)
    {
        Refusal.Unless(round.IsOn(c.Now) && (team == TeamContest.RandomEntryTeamId || team == Red || team == White), Reason.NoEvent);
        // Only the first call sets the side and notes the youth rank. Later calls just return the
        // side already taken, whatever they ask for.
        if (entry.teamId == 0)
            (entry.teamId, entry.youthRank) = (team == TeamContest.RandomEntryTeamId ? Red + c.Random.Next(Sides) : team, c.Save.User.youthRank);
        return new() { teamId = entry.teamId };
    }

    /// The rewards for the contest, and for each battle that the side has won with the school's help.
    public IEnumerable<GiftableReward> Prizes
    {
        get
        {
            // The side has won if "Red leads" and "the school is Red" are both true or both false.
            // For a White school, a Red lead gives true == false, a defeat.
            bool won = new TeamContest { teamContestId = round.Number, isAggregated = true, totalPoints = Points }.CheckRedTeamLead()
                == TeamContestTeam.IsRed(entry.teamId);
            return
            [
                .. Master.TeamContestReward.Where(row => row.teamId == entry.teamId && row.isWin == won).Select(row => new GiftableReward(row)),
                .. Battles.Where(battle => entry.progress.ContainsKey(battle.id) && WinnerOf(battle) == entry.teamId)
                    .SelectMany(battle => Master.TeamContestBattleReward.GetByBattleId(battle.id)).Select(row => new GiftableReward(row)),
            ];
        }
    }
}
