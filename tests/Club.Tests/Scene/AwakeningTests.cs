/*
 * Plays awakenings, the hall of fame, worries and talents from the training screen to the changed
 * card. A test first writes cards, items and money to the server, then has the game fetch them,
 * and only then opens the scene, because the game works on its own copy. Animations and dramas are
 * awaited and skipped like a player would do it. The results are read from the player's data, so
 * both the screens and the server's answer are covered.
 */
using Quorvin.Characters;
using Quorvin.Model;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// Awakenings, talents and the hall of fame in the real game, with the real server.
public sealed class AwakeningTests : GameFixture
{
    /// <summary>
    /// These are ids of the player's own cards, whereas BestCatcher below is a character id from
    /// the master data. The two kinds must not be mixed.
    /// </summary>
    const ulong Catcher = 2, Shortstop = 3, Spare = 15;
    const int SmallCrystal = 301, BestCatcher = 1030023;

    /// <summary>
    /// Tips already seen open no commentary over the buttons. Tests about the commentary set single
    /// tips back to unseen.
    /// </summary>
    public AwakeningTests() => TutorialData.SetTipsDisplayed(
        [TutorialTipsType.CharacterTrainingExplanation, TutorialTipsType.CharacterListExplanation, TutorialTipsType.OrivelleAwaking], true);

    /// <summary>
    /// Looks the card up anew at each call, so it shows the state after the latest answer; a card
    /// kept in a variable may be the old one.
    /// </summary>
    static Character Girl(ulong id) => Player.Character.GetCharacterById(id)!;

    static object Talent(int id) => new { skillId = id, isInborn = true, active = true };

    /// <summary>
    /// Waits only until such a button exists, not until it can be pressed.
    /// </summary>
    void AwaitButton(string name) => game.Until(() => game.Roots.Any(root => root.AllInChildren<Button>().Any(button => button.Object.Name == name)));

    /// <summary>
    /// Gives 20 of each id, or an empty list without ids. Only the server changes; the game learns
    /// of it with the next ItemsTask.
    /// </summary>
    void Have(ItemType type, params int[] ids) =>
        game.Become("items", new { items = ids.Select(id => new { itemType = type.ToString(), itemId = id, amount = 20, expireAt = 0 }) });

    /// <summary>
    /// The server's data must be complete before the three tasks fetch it, and the scene opens
    /// last. The card number is padded to ten digits, so card 3 is card/0000000003.
    /// </summary>
    void Enter(ulong id, object changes, string tab)
    {
        game.Become($"card/{id:D10}", changes);
        game.Become("user", new { clubBudget = 1_000_000, freeStar = 500, loginDaysCount = 2, skillPoints = new { small = 500, medium = 100, large = 5 } });
        game.Send(new UserTask(), new CharactersTask(), new ItemsTask());
        CharacterTrainingScene.ChangeScene(id);
        Await<CharacterTrainingScene>();
        Tap(tab);
    }

    void SkipDrama()
    {
        Await<DirarorevMainScene>();
        game.Tap("buttonFullSkip");
    }

