/*
 * Follows the team's strength from the line-up screen to the rewards: a test confirms a line-up or
 * posts a score, WatchRising sits through the dialog, and the player's gems are compared with
 * GemsFor. Become changes the stored data, and a task sent afterwards brings it into the game. The
 * last test compares the game's own reckoning with the server's.
 */
using Quorvin.Model;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using static Quorvin.Scene.SchoolLineUp;

namespace Quorvin.Scene;

/// The team's rank: how the server rates the line-up, and what the player sees and gets when the rank rises.
public sealed class TeamRankTests : IDisposable
{
    const ulong Captain = 11;

    /// <summary>
    /// xUnit creates the class anew for each test, so each one has its own game, which Dispose
    /// ends.
    /// </summary>
    readonly TestGame game = TestGame.Ready(celebrates: true);

    /// <summary>
    /// Looked up on each use, so that its progress is the one after the latest request.
    /// </summary>
    static Model.Mission Best => TeamEvaluationMissionDialog.LocalTeamEvaluationMission()!;

    OrderSaveAnimation Banner => game.Host.World.Scenes.Find<OrderSaveAnimation>()!;

    public void Dispose() => game.Dispose();

    /// The gems for all ranks up to this one.
    static int GemsFor(TeamEvaluateEnum rank) => Best.GetMissionSteps().Where(step => step.TargetValue <= TeamEvaluation.ConvertTeamEvaluateEnumToPoint(rank))
        .SelectMany(step => step.Rewards).Where(reward => reward.giftableType == "PointResource::Star").Sum(reward => reward.amount);

    void Enter()
    {
        OrderFormationScene.ChangeScene();
        game.Until(() => game.Shows<OrderFormationScene>());
    }

    /// Confirming has led back to the last screen.
    void EnterAgain()
    {
        // The old scene has to be gone first, or the wait in Enter would be over at once.
        game.Until(() => !game.Shows<OrderFormationScene>());
        game.Host.Seconds(1);
        Enter();
        game.Host.Seconds(1);
    }

    /// Waits until the player has received the rewards of the new rank and has closed all dialogs.
    int WatchRising()
    {
        game.Until(() => game.Shows<TeamEvaluationMissionDialog>());
        int ranks = 0;
        // Attached as soon as the dialog shows, because a rise before that would go uncounted.
        DialogManager.FrontDialog!.Object.InChildren<TeamEvaluationGauge>(true)!.OnGaugeSegmentRankup += () => ranks++;
        game.Until(() => DialogManager.FrontDialog!.Object.Find("received")!.ActiveInTree);
        Assert.False(game.Sees("closeButton"));     // players who are still skipping can't close them by accident
        game.Host.Seconds(1);
        game.Tap("closeButton");
        game.Host.Seconds(1.2f);
        Assert.Null(DialogManager.FrontDialog);
        return ranks;
    }

    void Strengthen(ulong card, int level)
    {
        // The key has ten digits, so card 11 is card/0000000011. Without the task that follows,
        // the game would go on reckoning with the old level.
        game.Become($"card/{card:D10}", new { level });
        game.Send(new CharactersTask());
    }

    [Fact]
    public void The_rank_rises_once_for_each_step_and_brings_its_rewards()
    {
        int gems = Player.User.User!.freeStar;
        game.Become("user", new { loginDaysCount = 2 });
        Enter();
        game.Host.Seconds(2);
        Assert.Null(DialogManager.FrontDialog);     // players who only change something don't have to wait
        game.Tap("orderConfirmButton");
        // Taken before the rewards arrive, as the starting point for the second rise.
        var reached = TeamEvaluation.ConvertPointToTeamEvaluateEnum(TeamEvaluationRewardHelper.GetTeamEvaluation());
        Assert.Equal(0, WatchRising());     // she has seen this strength from the start
        Assert.Equal(gems + GemsFor(reached), Player.User.User!.freeStar);

        // The improvement is shown when the line-up is saved; the message about it comes first.
        EnterAgain();
        foreach (var cell in Player.Team.GetTeamCharacters()) Strengthen(cell.id, 30);
        game.Tap("orderConfirmButton");
        game.Until(() => Banner.IsShown);
        // Ends when the banner goes or the dialog comes, whichever is first; the next check then
        // fails if the dialog didn't wait for the banner.
        game.Until(() => !Banner.IsShown || game.Shows<TeamEvaluationMissionDialog>());
        Assert.False(game.Shows<TeamEvaluationMissionDialog>());
        var better = TeamEvaluation.ConvertPointToTeamEvaluateEnum(TeamEvaluationRewardHelper.GetTeamEvaluation());
        // Subtracting the enum values gives the number of ranks between them, and the gauge must
        // report each once: from 3 to 5 would be two.
        Assert.Equal(better - reached, WatchRising());
        // Still measured from the first gem count, so a step paid twice or left out would show.
        Assert.Equal(gems + GemsFor(better), Player.User.User!.freeStar);

        EnterAgain();
        game.Tap("orderConfirmButton");
        // Nothing has changed since the last save, so five seconds must pass without a dialog.
        game.Host.Seconds(5);
        Assert.Null(DialogManager.FrontDialog);
    }

