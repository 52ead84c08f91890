/*
 * Opens away practice on a click and shows the countdown to the girl's return. OnCreated sets up a
 * watch on the return time, which feeds Show with the time left.
 */
namespace Quorvin.Scene.Drill;

/// Leads to away practice, and shows when the girl who is away will be back.
public sealed class ParticipationButton : Component
{
    [Layout] readonly SceneObject popObject = null!, timer = null!;
    [Layout] readonly Text remainTime = null!;
    [Layout] readonly Gauge remainTimeProgressBar = null!;

    protected override void OnCreated()
    {
        Get<Button>().OnOneClick(() => ParticipationScene.ChangeScene());
        Watch(() => Player.Participation.Data?.practice?.ReturnAtTime(), Show);
    }

    void Show(TimeSpan? left)
    {
        popObject.Active = Player.Participation.Greetable;
        // Null compares as false, so the timer is hidden without a return time too.
        timer.Active = left > TimeSpan.Zero;
        if (left is not { } remaining) return;
        remainTime.Value = $"{remaining.Hours:D2}:{remaining.Minutes:D2}:{remaining.Seconds:D2}";
        // Fills up as time passes: with a period of 8 hours and 2 left, 1 - 0.25 = 0.75.
        remainTimeProgressBar.Value = 1 - (float)(remaining / TimeSpan.FromHours(SharedConstants.I.practice.period));
    }
}
