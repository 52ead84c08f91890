using Quorvin.Model;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Girls are taught skills in the real game, against the real server.
public sealed class LessonTests : IDisposable
{
    const ulong Pitcher = 1;

    readonly TestGame game = TestGame.Ready();

    public LessonTests()
    {
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrainingExplanation, TutorialTipsType.CharacterListExplanation], true);
        game.Become("items", new { items = Enumerable.Range(8000, 5).Select(id => new { itemId = id, itemType = "SkillBook", amount = 30, expireAt = 0 }) });
        game.Become("user", new { clubBudget = 500000 });
        game.Send(new ItemsTask(), new UserTask());
    }

    public void Dispose() => game.Dispose();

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

    [Fact]
    public void Tmp()
    {
        CharacterTrainingScene.ChangeScene(Pitcher);
        Await<CharacterTrainingScene>();
        Tap("lessonsTab");
        game.Host.Seconds(0.7f);
        game.Host.SavePicture("/tmp/l-1.png");
        Choose(0, 0);
        game.Host.SavePicture("/tmp/l-2.png");
        Tap("buttonExecute");
        Await<SkillAcquisitionConfirmDialog>();
        game.Host.SavePicture("/tmp/l-3.png");
        Tap("submit");
        Await<SkillAcquisitionResultDialog>();
        game.Host.SavePicture("/tmp/l-4.png");
        Tap("buttonClose");
        Choose(0, 1);
        game.Host.SavePicture("/tmp/l-5.png");
        Tap("buttonExecute");
        Await<SkillAcquisitionConfirmDialog>();
        game.Host.SavePicture("/tmp/l-6.png");
    }

    void Choose(int ladder, int level)
    {
        var list = game.Host.World.Scenes.Find<LearnableSkillList>()!.Get<ScrollView>()!.Content!.Object;
        list.Children[ladder].AllInChildren<SkillTitleListItem>()[level].Object.Find("selectButton")!.Get<Button>()!.Click();
        game.Host.Seconds(0.6f);
    }
}