    [Fact]
    public void Home_gives_what_was_left_when_the_game_ended()
    {
        // Posting the score without opening the dialog leaves the rewards unclaimed, as if the
        // game had ended in between.
        game.Send(new BestTeamGradeScoreTask(ApiTask.RequestMethod.Post, TeamEvaluationRewardHelper.GetTeamEvaluation()));
        // Both are read before the restart, to compare with what the player has after it.
        int gems = Player.User.User!.freeStar, best = Best.progress;
        game.Become("user", new { loginDaysCount = 2 });        // the first evening is for playing
        game.Restart();
        game.Until(() => game.Shows<TitleScene>());
        game.Send(new LoginTask(), new UserTask());
        MyPageScene.ChangeScene();
        game.Until(() => game.Host.World.Scenes.Find<RankupCelebrate>() is { Object.ActiveInTree: true });
        game.Host.Seconds(0.2f);
        game.Tap("skipButton");
        game.Host.Seconds(0.1f);
        // Skipping must bring the final number at once, with its thousands separated, not one from
        // the middle of the count.
        Assert.Equal($"{best:N0}", DialogManager.FrontDialog!.Object.Find("valueText")!.Get<Text>()!.Value);
        Assert.Equal(0, WatchRising());
        Assert.Equal(gems + GemsFor(TeamEvaluation.ConvertPointToTeamEvaluateEnum(best)), Player.User.User!.freeStar);
        Assert.Null(DialogManager.FrontDialog);
        game.Step(2);
        Assert.False(game.Host.Find("teamEvaluationButton").Find("balloon")!.Active);
    }

    [Fact]
    public void A_weaker_line_up_is_saved_without_a_word_of_rewards()
    {
        Enter();
        Assert.True(TeamEvaluationRewardHelper.HasReceivableReward());
        // Catcher and centre fielder change places, which makes the team weaker with the same
        // players.
        Draft.SwapPosition(Draft.EditingOrder.Find(cell => cell.Position == Position.Index.Catcher)!,
            Draft.EditingOrder.Find(cell => cell.Position == Position.Index.Center)!);
        Draft.NotifyEditingOrderChanged();
        game.Tap("orderConfirmButton");
        game.Until(() => !game.Shows<OrderFormationScene>());
        // Still true after saving: the rewards were neither handed out nor lost.
        Assert.True(TeamEvaluationRewardHelper.HasReceivableReward());
    }

