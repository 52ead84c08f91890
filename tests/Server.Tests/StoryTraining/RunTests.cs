/*
 * Drives the game's scenes and dialogs against the server to see how training runs are started,
 * killed, paused, resumed, refused and given up. The constructor prepares a player with line-ups
 * for two stories. Tests then usually call Begin and PlayDay, and GoHomeAfterKill restarts the
 * game so that only saved state is left. The backup carries a run over that restart, and several
 * tests edit it to bring about a fault. Look sums up the state of the cards, and is taken before a
 * break and compared after it.
 */
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.SuccessCardGame;
using Quorvin.Utility;

namespace Quorvin.StoryTraining;

/// How the player starts, interrupts and continues training runs.
public sealed class RunTests : GameFixture
{
    const int Price = 25;
    const string Backup = "Success";

    /// <summary>
    /// The state on the server has to be set before SuccessOrderTask is sent, or its answer would
    /// lack these line-ups. Girl n bats in place n and plays at position n.
    /// </summary>
    public RunTests()
    {
        game.Become("training", CardTable.AfterFirstStory);
        game.Become("training-orders", new
        {
            orders = new[] { CardTable.Exams, CardTable.FirstStory }.Select(story => new
            {
                storyId = story, characters = Enumerable.Range(1, 9).Select(n => new { id = n, battingOrder = n, position = n }),
            }),
        });
        game.Send(new SuccessOrderTask());
        Preferences.SetInt(StorySession.EventSkipSetting, 1);
    }

    /// <summary>
    /// Each access makes a new object, so BeginKnown can change its copy without touching the story
    /// of a later call.
    /// </summary>
    static UserSuccessStory Story => new() { storyId = CardTable.Exams, requireAct = Price, StoryDifficulty = UserSuccessStory.Difficulty.Normal };

    static SuccessCardManager Cards => SuccessCardManager.I;
    /// <summary>
    /// Works only while the top of the scene history carries a session. On another kind of scene
    /// the cast fails, so read it during a run.
    /// </summary>
    static StorySession Session => ((Intent<StorySession?>)SceneManager.I.History.Peek()).Argument!;
    /// <summary>
    /// Needs an open dialog with a description. Conditions that wait for a text therefore check for
    /// the dialog first.
    /// </summary>
    static string Text => DialogManager.FrontDialog!.Object.Find("descriptionText")!.Get<Text>()!.Value;

    /// <summary>
    /// The ids in the hand and the store are joined in their order, so a hand with the same cards
    /// in other places counts as different. The store's line-up must exist when this is read.
    /// </summary>
    static string Look => $"{Cards.GameScore} {string.Join(' ', Cards.GameScore.TreasureBox.RewardIds)} {Cards.Month} {Cards.Turn} {Cards.Buyable} "
        + $"{string.Join(' ', Cards.Hand.Select(card => card?.Id))} {string.Join(' ', Cards.ShopLineup!.Lineup.Select(product => product.Index))}";

    /// <summary>
    /// Asks the server first, so the number is what it has stored and not what the game last knew.
    /// </summary>
    int Stamina()
    {
        game.Send(new UserTask());
        return Player.User.User!.act;
    }

    /// <summary>
    /// Waits for the cards, so it also fails where an unexpected question holds up the start.
    /// </summary>
    void Begin()
    {
        SuccessManager.I.RequestChapterStarting(Story, null);
        game.Until(() => game.Shows<SuccessCardScene>());
    }

    /// <summary>
    /// A finish count of 1 makes the game ask whether to skip the drama. That question comes before
    /// the cards, so this doesn't wait for them as Begin does.
    /// </summary>
    static void BeginKnown()
    {
        var known = Story;
        known.finishCount = 1;
        SuccessManager.I.RequestChapterStarting(known, null);
    }

