/*
 * Plays matches on the screen and checks when the lesson about the stop button appears, and what
 * ends it. Speed.KnowsCall holds whether the player knows the button; tests that need the lesson,
 * or its absence without energy, set it to false after Open. PlayOn runs the match until its
 * condition holds, and the conditions also answer questions and make checks on the way.
 */
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.MatchSetting;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// How the player learns that she can stop the match herself.
public sealed class OwnCallTests : OrdersOnScreen
{
    static bool IsTaught => DialogManager.FrontDialog is TutorialGuideFingerDialog;

    /// Plays up to the lesson, or to the end. Questions are answered without an order.
    void PlayToLesson() => PlayOn(() =>
    {
        // Goes on without an order; otherwise the match would wait at the question and never reach
        // the lesson.
        if (Speed.IsWaiting) Speed.Play();
        return IsTaught || Scene.IsFinished;
    }, mostFrames: 20_000);

    [Theory]
    [InlineData(Slowest)]
    [InlineData(Fastest)]
    public void The_first_time_there_are_cards_she_presses_the_button_and_has_her_cards(int speed)
    {
        Open(seed: 1, SimpleStopTiming.AtPinchOrChance, speed);
        Speed.KnowsCall = false;
        PlayToLesson();
        Assert.True(IsTaught);
        Assert.True(OrderMenu.ForAll().HasChoice);
        host.Seconds(1);
        host.World.Input.Move(new(640, 600));       // she is skipping
        host.World.Input.Press();
        host.Step();
        host.World.Input.Lift();
        host.Seconds(0.5f);
        Assert.True(IsTaught);
        Assert.False(Speed.KnowsCall);      // if she closes the game now, the lesson is repeated

        // Taps the object that the lesson points at, and this time the match stops with the cards
        // on the screen.
        host.Tap(((TutorialGuideFingerDialog)DialogManager.FrontDialog!).HighlightObject!.Name);
        host.Until(() => Speed.IsWaiting);
        host.Seconds(1);
        Assert.NotEmpty(Scene.Object.AllInChildren<TacticsItem>());
        // Plays on to the end of the match, as a second lesson would stop it early and fail the
        // check.
        PlayToLesson();
        Assert.False(IsTaught);
    }

    [Fact]
    public void Who_has_found_the_button_or_can_pay_nothing_isnt_taught()
    {
        Open(seed: 1, SimpleStopTiming.AtPinchOrChance);
        Speed.KnowsCall = false;
        PlayOn(() =>
        {
            // Taken away again on each call, so that she can't pay for a card when the lesson
            // might come.
            TakeEnergy(withNose: true);
            if (Speed.IsWaiting) Speed.Play();
            Assert.False(IsTaught);
            return Context.Sequence is { HalfInningIndex: 1, AtBatIndex: > 0 };      // the next inning brings energy
        });
        // The button is pressed while the match runs. Finding it without a lesson counts as
        // knowing it.
        host.Until(() => !Speed.IsWaiting);
        host.Tap("stop");
        Assert.True(Speed.KnowsCall);
    }

    [Fact]
    public void Who_has_stopped_the_match_once_isnt_told_again_how()
    {
        Open(seed: 1, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
        Speed.CallByHand();
        var hint = Scene.Object.Find("stop")!.Get<Hint>()!;
        // Checked throughout the first innings, because a lesson or hint in between could be gone
        // again at the end.
        PlayOn(() =>
        {
            if (Speed.IsWaiting) Speed.Play();
            Assert.False(IsTaught || hint.IsShown);
            return Context.AtBat.InningNumber == 4;
        });
    }
}
