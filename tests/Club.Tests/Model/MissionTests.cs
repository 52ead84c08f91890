/*
 * Checks how missions become steps with a target, progress and rewards, and how the player's
 * sheets pick, count, replace and drop them. Made-up table rows go in when the test object is
 * built and come out in Dispose; xUnit builds a new object for each test. Have fills
 * Player.Mission, the shared store that the sheet tests read back. The last test takes the rows
 * out early to go through the game's own tables.
 */
namespace Quorvin.Model;

public sealed class MissionTests : IDisposable
{
    /// <summary>
    /// Must stand above rows: field initializers run from top to bottom, so the school is open
    /// before its tables are changed.
    /// </summary>
    readonly TestHost host = School.Open();
    /// <summary>
    /// Mission 10 lists its intermediate targets out of order, with 10 twice, and above its final
    /// target of 3, so that sorting and merging show. Missions 10 and 11 share a type but differ in
    /// targetId.
    /// </summary>
    readonly IDisposable rows = R3.Disposable.Combine(
        School.With(Manager.Master.MissionSheet, new() { id = 1, showCompleted = true }, new() { id = 2 }),
        School.With(Manager.Master.Mission,
            new() { id = 10, title = "win {0} times", type = "Win", targetValue = 3 },
            new() { id = 11, type = "Win", targetId = 7, targetValue = 20 },
            new() { id = 12, type = "Mission::Type::BestTeamGradeScore", targetValue = 800 },
            new() { id = 13, type = "Mission::Type::CharacterTrustRank", targetId = 1, targetValue = 9 }),
        School.With(Manager.Master.MissionIntermediateReward, Way(10, 10), Way(10, 5), Way(10, 10)),
        School.With(Manager.Master.MissionReward, Way(10), Way(11), Way(12), Way(13)),
        School.With(Manager.Master.MissionSheetReward, []));

    public void Dispose() => rows.Dispose();

    static Master.MissionReward Way(int mission) => new() { missionId = mission, giftableType = "Item::Medal" };
    static Master.MissionIntermediateReward Way(int mission, int target) => new() { missionId = mission, targetValue = target, giftableType = "Item::Medal" };

    static void Have(params List<Mission> missions) =>
        Player.Mission.Set(
            new() { missionSheets = [new() { id = 1, category = 1, endAt = int.MaxValue, missions = missions }, new() { id = 2, category = 3 }] });

    [Fact]
    public void A_mission_is_a_ladder()
    {
        var mission = new Mission { id = 10, progress = 7, intermediateRewardProgress = 5 };
        // Intermediate steps come first by rising target, then the final one. Both rows for 10
        // make one step with two rewards. Progress 7 clears 5 and 3 but not 10, and 3 counts as
        // received without rewardReceived, as it lies below the intermediateRewardProgress of 5.
        Assert.Equal([(5, 1, true, true), (10, 2, false, false), (3, 1, true, true)],
            mission.GetMissionSteps().Select(step => (step.TargetValue, step.Rewards.Count, step.Cleared, step.RewardReceived)));
        Assert.Equal("win 5 times", mission.GetMissionSteps()[0].Title);

        // A challenge that starts in a minute has no cleared steps, whatever its progress.
        mission.challengeStartAt = (int)TimeManager.ClientTimeStamp + 60;
        Assert.DoesNotContain(mission.GetMissionSteps(), step => step.Cleared);
        Assert.Empty(new Mission { id = 99 }.GetMissionSteps());
    }

    [Fact]
    public void A_sheet_shows_the_next_rung_of_each_type()
    {
        Have(new Mission { id = 10, progress = 20 }, new Mission { id = 11, progress = 20, cleared = true });
        // Nothing is received yet, so 5, 10, 3 and 20 are candidates. By type alone the lowest, 3,
        // stands for both missions; with targetId in the key, mission 11 keeps its own 20.
        Assert.Equal([3], Player.Mission.GetFilteredMissionStep(1).Select(step => step.TargetValue));
        Assert.Equal([3, 20], Player.Mission.GetTypeTargetIdGroupingMissionStep(1).Select(step => step.TargetValue));
        Assert.Equal(1, Player.Mission.ReceivableRewardCount(1));

        var now = new Mission { id = 10, progress = 20, rewardReceived = true, challengeStartAt = 99 };
        Player.Mission.ReceiveMissionReward(now);
        // Once mission 10 is received, 20 is next and leads the list. Its finished steps follow
        // only because sheet 1 has showCompleted.
        Assert.Equal([20, 5, 10, 3], Player.Mission.GetFilteredMissionStep(1).Select(step => step.TargetValue));
        Assert.Equal(0, Player.Mission.GetMissionSheetById(1)!.missions[0].challengeStartAt);
    }

    [Fact]
    public void Trust_is_read_from_the_player_s_own_records()
    {
        Player.CharacterProfiles.Set(new() { characterProfiles = [new() { characterProfileId = 1, trustRank = 4 }] });
        var step = new Mission { id = 13, progress = 2 }.GetMissionSteps().Single();
        // Progress is worked out at each reading: the same step gives the profile's 4, then 1 when
        // no profile is left, and not the mission's own 2.
        Assert.Equal(4, step.Progress);
        Player.CharacterProfiles.Set(new());
        Assert.Equal(1, step.Progress);
    }

    [Fact]
    public void A_fetch_replaces_its_categories()
    {
        Have(new Mission { id = 12 });
        // An empty answer removes nothing. The next one brings only category 3, so sheet 2 goes
        // and sheet 1 stays.
        Player.Mission.Set(new() { missionSheets = [] });
        Player.Mission.Set(new() { missionSheets = [new() { id = 4, category = 3 }, new() { id = 3, category = 3 }] });
        Assert.Equal([1, 4, 3], Player.Mission.MissionSheets.Select(sheet => sheet.id));
        Assert.Equal([3, 4], Player.Mission.GetMissionSheetsByCategory(MissionSheet.Category.Campaign).Select(sheet => sheet.id));
        Assert.Equal((true, false),
            (Player.Mission.ExistsClearableBestTeamGradeScoreMissionReward(800), Player.Mission.ExistsClearableBestTeamGradeScoreMissionReward(799)));
    }

    [Fact]
    public void Finished_sheets_go_unless_they_are_a_memory()
    {
        Mission done = new() { rewardReceived = true };
        MissionSheet[] sheets = [new() { id = 1, missions = [done] }, new() { id = 2, missions = [done] }, new() { id = 2, missions = [new()] }];
        // Sheet 1 stays though all is received, because of showCompleted. Sheet 2 goes in the same
        // state, but stays with an unreceived mission.
        Assert.Equal([sheets[0], sheets[2]], sheets.GetValidSheets());
    }

    /// Every mission of the game has steps, and each step has a reward.
    [Fact]
    public void Real_missions_can_be_climbed()
    {
        // Brings the game's own rows back. xUnit calls Dispose again afterwards, so ending the
        // rows twice must do no harm.
        rows.Dispose();
        var faults = from row in Manager.Master.Mission.ObjectList
            let steps = new Mission { id = row.id }.GetMissionSteps()
            where steps.Count == 0 || steps.Exists(step => step.TargetValue < 1 || step.Title.Contains('{') || step.Rewards.Exists(reward => reward.amount < 1))
                || Manager.Master.MissionSheet.Get(row.missionSheetId) == null
            select row.id;
        Assert.Empty(faults);
    }
}
