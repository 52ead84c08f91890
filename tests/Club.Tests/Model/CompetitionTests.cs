/*
 * Checks tournament rules: point limits per phase, classes, rewards, replaced skills, the ranking
 * board and tired pitchers. Many tests build their tournament with the Tournament helper, which
 * sets the phases relative to the current time and stores the competition in Player.Competition,
 * so the returned object is also the player's current one. Time is then varied through these
 * offsets or by moving the clock of the world. Own rows from School.With replace a master table
 * until the test ends.
 */
using Quorvin.Model.Master;
using Quorvin.Scene.Competition;

namespace Quorvin.Model;

/// The rules of the tournaments, with the real tables unless a test uses its own rows.
public class CompetitionTests
{
    const int Day = 24 * 60 * 60;

    /// <summary>
    /// xUnit creates a new instance for each test case, so the school is opened anew before every
    /// row of a theory.
    /// </summary>
    public CompetitionTests() => School.Open();

    /// A tournament whose phases begin in this many days.
    static Competition Tournament(int point, double area = 1, double national = 2, double end = 3, int classId = 1)
    {
        // Offsets may be negative for phases that have already begun. -1, 1, 2 means that the area
        // phase runs, the nationals begin tomorrow and the end is in two days.
        static long In(double days) => TimeManager.ClientTimeStamp + (long)(days * Day);
        var competition = new Competition { Id = 1, LocalId = 9, AreaClassStartAt = In(area), NationalClassStartAt = In(national), EndAt = In(end) };
        competition.Status = new() { Point = point, CompetitionClassId = classId };
        Player.Competition.Set(new() { Competitions = [competition] });
        return competition;
    }

    /// <summary>
    /// Before the area phase points stop at 999, during it at 2699. Once the nationals have begun
    /// there is no further stop, nor after the end.
    /// </summary>
    [Theory]
    [InlineData(998, 1, 2, 3, false)]
    [InlineData(999, 1, 2, 3, true)]
    [InlineData(2698, -1, 1, 2, false)]
    [InlineData(2699, -1, 1, 2, true)]
    [InlineData(9999, -2, -1, 1, false)]
    [InlineData(9999, -3, -2, -1, false)]
    public void Points_stop_below_the_next_phase(int point, int area, int national, int end, bool stopped) =>
        Assert.Equal(stopped, Tournament(point, area, national, end).PointMax);

    [Fact]
    public void Matches_count_again_from_the_day_on_that_brings_the_next_phase()
    {
        var start = TimeManager.BeginningOfLogicalDay(TimeManager.Now.AddDays(2));
        // The later phases are moved far away so that only the start of the area phase matters.
        var competition = Tournament(0, national: 9, end: 10);
        // The phase starts eight hours into its logical day, but the switch is expected at the
        // beginning of that day.
        competition.AreaClassStartAt = TimeUtil.ToUnixTime(start.AddHours(8));
        Assert.True(competition.MatchCountConvertible);
        // Moves the clock to one second before the logical day. The next second must turn the
        // flag, while the phase itself is still eight hours away.
        World.Current.Clock.Start += start - TimeManager.Now - TimeSpan.FromSeconds(1);
        Assert.True(competition.MatchCountConvertible);
        World.Current.Clock.Start += TimeSpan.FromSeconds(1);
        Assert.False(competition.MatchCountConvertible);
    }

    [Fact]
    public void Nobody_knows_the_points_while_they_are_counted()
    {
        // The tournament is over but not yet aggregated, so the points are hidden as 0 and a dash
        // although the status holds 120.
        var competition = Tournament(120, end: -1);
        Assert.Equal((0, "-"), (competition.Point, competition.PointString));
        competition.IsAggregated = true;
        Assert.Equal((120, "120 pt"), (competition.Point, competition.PointString));
        Assert.Equal(("+0 pt", "-3 pt"), (CompetitionMatch.FormatPoint(0, true), CompetitionMatch.FormatPoint(-3, true)));
    }

