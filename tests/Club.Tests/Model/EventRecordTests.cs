/*
 * Checks the records of special events: team contests with their battles, the scarecrow hunt and
 * ranking dates. The constructor opens the school, and the tests then fill the Player stores as a
 * server answer would or create single records. Whether an event is open depends on the current
 * time, which a test sets through start and end values or by moving the world's clock.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class EventRecordTests
{
    public EventRecordTests() => School.Open();

    /// <summary>
    /// Team 1 is red and team 2 white. A final draw goes to red in contest 7 and to white in
    /// contest 8, while a difference of one point overrides the number. Before aggregation, the
    /// same draw in contest 8 shows red as leading.
    /// </summary>
    [Theory]
    [InlineData(7, true, 500, 500, true)]       // after a draw, the number of the contest decides
    [InlineData(8, true, 500, 500, false)]
    [InlineData(8, true, 501, 500, true)]
    [InlineData(7, false, 300, 400, false)]
    [InlineData(8, false, 500, 500, true)]      // during the contest, the first in the list leads
    public void Who_leads_a_contest(int contest, bool final, int red, int white, bool redLeads)
    {
        var points = new List<TeamContestTotalPoint> { new() { teamId = 1, point = (ulong)red }, new() { teamId = 2, point = (ulong)white } };
        Assert.Equal(redLeads, new TeamContest { teamContestId = contest, isAggregated = final, totalPoints = points }.CheckRedTeamLead());
    }

    [Fact]
    public void A_contest_is_entered_while_it_runs()
    {
        ulong now = (ulong)TimeManager.ClientTimeStamp;
        // The contest began a second ago and ends in an hour, so it counts as running. It is
        // stored first, because GetById returns the held object that the later calls change.
        Player.TeamContest.Set(new() { teamContestId = 1, startAt = now - 1, endAt = now + 3600 });
        var contest = Player.TeamContest.GetById(1)!;
        Assert.True(contest is { IsNotEntered: true, IsNotReceivedRewards: false });
        // The battles are given in the order 6, 1 and must come back sorted by id, with a
        // reference to the contest they belong to.
        Player.TeamContest.SetBattles([new() { teamContestBattleId = 6 }, new() { teamContestBattleId = 1 }]);
        Player.TeamContest.Entry(2);
        Assert.Equal([1, 6], contest.ContestBattles!.Select(battle => battle.teamContestBattleId));
        Assert.Same(contest, contest.ContestBattles![0].RootContest);
        Assert.Equal((false, false, "白組"), (contest.IsNotEntered, contest.RedTeamJoined, Manager.Master.TeamContestTeam.GetWhiteTeamById(1)!.name));

        // The mark is kept for one contest: another one with id 2 still reads as unread.
        contest.WinEpisodeRead = true;
        Assert.Equal((true, false), (contest.WinEpisodeRead, new TeamContest { teamContestId = 2 }.WinEpisodeRead));
        // An empty answer removes the current contest, which then is null.
        Player.TeamContest.Set(new());
        Assert.Null(Player.TeamContest.Current);
    }

    [Fact]
    public void Every_battle_has_its_words()
    {
        // Empty Japanese quotation marks in a description would mean that a name wasn't filled in.
        Assert.All(Manager.Master.TeamContestBattle,
            battle => Assert.True(battle.Title != "" && battle.Description != "" && !battle.Description.Contains("「」")));
        var found = Manager.Master.TeamContestBattle.First(battle => battle.Type == TeamContestBattleType.GetItem);
        Assert.Equal((1001101, ItemType.AwakeningMaterial, 101), (found.Chapter!.id, found.TargetItem!.ItemType, found.TargetItem.ItemId));
        // An unknown type yields Unknown with empty texts, so reading the words of such a battle
        // doesn't throw.
        var unknown = new Master.TeamContestBattle { type = "TeamContest::Battle::Type::Act " };
        Assert.Equal((TeamContestBattleType.Unknown, "", ""), (unknown.Type, unknown.Title, unknown.Description));
    }

    [Fact]
    public void The_hunt_for_the_scarecrow_is_open_for_a_while()
    {
        Player.Scarecrow.Set(new());
        Assert.False(Player.Scarecrow.Opened);
        long now = TimeManager.ClientTimeStamp;
        Player.Scarecrow.Set(new() { scarecrows = [new() { id = 3, gameStartAt = now, gameEndAt = now + 1 }] });
        Assert.True(Player.Scarecrow.Opened);
        // The end is exclusive: one second later the clock stands exactly at gameEndAt, and the
        // hunt is closed.
        World.Current.Clock.Start += TimeSpan.FromSeconds(1);
        Assert.False(Player.Scarecrow.Opened);

        Player.ScarecrowDetail.Set(new() { rankings = [new() { rankingType = SharedConstants.I.scarecrow.rankingType.feather }] });
        Assert.False(Player.ScarecrowDetail.RequireReceiveRewards());
        // Rewards are only required once matches have been played; a ranking entry alone isn't
        // enough.
        Player.ScarecrowDetail.Data!.totalMatchTimes = 3;
        Assert.True(Player.ScarecrowDetail.RequireReceiveRewards());
    }

    [Theory]
    [InlineData(false, 4, 0)]
    [InlineData(true, 2, 100)]
    public void A_round_against_the_scarecrow_is_measured_by_those_of_its_class(bool isFeather, int rank, int toBeat)
    {
        var (rules, team) = (SharedConstants.I.scarecrow, Player.Team.Data!.order!);
        // The limits decide the class of the team. The highest possible values let any line-up
        // pass as feather, while zeros rule it out.
        foreach (var limit in rules.regulations) limit.parameters = isFeather ? [int.MaxValue, int.MaxValue] : [0, 0];
        // The bench is opened just as far as it is filled: the occupied bench cells minus those
        // that OpenBench(0) already grants.
        team.AvailableBench = team.Characters.Count(cell => cell is { IsBenchMember: true, id: > 0 }) - LineUpRules.OpenBench(0);
        var result = new Scene.MatchResultScene.Argument();
        new Scene.ScarecrowMode().Remember(new()
        {
            argScarecrow = new()
            {
                scarecrowId = 1,
                rankings = [new() { rankingType = rules.rankingType.all, rank = 4, highScoreRecords = [900] },
                    new() { rankingType = rules.rankingType.feather, rank = 2, highScoreRecords = [300, 200, 100] }],
            },
        }, result);
        // The feather team is compared with the feather ranking: rank 2 and, of its three scores,
        // the lowest, 100. Otherwise the general ranking counts, where a single record leaves the
        // score to beat at 0.
        Assert.Equal((rank, toBeat), (result.ScarecrowMatchParam.ScarecrowTopDisplayedRank, result.ScarecrowMatchParam.GetTargetScore()));
    }

    [Fact]
    public void Dates_of_a_ranking_are_those_of_Japan()
    {
        var ranking = new Master.Ranking { gameEndAt = "2024-05-01 12:00:00", gameStartAt = "soon" };
        // The text has no time zone and is read as Japanese time, nine hours ahead of UTC. Noon
        // therefore is 03:00 UTC, which is the number given here.
        Assert.Equal(TimeUtil.FromUnixTime(1714532400), ranking.GameEndAt);
        // An unreadable start lies in the future and a missing end in the past, so a ranking with
        // broken dates doesn't appear to be running.
        Assert.True(ranking.GameStartAt > TimeManager.Now && ranking.ResultEndAt < TimeManager.Now);
    }
}
