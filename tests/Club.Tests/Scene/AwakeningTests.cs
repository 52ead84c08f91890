using Quorvin.Model;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

/// Girls awaken in the real game, against the real server.
public sealed class AwakeningTests : IDisposable
{
    const ulong Shortstop = 2, Spare = 40;
    const int SmallCrystal = 101;

    readonly TestGame game = TestGame.Ready();

    public AwakeningTests() => TutorialData.SetTipsDisplayed(
        [TutorialTipsType.CharacterTrainingExplanation, TutorialTipsType.CharacterListExplanation, TutorialTipsType.OrivelleAwaking], true);

    public void Dispose() => game.Dispose();

    static Character Girl(ulong id) => Player.Character.GetCharacterById(id)!;

    void Tap(string button)
    {
        game.Tap(button);
        game.Host.Seconds(0.6f);    // sooner, the next tap would count as the same
    }

    void Await<T>() where T : Component
    {
        game.Until(() => game.Shows<T>());
        game.Host.Seconds(0.8f);
    }

    void SkipDrama()
    {
        game.Tap("buttonFullSkip");
        game.Until(() => DialogManager.FrontDialog is OkCancelDialog { NowAnimating: false });
        Tap("okButton");
        game.Until(() => !game.Shows<DirarorevMainScene>());
    }

    int shot;
    void Look(string name, float scale = 1)
    {
        if (Environment.GetEnvironmentVariable("LOOK") is { } folder) game.Host.SavePicture($"{folder}/{shot++:00}-{name}.png", scale);
    }

    void Enter(ulong id, object changes)
    {
        game.Become($"card/{id:D10}", changes);
        game.Become("items", new { items = new[] { (101, 50), (102, 50), (201, 50), (202, 50), (203, 50), (301, 50), (302, 50), (401, 50), (402, 50), (103, 50), (303, 50), (403, 50), (501, 50) }.Select(item => new { itemType = (int)ItemType.AwakeningMaterial, itemId = item.Item1, amount = item.Item2, expireAt = 0 }) });
        game.Become("user", new { clubBudget = 5_000_000 });
        game.Send(new CharactersTask(), new ItemsTask());
        CharacterTrainingScene.ChangeScene(id);
        Await<CharacterTrainingScene>();
        Tap("awakeningTab");
    }

    [Fact]
    public void She_comes_back_as_the_card_that_was_promised()
    {
        var growth = Girl(Shortstop);
        Enter(Shortstop, new { level = growth.GetMaxLevel(), exp = growth.GetTotalExpLevelAt(growth.GetMaxLevel()) });
        var before = Girl(Shortstop);
        var promised = before.Awakened(Master.Character.Get(before.GetAwakening()!.resultCharacterId)!);
        Look("view");
        Tap("awakeningButton");
        Await<AwakeningConfirmDialog>();
        Look("confirm");
        game.Tap("submitButton");
        for (int i = 0; i < 14; i++) { game.Host.Seconds(0.4f); Look("stars", 0.5f); }
        for (int i = 0; i < 12; i++) { game.Host.Seconds(0.25f); Look("turn", 0.5f); }
        game.Host.Seconds(1);
        Look("awakened");
        Tap("fullScreenButton");
        Await<AwakeningResultDialog>();
        Look("result");
        Tap("levelupButton");
        Look("after");
        var after = Girl(Shortstop);
        Assert.Equal((promised.characterId, promised.level, promised.FielderStatus!.meet), (after.characterId, after.level, after.FielderStatus!.meet));
    }

    [Fact]
    public void The_rarest_wake_under_the_stars()
    {
        Enter(15, new { characterId = 1030023, skinCharacterId = 1030023, level = Master.Character.Get(1030023)!.GetMaxLevel(false), exp = 999_999, awakedCount = 3, skills = new[] { new { skillId = 30035, isInborn = true, active = true }, new { skillId = 20043, isInborn = true, active = true } } });
        Look("ur-view");
        Tap("urAwakeningButton");
        Await<AwakeningConfirmDialog>();
        Look("ur-confirm");
        game.Tap("submitButton");
        for (int i = 0; i < 11; i++) { game.Host.Seconds(0.4f); Look("ur-stars", 0.5f); }
        for (int i = 0; i < 20; i++) { game.Host.Seconds(0.4f); Look("ur", 0.5f); }
        Look("ur-end");
        Tap("fullScreenSkipButton");
        game.Until(() => game.Shows<DirarorevMainScene>());
        game.Host.Seconds(3);
        Look("ur-drama");
        SkipDrama();
        Await<AwakeningResultDialog>();
        Look("ur-result");
    }