    [Fact]
    public void At_a_border_the_next_class_is_the_one_above()
    {
        // 100 points already belong to the class that begins there, so the next one is class 3;
        // with 99 it is still class 2. Far above the last border there is none, and the result is
        // null.
        Assert.Equal(3, Manager.Master.CompetitionClass.GetNextClass(Tournament(100))!.id);
        Assert.Equal(2, Manager.Master.CompetitionClass.GetNextClass(Tournament(99))!.id);
        Assert.Null(Manager.Master.CompetitionClass.GetNextClass(Tournament(4000)));
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    [InlineData(6, true)]
    [InlineData(10, false)]
    public void Who_is_just_below_the_last_phase_may_challenge_it(int classId, bool allowed)
    {
        // While the nationals run, classes 5 and 6 may challenge; class 4 is too low and class 10
        // too high. Before the nationals, in the second assertion, none of these classes may.
        Assert.Equal(allowed, Tournament(0, -2, -1, 1, classId).CanBeChallenger);
        Assert.False(Tournament(0, classId: classId).CanBeChallenger);
    }

    /// <summary>
    /// The phases and the 2699 points are the same in both cases; only the end differs. A notice
    /// exists while the end is ahead and is null once it has passed.
    /// </summary>
    [Theory, InlineData(1, true), InlineData(-1, false)]
    public void Only_as_long_as_it_lasts_somebody_is_called_to_the_nationals(int end, bool called) =>
        Assert.Equal(called, StatusDisplayWithNotice.LimitAt(Tournament(2699, -3, -2, end, classId: 9), 2699) != null);

    [Fact]
    public void Rewards_for_a_higher_class_wait_until_they_are_taken()
    {
        var status = Tournament(0, classId: 3).Status!;
        Assert.False(status.HasUnreceivedClassUpRewards);       // just entered
        // A best class that differs from the one already rewarded makes rewards available. Taking
        // them records the new state, so the same reward isn't offered twice.
        status.BestCompetitionClassId = 2;
        Assert.True(status.HasUnreceivedClassUpRewards);
        status.UpdateReceivedClassUpReward();
        Assert.False(status.HasUnreceivedClassUpRewards);
        // Classes can't be compared across groups: the operator throws instead of giving an order.
        Assert.Throws<NotImplementedException>(() => status.CompetitionClass! > new CompetitionClass { groupId = 2 });
    }

    /// <summary>
    /// The rewards repeat after the highest count, 20. After 23 matches the new round stands at 3,
    /// so the reward at 5 is 2 matches away. A count that is reached exactly is past: after 5
    /// matches the next is 10.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 5)]
    [InlineData(5, 10, 5)]
    [InlineData(20, 5, 5)]
    [InlineData(23, 5, 2)]
    public void Rewards_for_matches_begin_again_after_the_last(int played, int at, int remaining)
    {
        // The rows are deliberately not in order of their counts, so the search can't simply take
        // the first that follows in the table.
        using var rows = School.With(Manager.Master.CompetitionMatchTimesReward, [.. new[] { 20, 5, 10 }.Select((count, n) =>
            new CompetitionMatchTimesReward { id = n, groupId = 1, requireTotalMatchTimes = count, giftableType = "Item::Medal", giftableId = 3 })]);
        var master = Tournament(0).MasterModel!;
        Assert.Equal(at, master.GetNextMatchTimesReward(played, out int remain)!.requireTotalMatchTimes);
        Assert.Equal(remaining, remain);
        Assert.True(master.MatchCountRewardSample!.Is(ItemType.Medal, 3));
    }

    [Fact]
    public void Without_rewards_for_matches_there_is_no_next_one()
    {
        // No rows are given, which leaves the table empty. The reward is then null and the
        // remaining count 0.
        using var none = School.With(Manager.Master.CompetitionMatchTimesReward);
        Assert.Null(Tournament(0).MasterModel!.GetNextMatchTimesReward(3, out int remain));
        Assert.Equal(0, remain);
    }

    [Theory]
    [InlineData(2, 5, 22)]      // rank 3 of the highest class that isn't above the player's own
    [InlineData(1, 3, 11)]
    [InlineData(2, 1, 0)]       // below the lowest class with rewards
    [InlineData(11, 5, 0)]
    public void A_region_shares_the_success_of_its_best_school(int rank, int classId, int reward)
    {
        // Ids encode the case: the units stand for the worst rank that qualifies (1, 3 or 10), the
        // tens for the class (2, 4 or 6). Rank 2 in class 5 falls under rank 3 and class 4, which
        // gives 22. Rank 11 is beyond the last and gets nothing.
        using var rows = School.With(Manager.Master.CompetitionSameLocalReward,
            [.. from ranked in new[] { (1, 1), (2, 3), (3, 10) } from of in new[] { (1, 2), (2, 4), (3, 6) }
            select new CompetitionSameLocalReward { id = ranked.Item1 + of.Item1 * 10, groupId = 1, sameLocalUserNationalRank = ranked.Item2,
                competitionClassId = of.Item2 }]);
        var shared = Manager.Master.CompetitionSameLocalReward.GetSameLocalRewardList(rank, Manager.Master.CompetitionClass.Get(classId)!, 1);
        // SingleOrDefault would throw on a second row, so the test also demands that a school gets
        // no more than one of the rewards.
        Assert.Equal(reward, shared.SingleOrDefault()?.id ?? 0);
    }

    [Fact]
    public void Higher_classes_replace_skills()
    {
        // The row has the id that Tournament uses, so it becomes the master of the competition
        // made below. Conversion begins with class 6.
        using var tournaments = School.With(Manager.Master.Competition,
            new Master.Competition { id = 1, competitionClassGroupId = 1, competitionSkillConversionGroupId = 1, skillConversionStartCompetitionClassId = 6 });
        // The conversion is found by the skill it replaces, so a card with at least one skill is
        // needed.
        var card = Player.Team.Data!.order!.Characters.First(cell => cell.Character!.Skills.Count > 0).Character!;
        using var rows = School.With(Manager.Master.CompetitionSkillConversion, new() { id = 1, groupId = 1, beforeSkillId = card.Skills[0].skillId },
            new() { id = 2, groupId = 2, beforeSkillId = card.Skills[0].skillId });

        Assert.Null(Tournament(0, classId: 5).GetSkillConversionByCharacter(card));
        // Both rows name the same skill, but only the one in the tournament's conversion group
        // applies. Class 5 is below the start and gets null; class 7 is above it and still
        // converts.
        Assert.Equal([1], Tournament(0, classId: 6).GetSkillConversionByCharacter(card)!.Select(row => row.id));
        Assert.Contains(card, Tournament(0, classId: 7).GetTargetCharactersDictionary()!.Single().Value);
    }

    [Fact]
    public void Tags_of_an_unknown_kind_do_nothing()
    {
        Assert.All(Manager.Master.CompetitionChallengeTag, tag => Assert.NotEqual(ChallengeTagType.None, tag.GetTagType()));
        // A type text that matches no known kind gives None instead of an exception, whereas no
        // row of the real table may end up there.
        Assert.Equal(ChallengeTagType.None, new CompetitionChallengeTag { id = 1, type = "Competition::ChallengeTag::NoCalled " }.GetTagType());
    }

    /// <summary>
    /// The share is won / played with three decimals, rounded: 3 of 8 is 0.375, and 7 of 54 is
    /// 0.1296, shown as 0.130. A champion without a defeat gets 10 in the first place.
    /// </summary>
    [Theory]
    [InlineData(3, 5, "3割7分5厘")]
    [InlineData(7, 47, "1割3分0厘")]
    [InlineData(12, 0, "10割0分0厘")]
    public void The_road_of_a_champion_ends_with_the_share_that_she_won(int won, int lost, string share) =>
        Assert.Contains(share, CompetitionGloriousHistoryController.MessagesOf(new() { HomeMatchWinCount = won, HomeMatchLoseCount = lost })[^1]);

    /// The server returns the best five, and the player's school with one neighbor on either side. 0 is a gap.
    [Theory]
    [InlineData(2, new[] { 1, 2, 3, 4, 5 })]
    [InlineData(5, new[] { 1, 2, 3, 4, 5, 6 })]
    [InlineData(7, new[] { 1, 2, 3, 4, 5, 6, 7, 8 })]
    [InlineData(8, new[] { 1, 2, 3, 4, 5, 0, 7, 8, 9 })]
    public void A_board_leaves_out_only_who_is_far_from_the_player(int own, int[] shown)
    {
        // The third to the fifth are tied.
        CompetitionRankUser[] all = [.. Enumerable.Range(1, 9)
            .Select(place => new CompetitionRankUser { UserId = (ulong)place, Rank = place is 4 or 5 ? 3 : place })];
        // Both parts may overlap. For place 5 they are 1 to 5 and 4 to 6, and the doubles must
        // appear once. For place 7 the second part begins with 6 and follows directly; for place 8
        // it begins with 7, so 6 is missing and a gap is shown.
        var board = new CompetitionRankingResponse { topUsers = [.. all.Take(5)], aroundUsers = [.. all.Skip(own - 2).Take(3)] };
        // Because of the tie, ranks jump from 3 to 6 between the fifth and sixth school although
        // nobody is missing. A difference in rank alone is no sign of a gap.
        Assert.Equal(shown, board.OneListForRankUser.Select(school => (int)school.UserId));
    }

    [Fact]
    public void The_most_tired_pitcher_of_the_line_up_counts()
    {
        // Without any status the stage is 0.
        Assert.Equal(0, Player.CompetitionPitcherStatus.MaxTirednessStageInOrder);
        var pitchers = Player.Team.Data!.order!.Characters.Where(cell => cell.pitcherTurn > 0).ToList();
        Player.CompetitionPitcherStatus.Set(new()
        {
            PitcherStatuses = [new() { UserCharacterId = pitchers[0].id, TirednessStage = 1 }, new() { UserCharacterId = pitchers[1].id, TirednessStage = 2 },
                new() { UserCharacterId = 1, TirednessStage = 3 }],
        });
        // Stage 3 belongs to a card that isn't among the pitchers in the order, so the highest
        // that counts is 2.
        Assert.Equal(2, Player.CompetitionPitcherStatus.MaxTirednessStageInOrder);
    }
}
