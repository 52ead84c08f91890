/*
 * Shows a pitcher's ball speed, accuracy and stamina before and after a change. Speed is passed as
 * text because its new value carries a unit.
 */
namespace Quorvin.GUI;

/// How a change makes her pitch.
public sealed class PitcherStatusChange : Component
{
    [Layout] readonly LevelupField ballSpeed = null!, accuracy = null!, stamina = null!;

    public void SetParameter(PitcherStatus before, PitcherStatus after)
    {
        ballSpeed.SetStatus($"{before.ballSpeed}", $"{after.ballSpeed}{Localize.I.Get("KPH")}", "{0}");
        // Hides a new speed that is no gain: from 140 to 142 both are shown, from 140 to 140 or
        // 138 only the old one.
        if (before.ballSpeed >= after.ballSpeed) ballSpeed.HideAfterStatus();
        accuracy.SetStatus(before.accuracy, after.accuracy);
        stamina.SetStatus(before.stamina, after.stamina);
    }

    public void SyncArrowAnimation()
    {
        foreach (var field in new[] { ballSpeed, accuracy, stamina }) field.RewindArrowAnimation();
    }
}