    void AnswerBeforeDrama(string button)
    {
        game.Until(() => game.Shows<SuccessEventSkipDialog>());
        game.Host.Seconds(0.6f);
        game.Tap(button);
    }

    /// <summary>
    /// Buys the first product that the points pay for, if the store is open, and then plays the
    /// recommended hand. The session is flushed after each move, so a kill or a look into the
    /// backup right after this finds both moves.
    /// </summary>
    void PlayDay()
    {
        if (Cards.Buyable && Cards.ShopLineup!.Lineup.FirstOrDefault(product => Cards.GameScore.CardScore.IsEnoughOf(product.CardModel.Price)) is { } product)
        {
            Cards.Buy(product.Index);
            Session.Flush();
        }
        Cards.UseHand(Cards.GetRecommendHandCombination());
        Session.Flush();
    }

    /// <summary>
    /// Nothing is paused or flushed before the restart, so the run survives only as far as it was
    /// already saved. The way leads over the title and the login to the home screen, where the game
    /// may ask about the run.
    /// </summary>
    void GoHomeAfterKill()
    {
        game.Restart();
        game.Until(() => game.Shows<TitleScene>());
        game.Send(new LoginTask(), new UserTask());
        MyPageScene.ChangeScene();
    }

    /// <summary>
    /// Takes the key of the question, not its text. Comparing the text before the tap keeps a test
    /// from answering another question that uses the same dialog.
    /// </summary>
    void Answer(string question, string button)
    {
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(0.6f);
        Assert.Equal(Localize.I.Get(question), Text);
        game.Tap(button);
    }

    /// <summary>
    /// The home screen has to be complete before the check, or a question that comes a little later
    /// would be missed. The backup must be gone as well, so that the run isn't offered at the next
    /// start.
    /// </summary>
    void AssertNoQuestion()
    {
        game.Until(() => game.Shows<MyPageScene>() && Player.MypageBanner.IsValid());
        Assert.Null(DialogManager.FrontDialog);
        Assert.False(CryptedStoryStore.HasBackup(Backup));
    }

    /// <summary>
    /// Refusing to resume on the home screen only puts the run off. The preparation scene then
    /// leads straight back to the cards, and the stamina is 25 lower than before the start both
    /// times, so resuming costs nothing.
    /// </summary>
    [Fact]
    public void A_killed_run_goes_on_with_the_same_hand_points_boxes_and_store()
    {
        int before = Stamina();
        Begin();
        Assert.Equal(before - Price, Stamina());
        for (int day = 0; day < 9; day++)
        {
            // Nine days reach beyond one section. A section whose days are used up takes no more
            // hands, so its match is played and the next one started first.
            if (Cards.IsSectionFinish)
            {
                Cards.Match();
                Cards.StartSection();
            }
            PlayDay();
        }
        string look = Look;
        GoHomeAfterKill();
        // It can be continued from the story training on the home screen.
        Answer("SuccessResumeConfirmDialogDescription", "cancelButton");
        game.Until(() => game.Shows<MyPageScene>() && Player.MypageBanner.IsValid());
        SuccessPreparationScene.ChangeScene();
        game.Until(() => game.Shows<SuccessCardScene>());
        Assert.Equal(look, Look);
        Assert.True(Session.Resumed);
        Assert.Equal(before - Price, Stamina());
    }

    [Fact]
    public void Also_the_first_run_goes_on()
    {
        // Takes back the finished stories that the constructor has set, so this is a player
        // without any.
        game.Become("training", new { stories = (object?)null });
        SuccessManager.I.RequestChapterStarting(new() { storyId = CardTable.FirstStory, requireAct = Price }, null);
        game.Until(() => game.Shows<SuccessCardScene>());
        PlayDay();
        string look = Look;
        GoHomeAfterKill();
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        game.Until(() => game.Shows<SuccessCardScene>());
        Assert.Equal(look, Look);
    }

