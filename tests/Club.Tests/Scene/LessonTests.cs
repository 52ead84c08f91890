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
        CharacterListScene.ChangeScene(CharacterList.CharacterListViewMode.Default, Pitcher, SceneOption.None);
        Await<CharacterListScene>();
        Tap("pageButton");
        game.Host.SavePicture("/tmp/l-nurture.png");
        Tap("learnableSkillsButton");
        Await<LearnSkillListDialog>();
        game.Host.SavePicture("/tmp/l-learn0.png");
        var rows = game.Host.World.Scenes.Find<LearnableSkillList>()!.Object.AllInChildren<SkillTitleListItem>();
        rows[1].Object.Find("selectButton")!.Get<Button>()!.Click();
        game.Host.Seconds(0.7f);
        game.Host.SavePicture("/tmp/l-learn1.png");
        rows[0].Object.Find("selectButton")!.Get<Button>()!.Click();
        game.Host.Seconds(0.7f);
        game.Host.SavePicture("/tmp/l-learn2.png");
        Tap("closeButton");
        Tap("skillInfoButton");
        Await<SkillListDialog>();
        game.Host.SavePicture("/tmp/l-list.png");
        Tap("closeButton");
        Tap("detailButton");
        Await<CharacterDetailDialog>();
        game.Host.SavePicture("/tmp/l-detail.png");
        Tap("learnableSkillsButton");
        Await<LearnableSkillsDialog>();
        game.Host.SavePicture("/tmp/l-learnable.png");
    }
}
