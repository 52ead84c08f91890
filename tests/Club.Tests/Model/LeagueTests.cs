/*
 * Follows the league from single matches to the end of a set, the change of seasons, the rewards
 * and the challenges at the top. The constructor opens a new school for each case, and Status puts
 * the player on a level and set by storing a status in Player's controller, which the season and
 * match methods then work on. Where the real tables don't offer a case, School.With supplies rows
 * for the length of a using. Challenge conditions are measured against one made-up match, Played.
 */
using Quorvin.Match;
using Quorvin.Model.Master;
using Quorvin.Scene;

namespace Quorvin.Model;

/// The league's rules with its real tables: eight levels of three sets, and three upper ones of two.
public class LeagueTests
{
    /// <summary>
    /// Eight levels of three sets make 24, so level 9 begins with set 25, and after two levels of
    /// two sets the top level begins with set 29.
    /// </summary>
    const int FirstVipLevel = 9, TopLevel = 11, TopSet = 29;

    public LeagueTests() => School.Open();

    /// <summary>
    /// The object returned is the one handed to the controller, so a test sees in it what
    /// UpdateStatus changes later.
    /// </summary>
    static LeagueMatchStatus Status(int level, int set, int played = 0, int won = 0)
    {
        var status = new LeagueMatchStatus { leagueMatchLevelId = level, set = new() { leagueMatchSetId = set, matchCount = played, winCount = won } };
        Player.LeagueMatchStatusController.Set(status);
        return status;
    }

    /// <summary>
    /// The top set wants 3 wins in 5 matches. It is cleared only after the fifth match, even with 3
    /// wins after four, but it fails as soon as the wins can't be reached: 1 win after 4 matches
    /// can become 2 at most, as can 0 after 3.
    /// </summary>
    [Theory]
    [InlineData(5, 3, "cleared")]
    [InlineData(4, 3, "")]
    [InlineData(4, 2, "")]
    [InlineData(4, 1, "failed")]    // draws count like defeats
    [InlineData(3, 0, "failed")]
    public void How_a_set_ends(int played, int won, string end)
    {
        var set = Status(TopLevel, TopSet, played, won).set!;
        Assert.Equal((end, end != ""), ((set.Cleared ? "cleared" : "") + (set.Failed ? "failed" : ""), set.Finished));
    }

    [Fact]
    public void Each_level_ends_with_its_boss()
    {
        Assert.Equal([(true, false, false), (false, false, false), (false, true, true)],
            Manager.Master.LeagueMatchSet.GetByLevelId(1)
            .Select(set => (set.IsFirstSetInLevel, set.IsLastSetInLevel, set.IsPromotionSet)));
        // The texts mean two wins in a row, and four wins in five matches.
        Assert.Equal(["2連勝", "5試合で4勝"], new[] { 1, FirstVipLevel }.Select(level => Manager.Master.LeagueMatchSet.GetByLevelId(level)[0].Rule));
        // Each row is the only set of its level, so its place within the level can't make the
        // difference; the level itself does.
        using var sets = School.With(Manager.Master.LeagueMatchSet, new() { id = 1, leagueMatchLevelId = 1, order = 1 },
            new() { id = 2, leagueMatchLevelId = TopLevel, order = 1 });
        Assert.Equal([false, true], Manager.Master.LeagueMatchSet.Select(set => set.IsBossSet));
    }

    /// <summary>
    /// The chance exists while two matches are played and both won on the top level. With the third
    /// victory it is no longer just possible, but the refresh is still due. One defeat ends both,
    /// and lower levels have neither.
    /// </summary>
    [Theory]
    [InlineData(TopLevel, 2, 2, true, true)]
    [InlineData(TopLevel, 3, 3, false, true)]
    [InlineData(TopLevel, 3, 2, false, false)]
    [InlineData(FirstVipLevel, 2, 2, false, false)]
    public void Three_victories_at_the_top_bring_a_challenge(int level, int played, int won, bool possible, bool refresh)
    {
        var status = Status(level, TopSet, played, won);
        Assert.Equal((possible, refresh), (status.ChallengePotential, status.NeedRefreshChallenge));
        // A challenge id in the opponent list asks for a refresh by itself, whatever the level and
        // the wins.
        Player.LeagueMatchOpponentListController.Set(new() { leagueMatchVipTopChallengeId = 1 });
        Assert.True(status.NeedRefreshChallenge);
    }

