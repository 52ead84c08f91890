/*
 * Moves a rect by tweens and advances the host by hand, 60 steps to the second, to compare
 * positions during and after the movement. The tests cover rounds and delays, the easing
 * functions, finishing or stopping what runs on an object, and coroutines that wait for a tween.
 */
using System.Collections;
using System.Numerics;

namespace Quorvin.Engine;

public class TweenTests
{
    readonly TestHost host = new();

    Rect Thing() => host.Show("""<Witness size="10x10" />""").Rect;

    /// <summary>
    /// Incremental rounds each start where the last one ended: after 1.5 s that is 100 + 50 = 150,
    /// and three rounds end at 300. With Yoyo the second round runs back, so 1.25 s gives 75 and
    /// the end is 0.
    /// </summary>
    [Theory]
    [InlineData(1, Loops.Restart, 0.5f, 50, 100)]
    [InlineData(0, Loops.Restart, 0.5f, 50, 100)]
    [InlineData(2, Loops.Restart, 1.25f, 25, 100)]
    [InlineData(2, Loops.Yoyo, 1.25f, 75, 0)]
    [InlineData(3, Loops.Incremental, 1.5f, 150, 300)]
    public void A_tween_runs_its_rounds(int rounds, Loops kind, float seconds, float then, float end)
    {
        var rect = Thing();
        rect.Position = Vector2.Zero;
        int ends = 0;
        var tween = rect.MoveTo(new(100, 0), 1).Ease(Ease.Linear).Loop(rounds, kind).Delay(0.5f).Then(() => ends++);
        // These 30 steps use up the delay of 0.5 s, during which nothing may move.
        host.Step(30);
        Assert.Equal(0, rect.Position.X, 2);
        host.Step((int)(seconds * 60));
        Assert.Equal(then, rect.Position.X, 1);
        host.Until(() => tween.Done);
        Assert.Equal((end, 1), (rect.Position.X, ends));
    }

    [Fact]
    public void Every_easing_leads_from_0_to_1()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Easing.At(ease, 0), 2);
            Assert.Equal(1, Easing.At(ease, 1), 2);
            // There are no jumps, for example between two halves.
            for (int i = 0; i < 1000; i++) Assert.InRange(Easing.At(ease, (i + 1) / 1000f) - Easing.At(ease, i / 1000f), -0.05, 0.05);
        }
        Assert.Equal(1.2f, Curve.Parse("0:0 0.6:1.2 1:1").At(0.6f), 3);
    }

    [Fact]
    public void All_movements_of_an_object_can_be_finished_or_stopped()
    {
        var rect = Thing();
        var start = rect.Position;
        rect.RotateTo(720, 1);
        rect.ShakePosition(new(20), 1);
        // This one loops without end, yet CompleteTweens must finish it and restore the scale.
        rect.PunchScale(new(0.2f), 1).Loop(-1);
        // From turns the direction round: the size jumps to 50 at once and returns to 10.
        rect.SizeTo(new(50), 1).From();
        Assert.Equal(new(50), rect.Size);
        host.Step(20);
        Assert.True(rect.Rotation is > 0 and < 720 && rect.Position != start && rect.Scale != Vector2.One && rect.Width < 50);
        rect.Object.CompleteTweens();
        Assert.Equal((720, start, Vector2.One, new(10)), (rect.Rotation, rect.Position, rect.Scale, rect.Size));

        rect.RotateTo(0, 1);
        host.Step(20);
        rect.Object.KillTweens();
        float angle = rect.Rotation;
        host.Step();
        Assert.Equal(angle, rect.Rotation);
    }

    [Fact]
    public void Steps_do_not_wait_for_a_movement_of_no_length()
    {
        var rect = Thing();
        IEnumerator Steps()
        {
            yield return rect.MoveTo(new(5, 5), 0);
        }
        // Run must be done before any step of the host.
        Assert.True(rect.Object.Get<Witness>()!.Run(Steps()).Done);
        Assert.Equal(new(5, 5), rect.Position);
    }
}