    /// <summary>
    /// Marks the titles and school names in the saved answer as former ones. After resuming, the
    /// cards and rivals must show other names, though the answer itself keeps the marks.
    /// </summary>
    [Fact]
    public void A_run_goes_on_in_the_language_of_the_player()
    {
        Begin();
        PlayDay();
        var kept = CryptedStoryStore.LoadBackup<StorySessionData>(Backup)!;
        kept.responseText = kept.responseText!.Replace("\"title\":\"", "\"title\":\"Former ").Replace("\"schoolName\":\"", "\"schoolName\":\"Former ");
        CryptedStoryStore.SaveBackup(kept, Backup);
        GoHomeAfterKill();
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        game.Until(() => game.Shows<SuccessCardScene>());
        Assert.All(Cards.Hand.Select(card => card?.Title ?? "").Concat(Session.CreateInitialData().SpecialDeckList.Select(card => card.Title)),
            title => Assert.DoesNotContain("Former", title));
        // Assert.All passes on an empty list, so without this the next check could prove nothing.
        Assert.NotEmpty(Session.Matches);
        Assert.All(Session.Matches, match => Assert.DoesNotContain("Former", match.TeamNames.Rival));
        // Shows that the changed backup was really the one that was loaded.
        Assert.Contains("Former", Session.ResponseData!.specialDeckCards[0].title);
    }

    /// <summary>
    /// After a pause the game has not been restarted, and the preparation scene returns to the
    /// cards without asking.
    /// </summary>
    [Fact]
    public void A_break_keeps_the_run()
    {
        Begin();
        PlayDay();
        string look = Look;
        SuccessManager.Pause();
        game.Until(() => game.Shows<MyPageScene>() && Player.MypageBanner.IsValid());
        SuccessPreparationScene.ChangeScene();
        game.Until(() => game.Shows<SuccessCardScene>());
        Assert.Equal(look, Look);
    }

    /// She plays with one of our cards, but has her own face.
    [Fact]
    public void Whoever_helps_is_seen_in_special_practices()
    {
        game.Send(new SupportersTask());
        // Only a helper whose face differs from her card's own girl can show which of the two is
        // used.
        var helper = Player.Supporter.Supporters.First(other => other.supportCharacter is { } girl && girl.SkinCharacterId != girl.characterId);
        SuccessManager.I.RequestChapterStarting(Story, helper);
        game.Until(() => game.Shows<SuccessCardScene>());
        // The helper's card stands at the end of the special deck.
        var card = Session.CreateInitialData().SpecialDeckList[^1];
        Assert.Equal((helper.supportCharacter!.SkinCharacterId, helper.supportCharacter.Uniform), (card.ImageId, card.Uniform));
    }

    /// Its skills are for the girls of its beginning.
    [Fact]
    public void Lessons_don_t_lead_to_the_line_up_of_a_run_that_waits()
    {
        // The waiting run must be there before the lesson dialog is used. Its button then asks
        // twice, first whether to resume and, after a no, whether to give the run up. Refusing
        // both changes nothing, and only agreeing to the second deletes the backup and opens the
        // line-up.
        Begin();
        PlayDay();
        SuccessManager.Pause();
        game.Until(() => game.Shows<MyPageScene>() && Player.MypageBanner.IsValid());
        game.Send(new StoriesTask());
        SkillAcquisitionSuccessDialog.Open(new(Player.Character.Characters[0], Master.Skill.ObjectList[0], [Player.SuccessStory.GetStory(CardTable.Exams)!]));
        game.Host.Seconds(0.6f);
        game.Tap("buttonSelected");
        game.Host.Seconds(0.6f);
        game.Tap("buttonExecute");
        Answer("SuccessResumeConfirmDialogDescription", "cancelButton");
        Answer("SuccessResumeAbortDialogDescription", "cancelButton");
        // Time has to pass here, or a scene change that is still under way would go unnoticed.
        game.Host.Seconds(2);
        Assert.True(game.Shows<SkillAcquisitionSuccessDialog>() && game.Shows<MyPageScene>() && CryptedStoryStore.HasBackup(Backup));
        game.Tap("buttonExecute");
        Answer("SuccessResumeConfirmDialogDescription", "cancelButton");
        Answer("SuccessResumeAbortDialogDescription", "okButton");
        game.Until(() => game.Shows<SuccessOrderCompositionScene>());
        Assert.False(CryptedStoryStore.HasBackup(Backup));
    }