    [Fact]
    public void A_status_without_its_rows_is_nowhere()
    {
        // Neither number has a row in the tables, so each property must fall back to 0 or false
        // instead of throwing.
        var status = Status(99, 99);
        Assert.Equal((0, false, false), (status.LeagueMatchId, status.IsVip, status.set!.Finished));
    }

    [Fact]
    public void A_match_moves_the_set_on()
    {
        var status = Status(1, 1);
        var opponents = new LeagueMatchOpponentList { opponents = [new() { captainMasterId = 1010011 }, new()] };
        Player.LeagueMatchOpponentListController.Set(opponents);
        // The same score is played twice, 4 runs for the top halves and 3 for the bottom ones.
        // Whoever bats first owns the top halves, so the result turns from a win into a defeat.
        foreach (var first in new[] { MatchResultScene.Bat1st.Left, MatchResultScene.Bat1st.Right })
        {
            var result = new MatchResultScene.Argument { InningScores = new() { top = [0, 4], bottom = [1, 2] }, Bat1St = first };
            // A match is entered in two places: the opponent list keeps its score, and the status
            // counts it for the set.
            Player.LeagueMatchOpponentListController.IncrementResult(result);
            Player.LeagueMatchStatusController.UpdateStatus(result);
        }
        Assert.Equal([MatchCommon.PlayType.Win, MatchCommon.PlayType.Lose], opponents.results!.Select(result => result.GetWinOrLose()));
        Assert.Equal((2, 1), (status.set!.matchCount, status.set.winCount));
        // Only two matches were played, so index 2 has no result; a result without scores is a
        // draw.
        Assert.Null(opponents.GetResultByIndex(2));
        Assert.Equal(MatchCommon.PlayType.Draw, new LeagueMatchResultSet().GetWinOrLose());
    }

    [Fact]
    public void A_season_is_a_month_of_the_games_days()
    {
        var league = Player.LeagueMatchStatusController;
        Status(FirstVipLevel, 25);
        Assert.False(league.IsSeasonSwitchedFromSeasonEnd());       // the league hasn't been opened yet
        var clock = World.Current.Clock;
        // Moves the clock by the difference, which makes it 3 o'clock on 1 April in the game. The
        // game's day begins at 4, so it is still March and the season is 202703.
        clock.Start += new DateTime(2027, 4, 1, 3, 0, 0) - TimeManager.Now;
        Assert.Equal("202703", LeagueMatchStatusController.GetCurrentSeasonId());
        // The reset day is worked out from the present moment and the season id is saved from it,
        // so both calls must come before the clock moves on.
        league.SetNextSeasonResetDay();
        LeagueMatchStatusController.SaveLastSwitchedSeasonId();
        Assert.Equal(new DateTime(2027, 4, 1, 4, 0, 0), league.NextSeasonResetDay);
        Assert.Equal((false, false), (league.IsSeasonSwitchedFromSeasonEnd(), league.IsSeasonSwitchedFromLastSaved()));

        // Now it is exactly 4 o'clock, and the reset moment itself already belongs to the new
        // season.
        clock.Start += TimeSpan.FromHours(1);
        Assert.Equal((true, true), (league.IsSeasonSwitchedFromSeasonEnd(), league.IsSeasonSwitchedFromLastSaved()));
        // Below the VIP levels seasons don't matter: the time and the saved id are the same as
        // before, but both answers turn to false.
        Status(1, 1);
        Assert.Equal((false, false), (league.IsSeasonSwitchedFromSeasonEnd(), league.IsSeasonSwitchedFromLastSaved()));
    }

    [Fact]
    public void The_warning_of_the_medal_limit_comes_once_a_day()
    {
        Assert.True(VipTopMedalStatus.ShowWarningToday);
        // Switching the warning off holds for the current day only, so the next day it is on again
        // without anybody resetting it.
        VipTopMedalStatus.ShowWarningToday = false;
        Assert.False(VipTopMedalStatus.ShowWarningToday);
        World.Current.Clock.Start += TimeSpan.FromDays(1);
        Assert.True(VipTopMedalStatus.ShowWarningToday);
    }

