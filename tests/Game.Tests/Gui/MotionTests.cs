namespace Quorvin;

public class MotionTests
{
    readonly TestHost host = new();

    [Fact]
    public void A_group_of_animations_ends_with_its_last_member_and_goes_back()
    {
        var all = host.Show("""
            <Object component="AnimCollector" autoSetActive="true" animList="#short #long">
              <AnimFade name="short" animDuration="0.2" />
              <AnimFade name="long" animDuration="0.5" />
            </Object>
            """).Get<AnimCollector>()!;
        host.Seconds(0.1f);
        Assert.False(all.Playing);
        var ended = new List<AnimBase.PlayingStatus>();
        all.OnFinish += () => ended.Add(all.Status);
        all.Play(false);
        host.Seconds(0.3f);
        Assert.Equal((1, 0), (all.Object.Find("short")!.Get<Group>()!.Alpha, ended.Count));
        host.Seconds(0.3f);
        all.Play(true);
        host.Seconds(0.6f);
        Assert.Equal([AnimBase.PlayingStatus.PlayingForward, AnimBase.PlayingStatus.PlayingReverse], ended);
        Assert.False(all.Object.Active);
    }

    [Theory]
    [InlineData("Go", 1.2)]
    [InlineData("Nowhere", 0.3)]
    public void An_animation_is_over_when_its_animator_rests_again(string trigger, double seconds)
    {
        var anim = host.Show($"""
            <AnimAnimator isPlayOnStart="false" triggerName="{trigger}" idleStateName="Idle" component="Animator">
              <controller>
                Idle
                on Go -> Act
                Act 1.2 -> Idle
              </controller>
            </AnimAnimator>
            """).Get<AnimAnimator>()!;
        host.Step(2);
        anim.Play(false);
        double start = host.World.Time;
        host.Until(() => !anim.Playing);
        Assert.InRange(host.World.Time - start, seconds - 0.01, seconds + 0.06);
    }

    [Fact]
    public void Movements_add_up_and_what_is_gone_holds_up_nobody()
    {
        var player = host.Show("""
            <Object component="AnimPlayer">
              <animKeys>
                <Key theObject="#ball" animType="MOVE" animDuration="0.5" tweenTo="100,0,0,0" />
                <Key theObject="#ball" animType="MOVE" animDuration="0.2" animDelay="0.1" tweenTo="0,40,0,0" />
                <Key theObject="#lost" animType="SCALE" animDuration="99" />
              </animKeys>
              <Object name="ball" anchor="center" />
              <Object name="lost" />
            </Object>
            """).Get<AnimPlayer>()!;
        bool over = false;
        player.SetOnEndAll(() => over = true);
        player.PlayAll();
        host.Step();
        player.Object.Find("lost")!.DestroyNow();
        host.Seconds(0.6f);
        Assert.True(over);
        var place = player.Object.Find("ball")!.Rect.Position;
        Assert.Equal(40, place.Y, 0.1);
    }
}