    /// <summary>
    /// Skips one drama before the cards and another after the first hand, and is killed just after
    /// the second answer. When resumed, neither question may come back, and the next card can be
    /// chosen and played.
    /// </summary>
    [Fact]
    public void What_was_told_before_a_break_is_not_told_again()
    {
        BeginKnown();
        AnswerBeforeDrama("skipButton");
        game.Until(() => game.Shows<SuccessCardScene>());
        game.Host.Seconds(3);
        game.Tap("closeButton");        // the schedule
        game.Host.Seconds(15);
        game.Tap("card1");
        game.Tap("executionButton");
        AnswerBeforeDrama("skipButton");
        game.Host.Seconds(1);
        GoHomeAfterKill();
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        game.Until(() => game.Shows<SuccessCardScene>());
        // Leaves enough time for a repeated question to show up before the check that there is
        // none.
        game.Host.Seconds(15);
        Assert.Null(DialogManager.FrontDialog);
        game.Tap("card1");
        Assert.True(game.Host.Find("executionButton").Get<Button>()!.CanUse);
    }

    /// <summary>
    /// Covers two ways to pay twice: a second tap on the start, and a start whose answer never
    /// reached the backup. In both cases the stamina falls by 25 only once.
    /// </summary>
    [Fact]
    public void A_run_whose_start_was_lost_is_not_paid_for_again()
    {
        int before = Stamina();
        SuccessManager.I.RequestChapterStarting(Story, null);
        SuccessManager.I.RequestChapterStarting(Story, null);       // a second tap
        // Read before the game runs on, so this copy has no answer from the server yet. Writing it
        // back later recreates the moment before the answer, and the resumed game must get the
        // same run again.
        var answered = CryptedStoryStore.LoadBackup<StorySessionData>(Backup)!;
        game.Until(() => game.Shows<SuccessCardScene>());
        string look = Look;
        // The program ended before the answer arrived.
        CryptedStoryStore.SaveBackup(answered, Backup);
        PrefUtil.Save();
        Assert.Null(answered.responseText);
        GoHomeAfterKill();
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        game.Until(() => game.Shows<SuccessCardScene>());
        Assert.Equal((look, before - Price), (Look, Stamina()));
    }

    [Fact]
    public void Whoever_is_killed_in_the_prologue_sees_it_again()
    {
        // The constructor's setting lets Begin go to the cards without the prologue. Without the
        // key the drama is shown.
        Preferences.DeleteKey(StorySession.EventSkipSetting);
        SuccessManager.I.RequestChapterStarting(Story, null);
        game.Until(() => game.Shows<DirarorevMainScene>());
        GoHomeAfterKill();
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        game.Until(() => game.Shows<DirarorevMainScene>());
        // The cards come after it.
        SceneManager.I.ChangeScene(game.Host.World.Scenes.Find<DirarorevMainScene>()!.SceneParameter!.NextSceneIntent!);
        game.Until(() => game.Shows<SuccessCardScene>());
        // The run stands at its first turn, as no hand was played before the kill.
        Assert.Equal(1, Cards.Turn);
    }

    /// <summary>
    /// The kill comes while the question is still open. It must be asked again after resuming, with
    /// the drama still to be had.
    /// </summary>
    [Fact]
    public void Whoever_knows_the_story_may_still_see_its_prologue()
    {
        BeginKnown();
        game.Until(() => game.Shows<SuccessEventSkipDialog>());
        GoHomeAfterKill();
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        AnswerBeforeDrama("playButton");
        game.Until(() => game.Shows<DirarorevMainScene>());
    }

