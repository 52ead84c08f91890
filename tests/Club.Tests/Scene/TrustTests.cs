using Quorvin.Dialog.CharacterTrustDetail;
using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Trust grows, is supported and shared out in the real game, against the real server.
public sealed class TrustTests : GameFixture
{
    const int Girl = 5;

    public TrustTests()
    {
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrust], true);
        game.Become("profiles", new { characterProfiles = new[] { new { characterProfileId = Girl, trustRank = 1, trustLevel = 2, trustPoint = 400 } } });
        game.Send(new CharacterProfilesTask());
    }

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
        SceneUtility.ChangeSceneByPath("trust/999");
        Await<CharacterTrustScene>();
        CharacterTrustDetailScene.ChangeScene(new(Girl), SceneOption.Additive);
        Await<CharacterTrustDetailScene>();

        Grow("step21");     // with all levels before it
        game.Until(() => DialogManager.FrontDialog == null);
        Assert.Equal((2, 1, 140), (Profile.trustRank, Profile.trustLevel, Profile.trustPoint));
        game.Host.Seconds(1.5f);

        game.Host.Tap("supporter51");
        Await<TrustSupporterSelectDialog>();
        Tap("0");       // the best of them
        Tap("submitButton");
        game.Until(() => Profile.characterSkillPoint == 1);
        Await<OkCancelDialog>();
        Tap("okButton");
        Await<TrustSkillDistributeDialog>();
        Tap("selectButton");
        Await<TrustSkillSelectDialog>();
        Tap("skillTitleListItemOrigin");
        Tap("submitButton");
        Await<TrustSkillDistributeDialog>();
        Tap("submitButton");
        game.Until(() => Profile.CharacterSkills.Any());
        Await<RareSkillSelectionAcceptDialog>();

        // She takes the skill along into every match.
        var own = Player.Character.GetCharactersByProfileId(Girl)[0];
        Assert.Equal(Profile.CharacterSkills.Select(skill => skill.skillId), own.SkillsByTrust.Select(skill => skill.skillId));
        var playball = new StairPlayballTask(1001101101, 1001101);
        game.Send(playball);
        var start = System.Text.Json.Nodes.JsonNode.Parse(playball.ResponseText)!;
        Assert.Equal(Player.Team.Data!.order!.CreateMyOrder().TeamGradePoint,
            (int)start[(bool)start["batFirst"]! ? "batFirstTeam" : "fieldFirstTeam"]!["order"]!["teamGradeScore"]!);
    }

    [Fact]
    public void The_list_deepens_everybody_s_trust_at_once_up_to_the_next_rank()
    {
        const int Newcomer = 6, Poor = 7;
        game.Become("profiles", new
        {
            characterProfiles = new object[]
            {
                new { characterProfileId = Girl, trustRank = 1, trustLevel = 2, trustPoint = 9999 },
                new { characterProfileId = Newcomer, trustRank = 1, trustLevel = 1, trustPoint = Price(Newcomer, 2) },
                new { characterProfileId = Poor, trustRank = 1, trustLevel = 1, trustPoint = Price(Poor, 2) - 1 },
            },
        });
        game.Send(new CharacterProfilesTask());
        SceneUtility.ChangeSceneByPath("trust");
        Await<CharacterTrustScene>();

        game.Tap("deepenAllButton");
        game.Until(() => Player.CharacterProfiles.GetByProfileId(Newcomer)!.trustLevel > 1);
        Assert.Equal((1, 5), Profile.Step);
        Assert.Equal((1, 2), Player.CharacterProfiles.GetByProfileId(Newcomer)!.Step);
        Assert.Equal((1, 1), Player.CharacterProfiles.GetByProfileId(Poor)!.Step);

        static int Price(int girl, int level) => Master.TrustGrowthCurve.GetTrustGrowthCurve(girl, 1, level)!.requirePoint;
    }

    [Theory]
    [InlineData("step11", "RankUp")]    // the first rank has cost nothing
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
        BackActionManager.I.BackAction();
        game.Until(() => DialogManager.FrontDialog == null);
        game.Host.Seconds(0.1f);
        Assert.Equal("3/5", game.Host.Find("trustLevel").Get<Text>()!.Value);
    }

    /// One dialog serves both kinds of skills: what a place held that isn't used now must not count.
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
        TrustSkillDistributeDialog.Open(new(profile, SkillNodeType.CharacterSkill, 3));
        Await<TrustSkillDistributeDialog>();
        Tap("closeButton");
        DistributeInformation? answer = null;
        using var waiting =
            R3.ObservableSubscribeExtensions.Subscribe(TrustSkillDistributeDialog.OpenAsObservable(new(profile, SkillNodeType.CaptainSkill, 2)),
                given => answer = given);
        Await<TrustSkillDistributeDialog>();
        Tap("selectButton");
        Await<TrustSkillSelectDialog>();
        Tap("skillTitleListItemOrigin");
        Tap("submitButton");
        Await<TrustSkillDistributeDialog>();
        game.Tap("plusButton");
        game.Tap("plusButton");     // more than there are
        game.Host.Seconds(0.8f);
        Tap("submitButton");
        Assert.Equal([2], answer!.UpdatedSkillList!.Select(skill => skill.categoryLevel));
        Assert.NotNull(answer.NewSkill);
    }
}