    [Fact]
    public void Each_reward_for_the_rate_belongs_to_one_level()
    {
        var levels = Manager.Master.LeagueMatchLevel.GetLeagueLevels(1);
        var rewards = levels.SelectMany(level => Manager.Master.LeagueMatchVipRateReward.GetVipRateRewardsByLevel(1, level)
            .Select(reward => (level.level, reward.rate))).ToList();
        // Both lists are sorted before comparing, so a reward that is missing on every level or
        // given on two would show up as a difference.
        Assert.Equal(Manager.Master.LeagueMatchVipRateReward.GetVipRateRewards(1).Select(reward => reward.rate)
            .Order(), rewards.Select(reward => reward.rate).Order());
        // The rate 1000 lies on the border between two levels and must go to the upper one alone.
        Assert.Contains((10, 1000), rewards);
        Assert.DoesNotContain((9, 1000), rewards);
        Assert.All(Manager.Master.LeagueMatchVipRateReward, reward => Assert.NotEmpty(reward.Rewards));
        Assert.All(levels, level => Assert.Equal(level.level > 1, level.LevelClearRewards.Count > 0));      // everybody begins on the first level
        // The sequence matters and isn't that of the ids: 503 comes after 505.
        Assert.Equal([501, 502, 504, 505, 503, 506], Manager.Master.LeagueMatch.Get(1)!.EpisodeConditions.Select(condition => condition.episodeId));
    }

    // One fielder with a single, a double, a triple and a home run; another with two singles and a walk.
    static readonly Quorvin.Match.NeoLogic.LuaData.MatchDetail Played = new()
    {
        characterFielderResults = [new() { hits = 4, twoBaseHits = 1, threeBaseHits = 1, homeruns = 1 }, new() { hits = 2, fourball = 1, errors = 1 }],
        characterPitcherResults = [new() { hits = 3, strikeouts = 4, pitchCount = 50 }, new() { strikeouts = 3, pitchCount = 9 }, new()],
        teamResult = new() { score = 5, maxHitCombo = 3 },
    };

    /// <summary>
    /// With 0 players the team's total counts, otherwise that many players must each reach the
    /// target. Hits are singles only: 4 less three longer hits leaves 1, plus 2 makes 3, while
    /// AnyHits gives 6. On base are 4 and 2 + 1, so two players reach 3, but the total 7 misses 8.
    /// Errors and a pitcher's hits are upper limits: 3 hits pass with 3 and fail with 2. The third
    /// pitcher threw no ball and doesn't count as having pitched. Wins isn't met even with target
    /// 0.
    /// </summary>
    [Theory]
    [InlineData("Fielder::Hits", 0, 3, true)]
    [InlineData("Fielder::Hits", 0, 4, false)]
    [InlineData("Fielder::Hits", 1, 2, true)]
    [InlineData("Fielder::Hits", 2, 2, false)]
    [InlineData("Fielder::AnyHits", 0, 6, true)]
    [InlineData("Fielder::AnyHits", 0, 7, false)]
    [InlineData("Fielder::CycleHits", 1, 0, true)]
    [InlineData("Fielder::CycleHits", 2, 0, false)]
    [InlineData("Fielder::TimesOnBase", 2, 3, true)]
    [InlineData("Fielder::TimesOnBase", 0, 8, false)]
    [InlineData("Fielder::ContinuousHits", 0, 3, true)]
    [InlineData("Fielder::Scores", 0, 6, false)]
    [InlineData("Fielder::Errors", 0, 0, false)]
    [InlineData("Pitcher::Strikeouts", 0, 7, true)]
    [InlineData("Pitcher::Hits", 0, 3, true)]
    [InlineData("Pitcher::Hits", 0, 2, false)]
    [InlineData("Pitcher::PitchedCharacterNum", 0, 2, true)]
    [InlineData("Pitcher::Wins", 0, 0, false)]
    public void What_a_challenge_counts(string type, int players, int target, bool passed)
    {
        var condition = new LeagueMatchVipTopChallengeMatchCondition { type = $"LeagueMatch::Vip::Top::Challenge::MatchCondition::{type}",
            requireCharacterNum = players, targetCount = target };
        Assert.Equal(passed, condition.CheckCondition(Played));
        // Without a match nothing is fulfilled, not even an upper limit.
        Assert.False(condition.CheckCondition(null));
    }