    [Fact]
    public void The_best_are_honoured_for_ever()
    {
        game.Become("card/0000000015", new { characterId = 1030024, skinCharacterId = 1030024, level = 80, exp = 9_999_999, awakedCount = 4, skills = new[] { new { skillId = 30035, isInborn = true, active = true }, new { skillId = 20045, isInborn = true, active = true } } });
        game.Become("items", new { items = new[] { new { itemType = (int)ItemType.TrainingMaterial, itemId = 1, amount = 1, expireAt = 0 }, new { itemType = (int)ItemType.SkillBook, itemId = 8004, amount = 1, expireAt = 0 } } });
        game.Send(new CharactersTask(), new ItemsTask());
        CharacterTrainingScene.ChangeScene(15);
        Await<CharacterTrainingScene>();
        Tap("hallOfFameTab");
        Look("hof-view");
        Tap("submitButton");
        Await<HallOfFameConfirmDialog>();
        Look("hof-confirm");
        game.Tap("submitButton");
        for (int i = 0; i < 20; i++) { game.Host.Seconds(0.3f); Look("hof", 0.5f); }
        game.Until(() => Living.Roots(game.Host).SelectMany(root => root.AllInChildren<Button>()).Any(button => button.Object.Name == "skipAnimationButton"));
        Look("hof-end");
        Tap("skipAnimationButton");
        Await<CharacterTrainingScene>();
        Tap("selectButton");
        Look("hof-skills");
        Tap("submitButton");
        Await<HallOfFameSkillLearningConfirmDialog>();
        Look("hof-learn");
        Tap("submitButton");
        Await<CharacterTrainingScene>();
        Tap("selectButton");
        Look("hof-learned");
        Tap("submitButton");
        Await<HallOfFameSkillChangeConfirmDialog>();
        Look("hof-change");
        Tap("submitButton");
        Await<CharacterTrainingScene>();
        Look("hof-changed");
    }

    [Fact]
    public void A_worry_becomes_a_talent_and_the_talent_flowers()
    {
        game.Become("user", new { skillPoints = new { small = 500, medium = 100, large = 5 }, freeStar = 500 });
        CharacterTrainingScene.ChangeScene(Shortstop);
        Await<CharacterTrainingScene>();
        Tap("skillTab");
        Look("worry-view");
        Tap("buttonExecute");
        Await<WorryingConfirmDialog>();
        Look("worry-confirm");
        Tap("useStonesButton");
        Await<OkCancelDialog>();
        Tap("okButton");
        game.Until(() => game.Shows<DirarorevMainScene>());
        game.Host.Seconds(3);
        Look("worry-drama");
        SkipDrama();
        for (int i = 0; i < 16; i++) { game.Host.Seconds(0.5f); Look("worry", 0.5f); }
        Await<OkCancelDialog>();
        Look("worry-done");
        Tap("okButton");
        Await<CharacterTrainingScene>();
        Look("talent-view");
        Tap("buttonExecute");
        Await<SkillFloweringConfirmDialog>();
        Look("talent-confirm");
        Tap("useStonesButton");
        Await<OkCancelDialog>();
        game.Tap("okButton");
        for (int i = 0; i < 16; i++) { game.Host.Seconds(0.2f); Look("talent", 0.5f); }
        Await<SkillFloweringResultDialog>();
        Look("talent-result");
        Tap("closeButton");
        Await<CharacterTrainingScene>();
        Look("talent-after");
    }

    [Fact]
    public void The_music_comes_back_however_a_skill_show_ends()
    {
        float volume = SettingManager.BgmValue;
        var skill = Master.Skill.First(skill => skill.GoldSkill);
        SkillLevelUpSelectionAcceptDialog.Open(new(Master.Character.Get(1030023)!, Master.Skill.Get(10013), skill));
        for (int i = 0; i < 12; i++) { game.Host.Seconds(0.25f); Look("gold", 0.5f); }
        Look("gold-end");
        Assert.True(AudioManager.I.BgmVolume < volume);
        game.Host.Key(Key.Escape);
        game.Host.Seconds(1.5f);
        Assert.Equal(volume, AudioManager.I.BgmVolume, 0.001f);

        bool over = false;
        RareSkillSelectionAcceptDialog.OpenAsObservable(new(3, Master.Skill.Get(30021))).Subscribe(_ => over = true);
        game.Host.Seconds(3);
        Look("rare-end");
        Tap("closeButton");
        Assert.True(over);
        HeavenSkillSelectionAcceptDialog.Open(new(Master.Character.Get(1030023)!, null, Master.Skill.First(skill => skill.HeavenSkill)));
        game.Host.Seconds(3);
        Look("sky-end");
        Tap("closeButton");
        SkillSelectionAcceptDialog.OpenAsObservable().Subscribe(_ => { }, _ => over = false);
        game.Host.Seconds(0.6f);
        Look("plain");
        game.Until(() => !over);
    }
}