    /// <summary>
    /// In each case the home screen must stay silent and drop the backup. The last Begin shows that
    /// a new run can then start without being asked about the old one.
    /// </summary>
    [Theory]
    [InlineData("damaged")]
    [InlineData("of another story")]
    [InlineData("given up")]
    [InlineData("unknown to the server")]
    public void A_run_that_can_t_go_on_is_not_offered(string fault)
    {
        Begin();
        PlayDay();
        var kept = CryptedStoryStore.LoadBackup<StorySessionData>(Backup)!;
        if (fault == "of another story") kept.story.storyId++;
        if (fault == "given up") kept.currentStep = StorySessionStep.Finished;
        CryptedStoryStore.SaveBackup(kept, Backup);
        // Has to come after the backup is saved, as saving would replace the damaged file with a
        // good one.
        if (fault == "damaged") File.WriteAllText(CryptedStoryStore.FilePath(Backup), "?");
        // The server now has a run of story 1, which doesn't match the story in the backup.
        if (fault == "unknown to the server") game.Become("training-run", new { storyId = 1 });
        GoHomeAfterKill();
        AssertNoQuestion();
        Begin();
    }

    /// The error may be gone at the next start. Until then, the game asks before another run replaces this one.
    [Fact]
    public void A_run_that_can_t_be_played_again_waits()
    {
        Begin();
        PlayDay();
        var kept = CryptedStoryStore.LoadBackup<StorySessionData>(Backup)!;
        var played = kept.cardGameData!.CommandHistory![0];
        var hand = played.args;
        // The replay fails on these arguments. As the command belongs to the loaded backup,
        // putting the old arguments back and saving once more repairs the run.
        played.args = [0, 0];
        CryptedStoryStore.SaveBackup(kept, Backup);
        GoHomeAfterKill();
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        Answer("SuccessResumeFailed", "okButton");
        game.Until(() => game.Shows<MyPageScene>() && Player.MypageBanner.IsValid());
        // The failed resume has kept the backup, so a new start has to ask first, and the refusal
        // keeps it again.
        SuccessManager.I.RequestChapterStarting(Story, null);
        Answer("SuccessResumeAbortDialogDescription", "cancelButton");
        played.args = hand;
        CryptedStoryStore.SaveBackup(kept, Backup);
        GoHomeAfterKill();
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        game.Until(() => game.Shows<SuccessCardScene>());
        // One day was played before the kill, so the repaired run stands at turn 2.
        Assert.Equal(2, Cards.Turn);
    }

    /// <summary>
    /// A run saved under another version of the rules can't be replayed. Whether the player wants
    /// to resume or not, the 25 points of stamina come back and the backup goes.
    /// </summary>
    [Theory, InlineData("okButton"), InlineData("cancelButton")]
    public void A_run_by_former_rules_gives_its_stamina_back(string answer)
    {
        int before = Stamina();
        Begin();
        PlayDay();
        var kept = CryptedStoryStore.LoadBackup<StorySessionData>(Backup)!;
        kept.engineVersion = "1";
        CryptedStoryStore.SaveBackup(kept, Backup);
        game.Become("training-run", new { version = "" });      // old saves don't contain it
        GoHomeAfterKill();
        Answer("SuccessResumeConfirmDialogDescription", answer);
        game.Until(() => game.Shows<OkCancelDialog>() && Text == Localize.I.Format("SuccessRulesChanged", Price));
        // The game's own number is checked before the server is asked again, so the refund must
        // already show without another request. The last line then checks what the server has
        // stored.
        Assert.Equal(before, Player.User.User!.act);
        game.Host.Seconds(0.6f);
        game.Tap("okButton");
        AssertNoQuestion();
        Assert.Equal(before, Stamina());
    }

