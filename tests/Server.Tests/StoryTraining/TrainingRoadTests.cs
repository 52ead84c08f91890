/*
 * Plays the training story's screens through taps, drags and keys on a TestGame, then checks what
 * the screen shows and what the player's data holds. Apart from the rank check, the tests first
 * call KnowExams to put the needed progress in place, then open the preparation scene, often by
 * Enter or EnterLineUp. Runs that are played go on through ChooseMyself and Learn to the result
 * scene. The helpers share the one game, and each expects the screen that the step before it
 * leaves behind, so their order matters.
 */
using System.Numerics;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.Success.SkillSelection;
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.StoryTraining;

/// The way through a training story, from the home screen and back, without the card game.
public sealed class TrainingRoadTests : IDisposable
{
    const int Marin = 921;     // the captain of a sister school

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so a test gets its own game here and
    /// Dispose ends it.
    /// </summary>
    readonly TestGame game = TestGame.Ready();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Looked up anew at each use, because a change of scene puts another object here. Don't keep
    /// the result across a change.
    /// </summary>
    static SceneObject Screen => SceneManager.I.CurrentScene!.Object;

    /// <summary>
    /// The wait comes before the tap, so that whatever the previous step opened has time to settle.
    /// What follows a call therefore sees the screen right after the tap and must wait itself if
    /// the effect takes time.
    /// </summary>
    void Tap(string name)
    {
        game.Host.Seconds(0.8f);
        game.Tap(name);
    }

    /// <summary>
    /// Later checks count on these numbers: 200 act pays for a run of 25 and leaves 175, and two
    /// finishes become three after one more run. The log of story 21 gives the settings something
    /// to pick.
    /// </summary>
    void KnowExams()
    {
        game.Become("user", new { act = 200, youthRank = 30 });
        game.Become("training", new
        {
            stories = new Dictionary<string, object>
            {
                ["1"] = new { finishes = 1 },
                ["21"] = new { finishes = 2, bestGrade = 6,
                    logs = new[] { new { number = 1, pointPower = 900, pointSpeed = 900, pointTechnique = 900, bondsEvidencePower = 3, bondsEvidenceSpeed = 3,
                        bondsEvidenceTechnique = 3 } } },
            },
        });
    }

    /// <summary>
    /// Returns only once the scene is shown, so a caller can tap at once. Called again within a
    /// test, it opens the scene afresh, which shows whether a choice outlives the screen.
    /// </summary>
    void Enter()
    {
        SuccessPreparationScene.ChangeScene(new(CardTable.Exams));
        game.Until(() => game.Shows<SuccessPreparationScene>());
    }

    void EnterLineUp()
    {
        Enter();
        Tap("partyButton");
        Tap("lineUpButton");
        game.Until(() => game.Shows<SuccessOrderCompositionScene>());
    }

    [Fact]
    public void One_press_begins_a_run_with_the_strongest_nine_and_a_helper()
    {
        KnowExams();
        // The order has to be fetched first, as the next line reads it without expecting null.
        game.Send(new SuccessOrderTask(CardTable.Exams));
        SuccessMyOrder weak = new(Player.SuccessOrder.GetOrderByStoryId(CardTable.Exams)!.Characters);
        // Puts the last candidate into the second place, so that the saved line-up is worse than
        // it could be. Without this the press on the button might have nothing to improve, and the
        // comparison of grades below would fail.
        weak.SetOrderCharacter(2, TrainingCandidates.For(weak.ToSuccessOrder(), weak.GetOrderCharacter(2))[^1].id);
        game.Send(new SuccessOrderSaveTask(weak.GetStartingMemberList(), CardTable.Exams));
        Enter();
        Tap("goButton");
        // The backup is the sign that the run has really begun; the tap alone doesn't prove it.
        game.Until(() => StorySession.HasBackup);
        // No helper was tapped, so a supporter in the backup must have been chosen by the game.
        Assert.NotNull(StorySession.CreateFromBackup(new() { storyId = CardTable.Exams })?.Supporter);
        var nine = Player.SuccessOrder.GetOrderByStoryId(CardTable.Exams)!;
        Assert.True(nine.TeamGradePoint > weak.CalculateTeamGradePoint());
        // A higher grade only proves that the nine are better than before. That Strengthen finds
        // nothing more to change shows that they are the strongest by the game's own measure.
        Assert.False(new SuccessMyOrder(nine.Characters) { StoryId = CardTable.Exams }.Strengthen(target: 0));
    }