    /// <summary>
    /// Success needs every condition. One home run of two can still be completed, so the challenge
    /// goes on, but an error too many can't be undone and means failure, although the runs are
    /// there.
    /// </summary>
    [Theory]
    [InlineData(LeagueMatchVipTopChallenge.ChallengeStatus.Success, "Fielder::Scores 5", "Fielder::Homeruns 1")]
    [InlineData(LeagueMatchVipTopChallenge.ChallengeStatus.InChallenge, "Fielder::Scores 5", "Fielder::Homeruns 2")]
    [InlineData(LeagueMatchVipTopChallenge.ChallengeStatus.InChallenge, "Fielder::Scores 5", "Fielder::Errors 1")]     // there may be more errors
    [InlineData(LeagueMatchVipTopChallenge.ChallengeStatus.Failure, "Fielder::Scores 5", "Fielder::Errors 0")]
    public void How_a_challenge_stands(LeagueMatchVipTopChallenge.ChallengeStatus status, params string[] conditions)
    {
        // The rows belong to the challenge through the group id 1, which it names below.
        using var rows =
            School.With(Manager.Master.LeagueMatchVipTopChallengeMatchCondition, [.. conditions.Select((text, n) => new LeagueMatchVipTopChallengeMatchCondition
        {
            id = n, groupId = 1, type = $"LeagueMatch::Vip::Top::Challenge::MatchCondition::{text.Split(' ')[0]}", targetCount = int.Parse(text.Split(' ')[1]),
        })]);
        Assert.Equal(status, new LeagueMatchVipTopChallenge { matchConditionGroupId = 1 }.CheckChallenge(Played));
    }

    [Fact]
    public void Every_challenge_of_the_tables_is_understood()
    {
        // Every row must map to a known type; a new text in the tables that the code can't read
        // fails here.
        Assert.All(Manager.Master.LeagueMatchVipTopChallengeMatchCondition,
            row => Assert.NotEqual(LeagueMatchVipTopChallengeMatchCondition.ConditionType.Unknown, row.ToConditionType()));
        Assert.All(Manager.Master.LeagueMatchVipTopChallengeOrderCondition, row => Assert.True(row.ToOrganizationType() != 0 && row.ToCharacterType() != 0));
    }

    [Fact]
    public void A_challenge_may_want_a_certain_line_up()
    {
        var team = Player.Team.Data!.order!;
        // The grade of the first starter is the one asked for, so at least one girl fits whatever
        // the tables hold.
        int grade = team.GetStartingMembers()[0].Character!.ProfileMaster!.schoolGrade;
        int same = team.GetStartingMembers().Count(cell => cell.Character!.ProfileMaster!.schoolGrade == grade);
        bool Fits(string who, int least = 0, int most = 0, string what = "SchoolGrade") => new LeagueMatchVipTopChallengeOrderCondition
            { organizationType = who, organizationValue1 = least, organizationValue2 = most, characterType = what,
                characterValue = grade }.CheckCondition(team);

        // Needed for the cases below: with fewer than nine the condition without bounds can't be
        // met, and with more than one the upper bound same - 1 stays above 0.
        Assert.True(same is > 1 and < 9);
        Assert.Equal([true, false, false, false],
            [Fits("StartingMember", same, same), Fits("StartingMember", same + 1), Fits("StartingMember", 0, same - 1), Fits("StartingMember")]);
        // Without bounds the whole group has to fit, here the first three batters.
        Assert.Equal(team.GetStartingMembers().Take(3).All(cell => cell.Character!.ProfileMaster!.schoolGrade == grade), Fits("BattingOrder::Lead"));
        // A group or trait that the check doesn't cover isn't fulfilled, and it mustn't throw.
        Assert.Equal((false, false), (Fits("Cheerleaders"), Fits("StartingMember", 1, 0, "Height")));
    }
}
