/*
 * Takes girls' trust through its steps, supporters and skills, mostly by tapping through the real
 * scenes. The constructor gives one girl a known rank, level and number of points, and the tests
 * compare what Profile or the dialogs show afterwards. Grow starts a step and returns while its
 * animation is still in front, so the caller has to wait for its end or break it off. The tests of
 * the skill dialog and of sharing points build their own input and don't depend on the stored
 * profile.
 */
using Quorvin.Dialog.CharacterTrustDetail;
using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Trust rises, gets support and is distributed in the real game, with the real server.
public sealed class TrustTests : GameFixture
{
    /// <summary>
    /// A profile id, not the id of a card. The player's cards of this girl are found through
    /// GetCharactersByProfileId.
    /// </summary>
    const int Girl = 5;

    public TrustTests()
    {
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrust, TutorialTipsType.TrustSupporter], true);
        // Rank 1 and level 2 put her just before step13, and 400 points are enough to go on to
        // step21 in one go.
        game.Become("profiles", new { characterProfiles = new[] { new { characterProfileId = Girl, trustRank = 1, trustLevel = 2, trustPoint = 400 } } });
        game.Send(new CharacterProfilesTask());
    }

    /// <summary>
    /// Read again at each use, because a task may have put a new profile in the place of the old
    /// one.
    /// </summary>
    static PlayerCharacterProfile Profile => Player.CharacterProfiles.GetByProfileId(Girl)!;

    void Enter()
    {
        SceneUtility.ChangeSceneByPath($"trust/{Girl}");
        Await<CharacterTrustDetailScene>();
    }

    void Grow(string step)
    {
        Tap(step);
        Await<TrustRankUpLevelUpDialog>();
        game.Tap("okButton");
        game.Until(() => game.Shows<TrustRankUpLevelUpAnimationDialog>());
    }

    [Fact]
    public void From_the_list_to_a_new_rank_with_a_supporter_and_her_skill()
    {
        // A path with 999 ends in the list instead of a girl's own scene. Her scene is then laid
        // over it.
        SceneUtility.ChangeSceneByPath("trust/999");
        Await<CharacterTrustScene>();
        CharacterTrustDetailScene.ChangeScene(new(Girl), SceneOption.Additive);
        Await<CharacterTrustDetailScene>();

        Grow("step21");     // including all levels before it
        game.Until(() => DialogManager.FrontDialog == null);
        // Of the 400 points, 260 were spent on all the steps up to rank 2, level 1.
        Assert.Equal((2, 1, 140), (Profile.trustRank, Profile.trustLevel, Profile.trustPoint));
        game.Host.Seconds(1.5f);

        game.Host.Tap("supporter51");
        Await<TrustSupporterSelectDialog>();
        Tap("submitButton");    // a suitable girl is already selected
        // The point comes from the new supporter. The dialog for skills follows only when it has
        // arrived.
        game.Until(() => Profile.characterSkillPoint == 1);
        Await<TrustSkillDistributeDialog>();
        Tap("submitButton");    // so is a skill for her
        game.Until(() => Profile.CharacterSkills.Any());
        Await<RareSkillSelectionAcceptDialog>();

        // The skill is active in every match.
        var own = Player.Character.GetCharactersByProfileId(Girl)[0];
        Assert.Equal(Profile.CharacterSkills.Select(skill => skill.skillId), own.SkillsByTrust.Select(skill => skill.skillId));
        var playball = new StairPlayballTask(1001101101, 1001101);
        game.Send(playball);
        // The raw answer is read to compare the client's strength of the team with the server's.
        // The player's team is under batFirstTeam or fieldFirstTeam, depending on who bats first.
        var start = System.Text.Json.Nodes.JsonNode.Parse(playball.ResponseText)!;
        Assert.Equal(Player.Team.Data!.order!.CreateMyOrder().TeamGradePoint,
            (int)start[(bool)start["batFirst"]! ? "batFirstTeam" : "fieldFirstTeam"]!["order"]!["teamGradeScore"]!);
    }

    [Fact]
    public void The_list_deepens_everybody_s_trust_at_once_and_new_ranks_go_to_the_team_while_the_materials_last()
    {
        // Two cards in the team may belong to the same girl, so the profile ids are made distinct
        // before the first two are taken.
        int[] team = [.. Player.Team.GetCharactersInOrder().Select(card => card.CharacterProfileId).Distinct()];
        int[] others = [.. Master.CharacterProfile.PlayableCharacterProfiles.Select(girl => girl.id).Except(team)];
        var (first, second, outsider, poor) = (team[0], team[1], others[0], others[1]);
        game.Become("items", new { items = new[] { new { itemType = "TrustRankMaterial", itemId = 1, amount = 5, expireAt = 0 } } });
        // Three girls have far more points than they need, and the poor one is a single point
        // short of her first step. So materials limit the first two, and points limit her.
        game.Become("profiles", new
        {
            characterProfiles = new[] { (first, 9999), (second, 9999), (outsider, 9999), (poor, Price(poor) - 1) }
                .Select(girl => new { characterProfileId = girl.Item1, trustRank = 1, trustLevel = 1, trustPoint = girl.Item2 }),
        });
        game.Send(new CharacterProfilesTask());
        game.Send(new ItemsTask());
        SceneUtility.ChangeSceneByPath("trust");
        Await<CharacterTrustScene>();

        // Calculated before anything is pressed. The strength after the deepening has to reach
        // exactly this sum.
        int promised = Player.Team.StrengthWith() + Player.CharacterProfiles.GainByDeepening;
        game.Tap("deepenAllButton");
        Await<TrustDeepeningDialog>();
        var shown = DialogManager.FrontDialog!.Object;
        // Three of the five gifts go to the new rank of the first girl in the team.
        Assert.Equal((Master.ItemTrustRankMaterial.Get(1)!.title, "5 → 2"),
            (shown.Find<Text>("giftName").Value, shown.Find<Text>("leftText").Value));
        Tap("cancelButton");
        Assert.Equal((1, 1), Step(first));      // she has only looked at it
        game.Tap("deepenAllButton");
        Await<TrustDeepeningDialog>();
        Tap("okButton");
        game.Until(() => Player.Team.StrengthWith() == promised);     // includes the skills from new supporters
        Assert.NotEmpty(Player.CharacterProfiles.GetByProfileId(first)!.CharacterSkills);
        // The first two have equal points, but the two gifts that are left don't buy the second
        // girl a rank, so she stops at level 5 of rank 1.
        Assert.Equal([(2, 5), (1, 5), (1, 1)], [Step(first), Step(second), Step(poor)]);
        var learned = Player.CharacterProfiles.GetByProfileId(first)!.CharacterSkills.First().SkillMaster!;
        Await<SkillsByGirlDialog>();
        Assert.Contains(DialogManager.FrontDialog!.Object.AllInChildren<SkillTitle>(), title => title.Skill == learned);
        Tap("closeButton");

        // A girl who would lose a supporter for good is mentioned before the cards are used.
        Assert.Equal("", TrustDeepening.WarningBefore([]));
        // Giving away all cards includes those of her supporters, so her name has to be in the
        // warning.
        Assert.Contains(Master.CharacterProfile.Get(first)!.firstName, TrustDeepening.WarningBefore([.. Player.Character.Characters.Select(card => card.id)]));

        // The points needed for level 2 of rank 1, which is the next step for a girl at (1, 1).
        static int Price(int girl) => Master.TrustGrowthCurve.GetTrustGrowthCurve(girl, 1, 2)!.requirePoint;
        static (int, int) Step(int girl) => Player.CharacterProfiles.GetByProfileId(girl)!.Step;
    }

    /// <summary>
    /// The step is only opened and never confirmed, so nothing is spent. From level 2 of rank 1,
    /// step21 includes levels as well as a rank, hence Both.
    /// </summary>
    [Theory]
    [InlineData("step11", "RankUp")]    // the first rank was free
    [InlineData("step12", "LevelUp")]
    [InlineData("step15", "LevelUp")]
    [InlineData("step21", "Both")]
    public void A_step_says_whether_it_is_a_rank_or_a_level(string step, string kind)
    {
        Enter();
        game.Host.Tap(step);
        Await<TrustRankUpLevelUpDialog>();
        Assert.Equal(Localize.I.Get($"TrustDetailTitle{kind}"), DialogManager.FrontDialog!.Object.Find<Text>("titleText").Value);
    }

    [Fact]
    public void A_show_that_is_broken_off_leaves_the_new_step()
    {
        Enter();
        Grow("step13");
        // Grow has returned while the animation is running, so going back here interrupts it.
        BackActionManager.I.BackAction();
        game.Until(() => DialogManager.FrontDialog == null);
        game.Host.Seconds(0.1f);
        // Three marks for level 3: the step counts although its animation wasn't seen to the end.
        Assert.Equal(3, game.Host.Find("trustSteps").Get<Marks>()!.Value);
    }

    /// One dialog serves both kinds of skills: the old content of a place that isn't used now mustn't count.
    [Fact]
    public void Places_that_are_not_used_are_empty()
    {
        int[] own = [.. Master.TrustNodeCharacterSkillCategory.GetCategories(Girl).Select(row => row.trustNodeSkillCategoryId)];
        var profile = new PlayerCharacterProfile
        {
            characterProfileId = Girl,
            characterProfileSkillCategories =
            [.. own.Where(id => id < 21).Take(3).Select(id => new PlayerCharacterProfileSkillCategories { trustNodeSkillCategoryId = id, point = 1 })],
        };
        // Opened first for three character skills, only to fill three places. The second opening
        // needs fewer, and the leftovers must not appear in its answer.
        TrustSkillDistributeDialog.Open(new(profile, SkillNodeType.CharacterSkill, 3));
        Await<TrustSkillDistributeDialog>();
        Tap("closeButton");
        DistributeInformation? answer = null;
        // The subscription has to last until the dialog is submitted, and using ends it with the
        // test.
        using var waiting =
            R3.ObservableSubscribeExtensions.Subscribe(TrustSkillDistributeDialog.OpenAsObservable(new(profile, SkillNodeType.CaptainSkill, 2)),
                given => answer = given);
        Await<TrustSkillDistributeDialog>();
        Tap("skillResetButton");
        Tap("selectButton");
        Await<TrustSkillSelectDialog>();
        game.Tap("maximizeButton");     // not more than the available points
        game.Host.Seconds(0.8f);
        Tap("submitButton");
        Await<TrustSkillDistributeDialog>();
        Tap("submitButton");
        // A single entry at level 2 shows both things: the two points were the limit, and no old
        // place was counted.
        Assert.Equal([2], answer!.UpdatedSkillList!.Select(skill => skill.categoryLevel));
        Assert.NotNull(answer.NewSkill);
    }

    /// <summary>
    /// No level goes beyond 5. Ten points become 5, 4 and 1, and of 99 points only the ten that fit
    /// into two captain skills are used.
    /// </summary>
    [Theory]
    [InlineData(SkillNodeType.CharacterSkill, 2, new[] { 1, 1 })]
    [InlineData(SkillNodeType.CharacterSkill, 10, new[] { 5, 4, 1 })]
    [InlineData(SkillNodeType.CaptainSkill, 5, new[] { 5 })]
    [InlineData(SkillNodeType.CaptainSkill, 99, new[] { 5, 5 })]
    public void Points_go_where_they_are_worth_most(SkillNodeType type, int points, int[] levels) =>
        Assert.Equal(levels, SkillPointSharing.Share(Girl, type, [], points).Select(skill => skill.categoryLevel));
}