    [Fact]
    public void Whom_the_player_has_chosen_stays_until_the_game_may_choose_again()
    {
        KnowExams();
        Enter();
        Tap("partyButton");
        Tap("girl2");
        Tap("1");
        Tap("submitButton");
        // Gives the choice time to be taken over before it is read and the scene is opened again.
        game.Host.Seconds(2);
        ulong chosen = Second();
        Enter();
        Assert.Equal(chosen, Second());
        Tap("partyButton");
        Tap("strongestButton");
        game.Host.Seconds(2);
        Assert.NotEqual(chosen, Second());

        // Reads the second place from the party shown on the current screen, not from the saved
        // order, so it has to be called again after each change.
        static ulong Second() => Screen.AllInChildren<RunParty>(inactive: false)[0].Order.GetOrderCharacter(2).id;
    }

    /// <summary>
    /// Declines the game's own choice of skills, which leaves the selection open for the taps that
    /// follow.
    /// </summary>
    void ChooseMyself()
    {
        game.Until(() => game.Shows<SkillSelectionConfirmDialog>());
        Tap("cancelButton");
    }

    /// The remaining points are first spent on skills, if there are enough for one.
    void Learn()
    {
        // The first press may only lead to spending the points, without the confirm dialog. Then a
        // second press is needed to bring it up, and the last tap agrees to it. An unconditional
        // second press would go astray when the dialog is already there.
        Tap("submitButton");
        if (!game.Shows<SkillSelectionConfirmDialog>()) Tap("submitButton");
        Tap("okButton");
    }

    [Fact]
    public void A_skip_pays_once_and_a_skill_learned_by_it_goes_into_the_next_match()
    {
        KnowExams();
        EnterLineUp();
        Tap("supporterItem");
        Tap("itemOrigin");
        Tap("settingsButton");
        Tap("logButton");
        // Takes an entry of the log that KnowExams provides, so that the run can be skipped
        // instead of played.
        Tap("item");
        Tap("goButton");
        ChooseMyself();

        // A canceled run changes nothing.
        string purse = Purse();
        // The exchange is tried and canceled first: the purse must change with the choice and
        // return to exactly the same texts. Then the same choice is made for good.
        Tap("learner1");
        Tap("exchangePartOrigin");
        Assert.NotEqual(purse, Purse());
        Tap("cancelButton");
        Assert.Equal(purse, Purse());

        Tap("learner1");
        Tap("exchangePartOrigin");
        // The id is read while the offer is still on the screen, since the result scene replaces
        // it.
        int skill = Screen.AllInChildren<SkillExchangePart>(inactive: false)[0].Object.InChildren<SkillTitle>()!.Skill!.id;
        Tap("acceptButton");
        Learn();
        game.Until(() => game.Shows<SuccessResultScene>());
        // learner1 stands in the first place of the order, so the learned skill is looked for in
        // the first character.
        var girl = Player.SuccessOrder.GetOrderByStoryId(CardTable.Exams)!.Characters[0].Character!;
        Assert.Contains(girl.AvailableSkills, learned => learned.skillId == skill);
        // 25 is the price of one run. Had the skip been paid for twice, 150 would be left instead
        // of 175.
        Assert.Equal(200 - 25, Player.User.User!.act);
        // Escape must not lead past the result; only the button goes on.
        game.Host.Key(Key.Escape);
        Assert.True(game.Shows<SuccessResultScene>());
        Tap("nextButton");
        game.Until(() => game.Shows<SuccessPreparationScene>());
        Assert.Equal(3, Player.SuccessStory.GetStory(CardTable.Exams)!.finishCount);

        // Joins the visible texts of the resource part into one string, so a change in any of the
        // amounts makes two purses differ.
        static string Purse() => string.Join(' ', Screen.Find("currentResourcePart")!.AllInChildren<Text>(inactive: false).Select(text => text.Value));
    }