    [Fact]
    public void She_comes_back_as_the_card_that_was_promised()
    {
        Have(ItemType.AwakeningMaterial, SmallCrystal);
        Enter(Shortstop, new { level = 30 }, "awakeningTab");
        var before = Girl(Shortstop);
        // Calculated before the awakening, from the card as it was, to be compared with what the
        // server makes of it.
        var promised = before.Awakened(Master.Character.Get(before.GetAwakening()!.resultCharacterId)!);
        Tap("awakeningButton");
        // Keys pressed while the awakening begins must neither cancel it nor start it twice.
        foreach (var key in new[] { Key.Escape, Key.Enter, Key.Escape }) game.Host.Key(key);
        game.Until(() => game.Host.World.Scenes.Find<AwakeningAnimation>() != null);
        Assert.True(AudioManager.I.GetBgmPlayer().Paused);
        game.Host.Seconds(3);
        // Makes the commentary possible again, otherwise its absence below would prove nothing.
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrainingExplanation], false);
        Tap("fullScreenButton");
        Await<AwakeningResultDialog>();
        Tap("levelupButton");
        game.Host.Seconds(1);
        Assert.False(game.Shows<TutorialCommentaryDialog>());      // the commentary would explain what she has just done

        var after = Girl(Shortstop);
        Assert.Equal((promised.characterId, promised.level, promised.FielderStatus!.meet, promised.Evaluation.EvaluationScore),
            (after.characterId, after.level, after.FielderStatus!.meet, after.Evaluation.EvaluationScore));
        // The awakening costs 5,000 of 1,000,000 in the budget and 5 of 20 crystals.
        Assert.Equal((995_000UL, 15), (Player.User.User!.clubBudget, Player.Item.Data!.GetItemAmount(ItemType.AwakeningMaterial, SmallCrystal)));
        Assert.False(AudioManager.I.GetBgmPlayer().Paused);
    }

    [Fact]
    public void The_way_to_an_awakening_leads_to_somebody_who_is_ready()
    {
        Have(ItemType.AwakeningMaterial, SmallCrystal);
        Enter(Shortstop, new { level = 30 }, "awakeningTab");
        SceneUtility.ChangeSceneByPath("awakening");
        Await<CharacterListScene>();
        // Without an id the path leads to the list, with the girl who is ready already selected.
        Assert.Equal(Shortstop, ((CharacterListScene)SceneManager.I.CurrentScene!).GetArg.selectedCharacterId);

        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrainingExplanation], false);
        SceneUtility.ChangeSceneByPath($"awakening/{Shortstop}");
        Await<CharacterTrainingScene>();
        AwaitButton("awakeningButton");     // her own page, with nothing in front of it
    }

    /// <summary>
    /// The server refuses because its crystals are gone, though the game still shows them. The
    /// music must play on and the girl must keep her rarity.
    /// </summary>
    [Fact]
    public void After_a_refusal_nothing_is_lost()
    {
        Have(ItemType.AwakeningMaterial, SmallCrystal);
        Enter(Shortstop, new { level = 30 }, "awakeningTab");
        Have(ItemType.AwakeningMaterial);       // the game doesn't know about it yet
        Tap("awakeningButton");
        Await<OkCancelDialog>();
        Assert.False(AudioManager.I.GetBgmPlayer().Paused);
        Tap("okButton");
        Await<CharacterTrainingScene>();
        Assert.Equal(RarityEnum.N, Girl(Shortstop).Rarity);
    }

    [Fact]
    public void The_rarest_wake_under_the_stars()
    {
        TakeOut(11, 15);
        Have(ItemType.AwakeningMaterial, 403, 501);
        game.Become("materials", new { materials = new[] { new { id = 1, characterId = 2000013, amount = 99 } } });
        game.Send(new CharacterMaterialsTask());
        // Used for both cards, so that the two ways differ only in whether she belongs to the
        // line-up.
        var best = new { characterId = BestCatcher, skinCharacterId = BestCatcher, level = 60, awakedCount = 3, skills = new[] { Talent(30035) } };
        Enter(Catcher, best, "awakeningTab");
        Tap("urAwakeningButton");
        Await<AwakeningCancelledDialog>();      // she is in the line-up
        // The dialog names the girl who will take her place; the team is compared with this text
        // after the awakening.
        string standIn = game.Host.Find("words").Get<Text>()!.Value;
        Tap("submitButton");
        Awaken();       // there is no second question
        Assert.False(Girl(Catcher).IsInTeamOrder());
        var catcher = Player.Team.GetTeamCharacters().Find(cell => cell.Position == Position.Index.Catcher)!.Character!;
        Assert.Contains(catcher.ProfileMaster!.FullName, standIn);

        Tap("levelupButton");
        // Once trained she returns to her old position without being put there by hand.
        TrainToResult();
        Assert.True(game.Host.Find("comebackPlate").ActiveInTree);
        Assert.Equal(Catcher, Player.Team.GetTeamCharacters().Find(cell => cell.Position == Position.Index.Catcher)!.id);
        Tap("closeButton");

        // Fills the materials up again after the first awakening. The spare card is not in the
        // line-up, so the ordinary confirmation appears instead.
        Have(ItemType.AwakeningMaterial, 403, 501);
        Enter(Spare, best, "awakeningTab");
        Tap("urAwakeningButton");
        Await<AwakeningConfirmDialog>();
        // She is weaker at first, and the player is told how soon that changes.
        Assert.NotEqual("", game.Host.Find("climb").Get<Text>()!.Value);
        Tap("submitButton");
        Awaken();
        // She starts again at level 1 and keeps the talent she had.
        Assert.Equal((RarityEnum.UR, 1, 30035), (Girl(Spare).Rarity, Girl(Spare).level, Girl(Spare).InbornSkills[0].skillId));

        // The whole show from animation to result, the same for both cards. The seven seconds let
        // it run on before the skip button is tapped, and the drama behind it has to be skipped
        // separately.
        void Awaken()
        {
            game.Until(() => game.Host.World.Scenes.Find<URAwakeningAnimation>() != null);
            Assert.Equal(CharacterStudio.Game.Kit.People["c03"].Number, game.Host.World.Scenes.Find<StarNumber>()!.Number);
            game.Host.Seconds(7);
            Tap("fullScreenSkipButton");
            SkipDrama();
            Await<AwakeningResultDialog>();
        }
    }

    [Fact]
    public void At_her_highest_level_the_way_to_the_rarest_is_explained_and_no_training()
    {
        // Both tips are unseen, so the test can tell which of them the game chooses to show.
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrainingExplanation, TutorialTipsType.OrivelleAwaking], false);
        Have(ItemType.AwakeningMaterial, 403, 501);
        game.Become($"card/{Catcher:D10}", new { characterId = BestCatcher, level = 60 });
        game.Become("user", new { clubBudget = 1_000_000 });
        game.Send(new CharactersTask(), new ItemsTask(), new UserTask());
        CharacterTrainingScene.ChangeScene(new CharacterTrainingScene.Argument { targetCharacterId = Catcher,
            firstViewModeName = CharacterTraining.ViewModeName.Levelup });
        Await<TutorialGuideFingerDialog>();
        // Only the tip about the awakening has been used up; the one about training is still
        // waiting.
        Assert.Equal((true, false),
            (TutorialData.GetTipsDisplayed(TutorialTipsType.OrivelleAwaking), TutorialData.GetTipsDisplayed(TutorialTipsType.CharacterTrainingExplanation)));

        // A girl who is ready goes directly to her awakening, which is explained there.
        TutorialData.SetTipsDisplayed([TutorialTipsType.OrivelleAwaking], false);
        CharacterTrainingScene.ChangeScene(Catcher);
        Await<TutorialCommentaryDialog>();
        Assert.True(game.Host.Find("urAwakeningButton").ActiveInTree);
    }

    [Fact]
    public void The_best_are_honored_for_ever()
    {
        game.Become("items",
            new { items = new[] { new { itemType = "TrainingMaterial", itemId = 1, amount = 1 }, new { itemType = "SkillBook", itemId = 8004, amount = 1 } } });
        // Level 80 and two talents prepare her for the hall of fame, and the items above provide
        // one material and one skill book.
        Enter(Spare, new { characterId = BestCatcher + 1, level = 80, skills = new[] { Talent(30035), Talent(20045) } }, "hallOfFameTab");
        Tap("submitButton");
        Await<HallOfFameConfirmDialog>();
        Tap("submitButton");
        AwaitButton("skipAnimationButton");
        Tap("skipAnimationButton");
        Await<CharacterTrainingScene>();
        // The highest level is now 100, and her first talent is 40021 where she came in with
        // 30035.
        Assert.Equal((100, 40021), (Girl(Spare).GetMaxLevel(), Girl(Spare).InbornSkills[0].skillId));

        Tap("selectButton");
        Tap("submitButton");
        Await<HallOfFameSkillLearningConfirmDialog>();
        Tap("submitButton");
        Await<CharacterTrainingScene>();
        // Choosing again opens the change dialog instead of the learning one. Single in the last
        // check also proves that the new skill replaced the old one and was not added to it.
        int first = Girl(Spare).HallOfFameSkill!.skillId;
        Tap("selectButton");
        Tap("submitButton");
        Await<HallOfFameSkillChangeConfirmDialog>();
        Tap("submitButton");
        Await<CharacterTrainingScene>();
        Assert.NotEqual(first, Girl(Spare).LearnedSkills.Single().skillId);
    }

    [Fact]
    public void Gems_from_the_keepsake_corner_help_with_a_worry_at_once()
    {
        Enter(Shortstop, new { }, "skillTab");
        Assert.Equal((false, true), (CanBeSettled(gems: 0), CanBeSettled(gems: 500)));

        // With no skill points at all, only gems can pay. The scene stays open between the two
        // calls, so the button has to follow the new user data by itself.
        bool CanBeSettled(int gems)
        {
            game.Become("user", new { freeStar = gems, skillPoints = new { small = 0, medium = 0, large = 0 } });
            game.Send(new UserTask());
            game.Host.Seconds(0.1f);
            return game.Host.Find("worryingModeContents").Find<Button>("buttonExecute").Interactable;
        }
    }

    [Fact]
    public void A_worry_becomes_a_talent_and_the_talent_flowers()
    {
        Enter(Shortstop, new { }, "skillTab");
        Tap("buttonExecute");
        SkipDrama();
        game.Until(() => game.Host.World.Scenes.Find<WorryingAnimationCreator>() != null);
        Assert.True(game.Host.Shows("buttonExecute"));      // the result for her worry appears after her laugh
        // The dialog may open while the skill view is still moving, so both conditions are awaited
        // before the tap.
        game.Until(() => game.Shows<OkCancelDialog>() && !game.Host.World.Scenes.Find<SkillView>()!.IsPlayingAnimation);
        game.Host.Seconds(0.8f);
        Tap("okButton");
        Assert.Equal(30021, Girl(Shortstop).InbornSkills.Single().skillId);

        // Empties the points only in the game's copy, which is enough for the dialogs to offer the
        // other ways.
        Player.User.User!.skillPoints = new();
        Tap("buttonExecute");       // the next step
        Await<SkillFloweringConfirmDialog>();
        Tap("routesButton");        // there are no stones left
        Await<ItemObtainingRouteDialog>();
        game.Host.Key(Key.Escape);
        Await<SkillFloweringConfirmDialog>();
        Tap("useStarButton");
        Await<SkillUpgradeSubmitWithStarDialog>();
        Tap("talentFloweringButton");
        game.Until(() => game.Host.World.Scenes.Find<FloweringAnimationCreator>() != null);
        game.Host.Seconds(3);
        Tap("fullScreenButton");
        Assert.False(game.Host.World.Scenes.Find<SkillView>()!.IsPlayingAnimation);
        // The talent goes one step on, from 30021 to 30022, and 20 of the 500 stars are spent.
        Assert.Equal((30022, 480), (Girl(Shortstop).InbornSkills.Single().skillId, Player.User.User!.Star));
    }

    /// Uses the suggested materials.
    void TrainToResult()
    {
        Tap("autoSelectButton");
        Tap("levelupButton");
        game.Until(() => game.Host.World.Scenes.Find<LevelupAnimation>() != null);
        Tap("fullScreenButton");
        Await<LevelupResultDialog>();
    }

    /// <summary>
    /// Visits the talents first and then trains in another tab, so the skill view already exists
    /// while the card changes. The result must still show the gained level.
    /// </summary>
    [Fact]
    public void The_tab_of_the_talents_keeps_still_while_she_trains()
    {
        game.Become("materials", new { materials = new[] { new { id = 1, characterId = 2000012, amount = 5 } } });
        game.Send(new CharacterMaterialsTask());
        Enter(Shortstop, new { }, "skillTab");
        Tap("levelupTab");
        TrainToResult();
        Assert.True(DialogManager.FrontDialog!.Object.Find("upLevel")!.ActiveInTree);
    }

    [Fact]
    public void The_music_comes_back_however_a_skill_show_ends()
    {
        float volume = SettingManager.BgmValue;
        SkillLevelUpSelectionAcceptDialog.Open(new(Master.Character.Get(BestCatcher)!, Master.Skill.Get(10013), Master.Skill.First(skill => skill.GoldSkill)));
        game.Host.Seconds(1);
        // The show turns the music down; after Escape it gets 1.5 seconds to return, and the small
        // tolerance allows for rounding.
        Assert.True(AudioManager.I.BgmVolume < volume);
        game.Host.Key(Key.Escape);
        game.Host.Seconds(1.5f);
        Assert.Equal(volume, AudioManager.I.BgmVolume, 0.001f);

        // Follows both endings with one flag: closing the dialog delivers a value and sets it, and
        // the completion of the second show clears it. That second one ends without a tap.
        bool over = false;
        RareSkillSelectionAcceptDialog.OpenAsObservable(new(3, Master.Skill.Get(30021))).Subscribe(_ => over = true);
        game.Host.Seconds(3);
        Tap("closeButton");
        Assert.True(over);
        SkillSelectionAcceptDialog.OpenAsObservable().Subscribe(_ => { }, _ => over = false);
        game.Until(() => !over);
    }
}
