using System.Collections;
using System.Numerics;

namespace Quorvin.GUI;

/// The last screen moves away behind slanted bands and reveals the new one.
public sealed class ScreenWipe : Component
{
    const float SweepTime = 0.36f, Apart = 0.04f, Lean = 0.22f;

    [Layout] readonly Image last = null!;

    protected override void OnCreated() => Object.Active = false;

    /// Keeps the current picture of the window until the next screen is ready.
    public void Hold()
    {
        if (Picture.OfLastFrame() is not { } frame) return;
        Object.Active = true;
        last.Picture = frame;
        last.Rect.Size = new(World.View.Width, World.View.Height);
        Run(Sweep(last.Rect.Size));
    }

    IEnumerator Sweep(Vector2 size)
    {
        float lean = Lean * size.Y;
        foreach (var band in Object.Children)
        {
            band.KillTweens();
            band.Rect.Size = size + new Vector2(2 * lean, 0);
            band.Rect.Position = new(-size.X / 2 - lean, 0);
        }
        while (World.StillUntil > World.RealTime) yield return null;
        float delay = Apart * Object.Children.Count;
        foreach (var band in Object.Children) band.Rect.MoveTo(new(size.X / 2, 0), SweepTime).Ease(Ease.InOutCubic).Delay(delay -= Apart);
        yield return Wait.Seconds(SweepTime + Apart * Object.Children.Count);
        last.Picture = null;
        Object.Active = false;
    }

    // The picture of the last screen stays in place; only the bands move.
    protected override void OnLateFrame() => last.Rect.ScreenPosition = Screen.Size / 2;
}