    [Fact]
    public void Two_girls_change_places_by_a_drag_and_whoever_leaves_keeps_it_so()
    {
        KnowExams();
        EnterLineUp();
        // ToArray is needed: the ids must be taken before the drag, whereas a lazy query would
        // read the places after it.
        var before = Enumerable.Range(1, 2).Select(n => Screen.Find($"member{n}")!.Get<SuccessOrderMemberItem>()!.Character!.id).ToArray();
        // 124 to the right brings the first girl onto the second place.
        game.Host.Drag("member1", 124, 0);
        // Leaving by Escape instead of a button is the point here: the swap is then looked for in
        // the player's data, not on the screen.
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<SuccessPreparationScene>());
        Assert.Equal(before.Reverse(), Player.SuccessOrder.GetOrderByStoryId(CardTable.Exams)!.Characters.Take(2).Select(place => place.id));
    }

    [Fact]
    public void A_dragged_position_goes_to_another_girl_but_a_pitcher_keeps_hers()
    {
        KnowExams();
        EnterLineUp();
        // The places must have come to rest, because the drags start from their screen positions.
        game.Host.Seconds(2);
        // These are the places, not the girls. The items stay the same while their contents
        // change, so they can be looked at before and after a drag.
        SuccessOrderMemberItem[] members = [.. Enumerable.Range(1, 9).Select(n => Screen.Find($"member{n}")!.Get<SuccessOrderMemberItem>()!)];
        var before = members.Take(2).Select(Look).ToArray();
        DragMark(members[0], 124);
        // The girls stay and only their positions change. If the first place held girl 5 at
        // position 3 and the second girl 7 at position 4, it is now 5 at 4 and 7 at 3.
        Assert.Equal([(before[0].Girl, before[1].Position), (before[1].Girl, before[0].Position)], members.Take(2).Select(Look));

        var pitcher = members.First(member => Look(member).Position == Position.Index.Pitcher);
        var (her, other) = (Look(pitcher), Look(members[0]));
        // The distance between the two places also fits their marks, as a mark lies at the same
        // spot within its place.
        DragMark(pitcher, members[0].Rect.ScreenPosition.X - pitcher.Rect.ScreenPosition.X);
        // With a pitcher, girl and position move together: the first place now holds her as
        // pitcher, and her old place holds the other girl with the position she had.
        Assert.Equal((her, other), (Look(members[0]), Look(pitcher)));

        static (ulong Girl, Position.Index Position) Look(SuccessOrderMemberItem member) => (member.Character!.id, Mark(member).Position);
        static PositionMark Mark(SuccessOrderMemberItem member) => member.Object.Find("positionMark")!.Get<PositionMark>()!;

        void DragMark(SuccessOrderMemberItem member, float right)
        {
            // The start is kept, because the mark may move or change during the drag while the
            // pointer's goal is reckoned from here.
            var from = Mark(member).Rect.ScreenPosition;
            game.Host.World.Input.Move(from);
            game.Host.World.Input.Press();
            // Press and move need separate frames, or the game might not see where the drag began.
            game.Host.Step();
            game.Host.World.Input.Move(from + new Vector2(right, 0));
            game.Host.Step(2);
            // Must be checked before the lift, as the ghost shows only during a drag. Just one of
            // the two may be visible, and it has to be within one unit of the pointer.
            var ghost = Assert.Single(new[] { "ghost", "positionGhost" }, name => Screen.Find(name)!.Active);
            Assert.InRange(Vector2.Distance(from + new Vector2(right, 0), Screen.Find(ghost)!.Rect.ScreenPosition), 0, 1);
            game.Host.World.Input.Lift();
            game.Host.Step(2);
        }
    }

    [Fact]
    public void Somebody_is_found_by_her_face_or_the_practice_card_that_she_brings()
    {
        KnowExams();
        EnterLineUp();
        Tap("member3");
        // Counted before any filter, to prove later that the button for everybody really removes
        // it.
        int everybody = Listed().Count;
        Tap("cardButton");
        game.Host.Seconds(2);
        var card = DialogManager.FrontDialog!.Object.InChildren<SuccessCardImage>()!.Model!;
        Tap("cardOrigin");
        game.Host.Seconds(1);
        // Assert.All passes on an empty list, so this line keeps the next one from proving
        // nothing.
        Assert.NotEmpty(Listed());
        Assert.All(Listed(), girl => Assert.Contains(card.Id, girl.GetSuccessCardIds()));
        Tap("everybodyButton");
        Assert.Equal(everybody, Listed().Count);
        Tap("girlButton");
        string name = DialogManager.FrontDialog!.Object.InChildren<GirlFace>()!.Object.Find("girlName")!.Get<Text>()!.Value;
        Tap("girl");
        game.Host.Seconds(1);
        Assert.NotEmpty(Listed());
        Assert.All(Listed(), girl => Assert.Equal(name, girl.ProfileMaster!.firstName));

        // Collects the cells anew at each call, since a filter changes them. Cells without a
        // character are dropped by OfType and don't count.
        static List<Character> Listed() =>
            [.. DialogManager.FrontDialog!.Object.AllInChildren<CharacterListItemSquareFull>(inactive: false)
                .Select(cell => cell.CharacterListStatus?.Chara).OfType<Character>()];
    }

    [Fact]
    public void A_skill_that_another_story_teaches_takes_the_line_up_there()
    {
        KnowExams();
        EnterLineUp();
        Tap("aimButton");
        Tap("3");
        Tap("submitButton");
        Tap("skillOrigin");
        // Any story but the current one will do; only a different one makes the line-up move and
        // brings the question.
        var other = DialogManager.FrontDialog!.Object.AllInChildren<StoryTitleListItem>(inactive: false).First(item => item.Story.storyId != CardTable.Exams);
        game.Host.World.Pointer.Tap(other.Object);
        int story = other.Story.storyId;
        Tap("submitButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        Tap("okButton");
        Assert.Equal(other.Story.title, Screen.Find("storyText")!.Get<Text>()!.Value);
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<SuccessPreparationScene>());
        // The order of the other story has to exist after leaving, so the move was more than a new
        // title on the screen.
        Assert.NotNull(Player.SuccessOrder.GetOrderByStoryId(story));
    }

    [Fact]
    public void Each_skill_tells_what_it_costs()
    {
        KnowExams();
        EnterLineUp();
        Tap("skillCheckButton");
        Tap("changeButton");
        var prices = DialogManager.FrontDialog!.Object.AllInChildren<ExchangeResourcePart>(inactive: false);
        Assert.NotEmpty(prices);
        // A price counts only if it isn't zero and is drawn fully opaque, so a faded number isn't
        // enough.
        Assert.All(prices, price => Assert.Contains(price.Object.AllInChildren<Text>(), text => text.Value != "0" && text.Color.Alpha == byte.MaxValue));
    }

    [Fact]
    public void Nobody_goes_off_before_the_new_girl_has_her_place()
    {
        KnowExams();
        SuccessPreparationScene.ChangeScene(new(CardTable.Exams));
        game.Until(() => game.Shows<SuccessPreparationScene>());
        Tap("learnerButton");
        game.Host.Seconds(1);
        var nine = Player.Team.Data!.order!.GetStartingMembers();
        // Takes a girl who is neither a pitcher nor one of the team's nine. She has no place yet,
        // so the line-up must ask for one.
        game.Host.World.Pointer.Tap(DialogManager.FrontDialog!.Object.AllInChildren<CharacterListItemSquareFull>(inactive: false)
            .Last(cell => cell.CharacterListStatus?.Chara is { } girl && !girl.IsPitcher() && !nine.Exists(place => place.id == girl.id)).Object);
        Tap("submitButton");
        Tap("skillOrigin");
        Tap("storyOrigin");
        Tap("autoDeckComposition");
        Tap("submitButton");
        game.Until(() => game.Shows<SuccessOrderCompositionScene>());
        Assert.True(Screen.Find("placeGuide")!.Active);
        // While her place is open the run can't begin, and the ninth place is shaded as one that
        // she can't take.
        Assert.Equal((false, true), (CanBegin(), Screen.Find("member9")!.Find("shade")!.Active));
        Tap("member9");
        Assert.Equal(Localize.I.Get("ReplaceImpossible"), game.Host.World.Scenes.Find<PassingNote>()?.Object.InChildren<Text>()?.Value);
        // The second place accepts her, which frees the start button and removes the shade in the
        // same step.
        Tap("member2");
        Assert.Equal((true, false), (CanBegin(), Screen.Find("member9")!.Find("shade")!.Active));

        static bool CanBegin() => Screen.Find("startButton")!.Get<Button>()!.Interactable;
    }

    [Fact]
    public void A_saved_line_up_leads_back_to_the_list_and_changes_no_settings_of_a_run()
    {
        KnowExams();
        EnterLineUp();
        Preferences.SetFlag(StorySession.EventSkipSetting, true);
        // A story that can't be skipped forces the flag off while its line-up is open, so a
        // setting that wasn't put back afterwards would show.
        int unknown = Player.SuccessStory.Stories.First(story => !story.CanBeSkip).storyId;
        SuccessPreparationScene.TransitionToSuccessOrderCompositionScene(unknown,
            new() { story = Player.SuccessStory.GetStory(unknown)! }, SceneOption.Additive);
        // The flag goes off with the line-up laid over the first one and must be on again once
        // Escape has closed it.
        game.Until(() => !StorySession.EventSkip);
        game.Host.Seconds(2);
        game.Host.Key(Key.Escape);
        game.Until(() => StorySession.EventSkip);

        game.Host.Seconds(2);
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<SuccessPreparationScene>());
        Tap("moreButton");
        Tap("orderListButton");
        Tap("orderOrganizationButton");
        game.Until(() => game.Shows<SuccessOrderCompositionScene>());
        game.Host.Seconds(2);
        game.Host.Key(Key.Escape);
        // This line-up was opened from the list, so Escape has to lead back to the list and not
        // just to the scene behind it.
        game.Until(() => game.Shows<SuccessOrderListDialog>());
    }

    [Fact]
    public void A_visitor_takes_home_the_skill_for_which_she_came_along()
    {
        // Makes the captain's school a friend before the scene opens, so that there is somewhere
        // to visit.
        game.Become("sisters", new { friends = new[] { Marin } });
        KnowExams();
        SuccessPreparationScene.ChangeScene(new(CardTable.Exams));
        game.Until(() => game.Shows<SuccessPreparationScene>());
        Tap("visitorButton");
        Tap("skillOrigin");
        game.Host.World.Pointer.Tap(DialogManager.FrontDialog!.Object.AllInChildren<StoryTitleListItem>(inactive: false)
            .First(item => item.Story.storyId == CardTable.Exams).Object);
        Tap("submitButton");
        game.Until(() => game.Shows<SuccessOrderCompositionScene>());
        ulong second = Second();
        Tap("member2");
        Tap("1");
        Tap("submitButton");
        // Another girl has been put into the second place, yet the skill that she aims for must
        // still be shown.
        Assert.NotEqual(second, Second());
        Assert.True(Screen.Find("targetSkillArea")!.Active);
        Tap("settingsButton");
        Tap("logButton");
        Tap("item");
        Tap("goButton");
        ChooseMyself();
        Tap("visitor");
        // A long press opens the details in the middle of the exchange; closing them must leave
        // the exchange usable.
        Hold(Screen.Find("figureButton")!);
        game.Until(() => game.Shows<CharacterDetailDialog>());
        game.Host.Seconds(1);
        game.Host.Key(Key.Escape);
        game.Host.Seconds(1);
        Tap("exchangePartOrigin");
        var offers = Screen.AllInChildren<SkillExchangePart>(inactive: false);
        int skill = offers[0].Object.InChildren<SkillTitle>()!.Skill!.id;
        // The first offer is already taken, so this click on the second must be refused with a
        // note. It is read after half a second, since such a note passes.
        offers[1].Get<Button>()!.Click();       // a visitor gets one of the skills
        game.Host.Seconds(0.5f);
        Assert.Equal(Localize.I.Get("VisitorOneSkill"), game.Host.World.Scenes.Find<PassingNote>()?.Object.InChildren<Text>()?.Value);
        Tap("acceptButton");
        Learn();
        game.Until(() => game.Shows<SuccessResultScene>());
        // Fetches the visitors from the server, so the skill is checked as it was stored there. It
        // must be the first offer, not the refused one.
        game.Send(new VisitorTask());
        Assert.Equal(skill, Assert.Single(Player.Visitor.Data!.visitors!).practice!.learnableSkillId);

        static ulong Second() => Screen.Find("member2")!.Get<SuccessOrderMemberItem>()!.Character!.id;
    }

    [Fact]
    public void A_girl_of_a_sister_school_can_be_looked_at_but_not_changed()
    {
        // Twenty schools from 911 to 930, with the captain's among them. The friendships are then
        // fetched, so that the list of helpers can know them.
        game.Become("sisters", new { friends = Enumerable.Range(Marin - 10, 20) });
        game.Send(new FriendshipsTask());
        KnowExams();
        EnterLineUp();
        Tap("supporterItem");
        game.Host.Seconds(2);
        var sister = DialogManager.FrontDialog!.Object.AllInChildren<SuccessSupporterSelectItem>(inactive: false)
            .First(item => item.Object.Find("sisterSchoolLabel")!.Active);
        Hold(sister.Object.Find("thumbnail")!);
        game.Until(() => game.Shows<CharacterDetailDialog>());
        // The name of the button is passed as the message, so a failure tells which of the three
        // was visible.
        Assert.All(new[] { "lockCharacterButton", "myPageFavoriteButton", "homeCharacterButton" },
            button => Assert.False(DialogManager.FrontDialog!.Object.Find(button)!.Active, button));
    }

    /// <summary>
    /// Keeps the pointer down for a second before lifting it, so that the game takes it for a long
    /// press and not for a tap.
    /// </summary>
    void Hold(SceneObject target)
    {
        game.Host.World.Input.Move(target.Rect.ScreenPosition);
        game.Host.World.Input.Press();
        game.Host.Seconds(1);
        game.Host.World.Input.Lift();
    }

    [Fact]
    public void Below_the_rank_the_door_is_closed()
    {
        // Tries both sides of the limit: one rank below gives a reason why it is closed, the limit
        // itself gives none.
        game.Become("user", new { youthRank = SharedConstants.I.success.youthRankLimit - 1 });
        Assert.NotNull(Places.WhyClosed("success"));
        game.Become("user", new { youthRank = SharedConstants.I.success.youthRankLimit });
        Assert.Null(Places.WhyClosed("success"));
    }
}