    [Fact]
    public void Whoever_leaves_early_still_hears_of_her_rewards()
    {
        Enter();
        game.Tap("orderConfirmButton");
        game.Until(() => game.Host.World.Scenes.Find<RankupCelebrate>() is { Object.ActiveInTree: true });
        // Escape in the middle of the celebration must still lead to the dialog that lists the
        // rewards.
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<MissionRewardWithCapacityDialog>());
        game.Host.Seconds(2);
        game.Tap("okButton");
        game.Host.Seconds(0.5f);
        Assert.Null(DialogManager.FrontDialog);
    }

    [Fact]
    public void The_rewards_are_behind_a_button_while_the_line_up_is_the_stored_one()
    {
        Enter();
        game.Tap("orderConfirmButton");
        // Collects the rewards first, so that the dialog opened later comes from the button alone.
        WatchRising();
        EnterAgain();
        // An emptied place makes the draft differ from the stored line-up, and the button then
        // goes by its disabled name and opens nothing.
        Draft.EditingOrder.Find(cell => cell.battingOrder == 10)!.id = 0;
        Draft.NotifyEditingOrderChanged();
        game.Step(2);
        game.Tap("rankupRewardButtonDisabled");
        game.Host.Seconds(1);
        Assert.Null(DialogManager.FrontDialog);
        // Loads the stored line-up into the draft again, which brings the working button back.
        Draft.Init();
        Draft.NotifyEditingOrderChanged();
        game.Step(2);
        game.Tap("rankupRewardButton");
        game.Until(() => game.Shows<TeamEvaluationMissionDialog>());
        game.Host.Seconds(1);

        // A rank can have several rewards, including more room.
        DialogManager.FrontDialog!.Object.AllInChildren<GiftableObjectIcon>()
            .Where(icon => icon is { Object.Name: "rewardIcon", CurrentAmount: 30 }).ElementAt(1).Object.Name = "e1";
        // The reward icons share one name, so the second with an amount of 30 was renamed to give
        // the tap a single target.
        game.Tap("e1");
        game.Host.Seconds(0.5f);
        Assert.Single(DialogManager.FrontDialog!.Object.AllInChildren<CapacityRewardInfo>());
        // One Escape for the room information and one for the dialog beneath it, each with time to
        // close.
        game.Host.Key(Key.Escape);
        game.Host.Seconds(0.5f);
        game.Host.Key(Key.Escape);
        game.Host.Seconds(0.5f);
        Assert.Null(DialogManager.FrontDialog);
    }

    [Fact]
    public void Game_and_server_reckon_the_same_strength()
    {
        // Once with the plain team, and again below when skills, trust, achievements and emblems
        // have been added.
        Agree();
        // One skill is inborn and another is inactive, so a side that overlooks either flag can
        // come to a different sum.
        game.Become($"card/{Captain:D10}", new { level = 40, isHallOfFame = true, excesses = new { accuracy = 3, stamina = 5 },
            skills = new[] { 8011, 30111, 8041 }.Select(id => new { skillId = id, isInborn = id == 30111, active = id != 8041 }) });
        // The remainders mix the values: ranks run from 5 to 7 and levels from 1 to 4, so the
        // fifth profile has rank 6 and level 1.
        game.Become("profiles", new
        {
            characterProfiles = Player.CharacterProfiles.Data!.characterProfiles!.Select((profile, i) => new
            {
                profile.characterProfileId, trustRank = 5 + i % 3, trustLevel = 1 + i % 4,
                trustNodes = Master.TrustNode.GetByCharacterProfileId(profile.characterProfileId)
                .Select((place, k) => new { trustNodeId = place.id, userCharacterId = k + 1 }),
                characterProfileSkillCategories = new[] { new { trustNodeSkillCategoryId = 1, point = 2 }, new { trustNodeSkillCategoryId = 21, point = 3 } },
            }),
        });
        game.Become("achievements",
            new { buddyAchievements = Master.BuddyAchievement.Select(row => new { buddyAchievementId = row.id, rank = 2, isActive = row.id % 2 == 0 }) });
        game.Become("emblems",
            new { emblems = new[] { new { groupId = 1, rank = 3, settingRank = 1, position = "000000000011" },
                new { groupId = 2, rank = 1, settingRank = 0, position = "" } } });
        // One task for each kind of data changed above; a missing one would leave the game
        // reckoning with old values.
        game.Send(new CharacterProfilesTask(), new CharactersTask(), new BuddyAchievementTask(), new EmblemTask(), new OrderTask());
        Agree();
        var parts = TeamStrength.Of(Player.Team.GetTeamCharacters(), Player.Team.Data!.order!.GetCaptainSkills()).Score;
        // Two sides that both left a part out would agree as well, so each part must have added
        // something.
        Assert.All([parts.BuddyAchievementSkillScore, parts.CaptainSkillScore, parts.EmblemSkillScore, parts.AvailableSkillScore],
            part => Assert.NotEqual(0, part));

        void Agree()
        {
            // The posted number is deliberately not the team's strength: progress must equal the
            // game's own result, which shows that the server reckons for itself.
            game.Send(new BestTeamGradeScoreTask(ApiTask.RequestMethod.Post, 99_999));
            Assert.Equal(TeamEvaluationRewardHelper.GetTeamEvaluation(), Best.progress);
        }
    }
}
