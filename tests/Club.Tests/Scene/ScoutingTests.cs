using Quorvin.Dialog;

namespace Quorvin.Scene;

public sealed class ScoutingTests : IDisposable
{
    readonly TestGame game = TestGame.Ready();

    public ScoutingTests()
    {
        game.Become("user", new { freeStar = 650 });
        game.Tap("scoutButton");
        game.Until(() => game.Shows<ScoutTopScene>());
    }

    public void Dispose() => game.Dispose();

    int Girls => Player.Character.Characters.Count;

    void Draw(string button)
    {
        game.Tap(button);
        game.Until(() => game.Shows<ScoutConfirmDialog>());
        game.Host.Seconds(0.3f);
        game.Tap("scoutButton");
        game.Until(() => game.Shows<GachaResultScene>() && !IsOver);
    }

    void Choose(int gacha)
    {
        ScoutTopScene.ChangeScene(new(gacha));
        game.Step(5);
        game.Until(() => game.Shows<ScoutTopScene>());
    }

    bool IsOver => game.Host.World.Scenes.Find<GachaResultView>() is { Object.ActiveInTree: true };

    [Fact]
    public void A_girl_is_met_by_tapping_and_by_waiting()
    {
        int before = Girls;
        Draw("scoutConfirmButtonSingle"); // the free one of the day comes first
        Assert.Equal((before + 1, 650), (Girls, Player.User.User!.freeStar));
        for (int taps = 0; !IsOver; taps++)
        {
            Assert.True(taps < 12);
            game.Host.Seconds(4);
            if (!IsOver) game.Tap("fullScreenButton");
        }
        game.Host.Seconds(0.5f);
        game.Tap("okButton");
        game.Until(() => game.Shows<ScoutTopScene>());
    }

    [Fact]
    public void The_show_can_be_skipped_at_any_moment_and_drawn_again()
    {
        Choose(1);
        int before = Girls;
        Draw("scoutConfirmButtonMultiple");
        game.Host.Seconds(0.1f);
        game.Tap("skipButton");
        game.Until(() => IsOver);
        game.Host.Seconds(0.6f);
        Draw("retryButton");
        for (int taps = 0; taps < 6; taps++) game.Tap("fullScreenButton");
        game.Host.Seconds(0.6f);
        game.Host.Key(Key.Escape);
        game.Until(() => IsOver);
        Assert.Equal((before + 20, 50), (Girls, Player.User.User!.freeStar));
    }
}
