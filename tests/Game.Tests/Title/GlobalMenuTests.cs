using Quorvin.Dialog;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Tutorial;

namespace Quorvin.Title;

public sealed class GlobalMenuTests : IDisposable
{
    readonly TestGame game = TestGame.Ready();

    public void Dispose() => game.Dispose();

    void Open(string button)
    {
        game.Host.Seconds(0.6f);
        game.Tap(button);
        game.Until(() => game.Shows<GlobalMenuDialog>());
        game.Host.Seconds(0.6f);
    }

    [Fact]
    public void It_leads_from_anywhere_to_anywhere_and_then_only_home()
    {
        Places.Add(new("townmap", _ => { }) { Rank = () => 999 });
        Open("menuTab");
        game.Tap("mapButton");      // closed
        game.Host.Seconds(0.6f);
        Assert.True(game.Shows<GlobalMenuDialog>());
        game.Tap("characterMenuButton");
        game.Until(() => game.Shows<CharacterMenuScene>());
        game.Host.Seconds(0.6f);
        game.Tap("warehousesButton");
        game.Until(() => game.Shows<WarehousesTopScene>());
        Open("globalMenuButton");
        game.Tap("presentButton");
        game.Until(() => game.Shows<GiftScene>());
        game.Host.Seconds(0.6f);
        game.Tap("backButton");
        game.Until(() => game.Shows<MyPageScene>());
        Assert.True(game.Host.Find("homeTab").Get<Toggle>()!.IsOn);
    }

    [Fact]
    public void The_back_key_closes_it_each_time()
    {
        for (int time = 0; time < 2; time++)
        {
            Open("menuTab");
            game.Host.Key(Key.Escape);
            game.Until(() => DialogManager.FrontDialog == null);
        }
    }

    [Fact]
    public void It_asks_before_an_edited_line_up_is_lost()
    {
        SceneUtility.ChangeSceneByPath("order");
        game.Until(() => OrderFormationScene.CurrentInstance?.Draft.EditingOrder.Count > 0);
        var draft = OrderFormationScene.CurrentInstance!.Draft;
        (draft.EditingCaptainId, var captain) = (0, draft.EditingCaptainId);
        Assert.NotEqual(0UL, captain);
        game.Host.Seconds(0.6f);
        game.Tap("globalMenuButton");
        game.Until(() => game.Shows<OkCancelDialog>());
    }

    [Theory]
    [InlineData(TutorialProgress.MatchPartBCompleted, "characterMenuButton")]
    [InlineData(TutorialProgress.Awakening, "myPageButton")]
    public void In_the_tutorial_only_a_finger_opens_it_and_another_leads_on(TutorialProgress progress, string card)
    {
        SceneUtility.ChangeSceneByPath("team");
        game.Until(() => game.Shows<CharacterMenuScene>());
        Player.TutorialProgress.Set(new() { progress = (int)progress });
        game.Host.Seconds(0.6f);
        game.Tap("globalMenuButton");
        game.Host.Seconds(1);
        Assert.Null(DialogManager.FrontDialog);

        GlobalMenuButton.OpenGlobalMenu();
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<TutorialGuideFingerDialog>());
        game.Host.Key(Key.Escape);
        Assert.Equal(card, ((TutorialGuideFingerDialog)DialogManager.FrontDialog!).HighlightObject!.Name);
    }
}
