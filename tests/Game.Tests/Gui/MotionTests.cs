/*
 * Plays a group of two fades, 0.2 and 0.5 seconds long, forward and in reverse, and checks when it
 * reports its end.
 */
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
        // After 0.3 seconds the short fade is complete but the long one isn't, so OnFinish hasn't
        // come yet.
        Assert.Equal((1, 0), (all.Object.Find("short")!.Get<Group>()!.Alpha, ended.Count));
        host.Seconds(0.3f);
        all.Play(true);
        host.Seconds(0.6f);
        Assert.Equal([AnimBase.PlayingStatus.PlayingForward, AnimBase.PlayingStatus.PlayingReverse], ended);
        // Because of autoSetActive, the object is inactive after the reverse run.
        Assert.False(all.Object.Active);
    }
}
