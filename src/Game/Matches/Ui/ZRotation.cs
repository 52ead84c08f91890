namespace Quorvin.Match.Game.Ui;

/// Turns as fast as the match runs, and rests while it stands still.
public sealed class ZRotation : Component
{
    const float SlowestShare = 0.01f;

    /// In degrees for each frame.
    [Layout] readonly float baseSpeed;

    protected override void OnFrame()
    {
        if (Speed.IsStop) return;
        float share = (Sequence.Sequence.SliderValue - Speed.SliderMinValue) / (Speed.SliderMaxValue - Speed.SliderMinValue);
        Rect.Rotation += baseSpeed * (SlowestShare + Speed.SliderMaxValue * share);
    }
}
