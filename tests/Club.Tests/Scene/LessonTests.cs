/*
 * Teaches skills through the training screen, the suggestions and the replacement of an older
 * skill, and compares the result with what the server returns. The constructor gives the player
 * books and money and loads them into the client; each test then opens a scene, picks a skill and
 * presses the button. The client shows a lesson's result before the data is fetched again, so the
 * tests check Learned both before and after a new CharactersTask.
 */
using Quorvin.Model;
using Quorvin.Scene.CharacterSkillAcquisition;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Girls learn skills in the real game, with the real server.
public sealed class LessonTests : GameFixture
{
    const ulong Pitcher = 1, Shortstop = 3;
    const int FirstLevel = 13021, SecondLevel = 13022;

    public LessonTests()
    {
        // Both explanations count as seen, so that they don't open over the screens and catch the
        // taps.
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrainingExplanation, TutorialTipsType.CharacterListExplanation], true);
        // Five kinds of books, ids 8000 to 8004, with 30 of each: 150 in all, the sum against
        // which a test later checks that some were used.
        game.Become("items", new { items = Enumerable.Range(8000, 5).Select(id => new { itemId = id, itemType = "SkillBook", amount = 30, expireAt = 0 }) });
        game.Become("user", new { clubBudget = 500000, loginDaysCount = 2 });
        game.Send(new ItemsTask(), new UserTask());
    }

    static Character Girl(ulong id) => Player.Character.GetCharacterById(id)!;
    static IEnumerable<(int, bool)> Learned(ulong id) => Girl(id).LearnedSkills.Select(skill => (skill.skillId, skill.active));

    void Choose(int skill)
    {
        // Single throws unless exactly one row offers this skill, so a missing or doubled row ends
        // the test here.
        game.Host.World.Scenes.Find<LearnableSkillList>()!.Object.AllInChildren<SkillTitleListItem>().Single(step => step.Skill!.id == skill)
            .Object.Find("selectButton")!.Get<Button>()!.Click();
        game.Host.Seconds(0.6f);
    }

    bool CanBegin => game.Host.Find("buttonExecute").Get<Button>()!.Interactable;

    [Fact]
    public void One_level_follows_the_other_and_what_was_promised_is_what_she_gets()
    {
        CharacterTrainingScene.ChangeScene(Pitcher);
        Await<CharacterTrainingScene>();
        Tap("lessonsTab");
        // The second level alone can't be learned while she lacks the first.
        Choose(SecondLevel);
        Assert.False(CanBegin);
        Choose(FirstLevel);
        Tap("levelupTab");
        Tap("lessonsTab");
        Assert.True(CanBegin);      // the selection hasn't changed
        int strength = Girl(Pitcher).Evaluation.EvaluationScore;
        Learn();
        Assert.False(CanBegin);
        Choose(SecondLevel);
        Learn();
        // The second level has taken the place of the first, so one skill is left and not two.
        Assert.Equal([(SecondLevel, true)], Learned(Pitcher));
        Assert.True(Girl(Pitcher).Evaluation.EvaluationScore > strength);

        // ToList keeps the amounts as the client worked them out. A lazy query would read the
        // fetched items later and compare them with themselves.
        var (notes, budget) = (Player.Item.Items.Select(item => item.Amount).ToList(), Player.User.User!.clubBudget);
        Assert.True(notes.Sum() < 5 * 30 && budget < 500000);
        game.Send(new ItemsTask(), new UserTask(), new CharactersTask());
        Assert.Equal(notes, Player.Item.Items.Select(item => item.Amount));
        Assert.Equal(budget, Player.User.User!.clubBudget);
        Assert.Equal([(SecondLevel, true)], Learned(Pitcher));

        void Learn()
        {
            // The accepting dialog gives way to the result by itself, so only the result has to be
            // closed.
            Tap("buttonExecute");
            game.Until(() => game.Shows<SkillSelectionAcceptDialog>());
            Await<SkillAcquisitionResultDialog>();
            Tap("buttonClose");
        }
    }

    [Fact]
    public void What_is_suggested_is_learned_with_one_press()
    {
        SceneUtility.ChangeSceneByPath("lessons");
        Await<CharacterSkillAcquisitionScene>();
        // Read before the lesson, since the list of suggestions changes once the skill is learned.
        var (best, skill) = (CandidateSkill.All()[0].Targets[0], CandidateSkill.All()[0].Skill.id);
        Assert.DoesNotContain((skill, true), Learned(best.id));
        Tap("submit");
        game.Until(() => game.Shows<SkillSelectionAcceptDialog>());
        Assert.Contains((skill, true), Learned(best.id));
    }

    [Fact]
    public void When_all_slots_are_taken_another_skill_rests_for_the_new_one()
    {
        const int Kept = 10051, Rests = 10131, New = 11011;
        // Two active skills fill her slots, so a third has room only if one of them rests.
        game.Become($"card/{Shortstop:D10}", new { skills = new[] { Kept, Rests }.Select(id => new { skillId = id, isInborn = false, active = true }) });
        game.Send(new CharactersTask());
        CharacterMenuScene.ChangeScene();
        Await<CharacterMenuScene>();
        Tap("lessonsButton");
        Await<CharacterSkillAcquisitionScene>();
        // Calls the step's own handler with the wanted offer, which leads to the confirmation
        // without searching for the skill in the list.
        game.Host.World.Scenes.Find<SelectionStep>()!.OnSubmit!(CandidateSkill.All().Single(offer => offer.Skill.id == New), Girl(Shortstop));
        game.Host.Seconds(0.6f);
        // Nothing can be submitted until the player has named the skill that is to rest.
        Assert.False(game.Host.Find("submit").Get<Button>()!.Interactable);
        game.Host.World.Scenes.Find<ConfirmationStep>()!.Object.AllInChildren<SkillTitleWithUnowned>().Single(place => place.Skill?.skillId == Rests)
            .Object.Find("selectButton")!.Get<Button>()!.Click();
        game.Host.Seconds(0.6f);
        Tap("submit");
        game.Until(() => game.Shows<SkillSelectionAcceptDialog>());
        Await<CharacterSkillAcquisitionScene>();
        // The replaced skill isn't forgotten: it stays in her list as inactive. The same is
        // expected after the server has been asked.
        Assert.Equal([(Kept, true), (Rests, false), (New, true)], Learned(Shortstop));
        game.Send(new CharactersTask());
        Assert.Equal([(Kept, true), (Rests, false), (New, true)], Learned(Shortstop));
        Tap("skillAcquisition");
        Assert.True(game.Host.World.Scenes.Find<SelectionStep>()!.Object.ActiveInTree);

        // The player can read about the inactive skill before she replaces another one with it.
        SkillReplaceDialog.Open(Girl(Shortstop));
        Await<SkillReplaceDialog>();
        // The active skills are selected, so the single row that isn't must be the resting one.
        game.Host.World.Scenes.Find<SkillReplaceDialog>()!.Object.AllInChildren<SkillTitleListItem>().Single(row => !row.Selected)
            .Object.Find("selectButton")!.Get<Button>()!.Click();
        Assert.Equal(Master.Skill.Get(Rests)!.description, game.Host.Find("skillDescription").Get<Text>()!.Value);
    }

    [Fact]
    public void Stories_that_are_still_closed_send_the_player_to_the_first_one()
    {
        // The rank is raised to the limit from which stories are open at all, so that what remains
        // closed is up to the stories themselves.
        game.Become("user", new { youthRank = SharedConstants.I.success.youthRankLimit });
        game.Send(new UserTask());
        CharacterTrainingScene.ChangeScene(Pitcher);
        Await<CharacterTrainingScene>();
        Tap("lessonsTab");
        Tap("buttonStoryList");
        Await<OkCancelDialog>();
        Tap("okButton");
        Await<SuccessPreparationScene>();
    }
}