    [Fact]
    public void Whoever_plays_on_a_full_disk_hears_of_it_once()
    {
        Begin();
        // A directory with this name keeps the game from writing a file there, so saving fails as
        // it would on a full disk.
        Directory.CreateDirectory(CryptedStoryStore.FilePath(Backup) + ".new");
        PlayDay();
        game.Until(() => game.Shows<OkCancelDialog>() && Text == Localize.I.Format("SuccessUnsaved", DataFolder.Root));
        game.Host.Seconds(0.6f);
        game.Tap("okButton");
        game.Host.Seconds(1);
        // Saving fails again on this day, but the message must not come a second time.
        PlayDay();
        game.Host.Seconds(1);
        Assert.Null(DialogManager.FrontDialog);
    }

    [Fact]
    public void After_a_fault_in_the_rules_the_run_is_offered_as_it_was_before()
    {
        Begin();
        PlayDay();
        string look = Look;
        // Replaces the rule for playing a hand by an endless loop. Play has to stop it and return
        // false, and the run is then offered from its backup, without the broken move.
        CardScriptCache.Scripts.Run("function UseHand() while true do Turn() end end");
        Assert.False(SuccessManager.Play(() => Cards.UseHand(Cards.GetRecommendHandCombination())));
        Answer("SuccessBrokenOff", "okButton");
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        game.Until(() => game.Shows<SuccessCardScene>());
        Assert.Equal(look, Look);
        // The section still has days left, so the match scene fails. This fault arises in a scene
        // and not within Play, but must end in the same message.
        SuccessMatchScene.ChangeScene(Session);     // too early
        Answer("SuccessBrokenOff", "okButton");
        game.Until(() => game.Shows<MyPageScene>());
    }

    [Fact]
    public void A_refused_start_leaves_the_player_where_she_is()
    {
        // Without a line-up the server refuses the start. The player then stays on the home
        // screen, with her stamina and without a backup.
        game.Become("training-orders", new { orders = Array.Empty<object>() });
        int before = Stamina();
        SuccessManager.I.RequestChapterStarting(Story, null);
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(0.6f);
        game.Tap("okButton");
        game.Host.Seconds(1);
        Assert.True(game.Shows<MyPageScene>());
        Assert.Equal(before, Stamina());
        Assert.False(CryptedStoryStore.HasBackup(Backup));
    }

    /// <summary>
    /// The saved start has no answer, so resuming asks the server again, which refuses for want of
    /// a line-up. The callback must then give false and the backup be gone, so that the home screen
    /// carries on.
    /// </summary>
    [Fact]
    public void When_a_lost_start_is_refused_home_goes_on()
    {
        game.Become("training-run", new { storyId = CardTable.Exams });
        game.Become("training-orders", new { orders = Array.Empty<object>() });
        game.Send(new SuccessProgressTask());
        // Flushing a new session writes its backup without asking the server for the run.
        StorySession.Create(Story, null).Flush();
        // Stays null until the callback has answered, which tells a late answer from a false one.
        bool? leaves = null;
        game.Host.World.Sequences.Run(SuccessManager.I.TryAndAskResume(answer => leaves = answer));
        Answer("SuccessResumeConfirmDialogDescription", "okButton");
        game.Until(() => leaves != null);
        Assert.Equal((false, false), (leaves!.Value, CryptedStoryStore.HasBackup(Backup)));
    }

    [Fact]
    public void A_run_that_is_given_up_leaves_nothing_behind()
    {
        Begin();
        PlayDay();
        // Kept in a variable because Session reads the current scene, which may have changed after
        // the run is given up.
        var session = Session;
        SuccessManager.I.AbortGame(session);
        Assert.Equal((StorySessionStep.Finished, false, 0), (session.CurrentStep, CryptedStoryStore.HasBackup(Backup), Cards.StoryId));
    }
}
