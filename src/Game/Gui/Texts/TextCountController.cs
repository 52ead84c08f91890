using System.Globalization;

namespace Quorvin.GUI;

/// Counts the number in the text beside it up or down to another one.
public sealed class TextCountController : Component
{
    int beforeValue, afterValue;
    float time, duration;

    public int CurrentValue => duration <= 0 ? afterValue : (int)(beforeValue + (double)time / duration * ((double)afterValue - beforeValue));

    protected override void OnFrame()
    {
        if (time >= duration) return;
        time = Math.Min(duration, time + World.Delta);
        Write();
    }

    public void SetValue(int value)
    {
        beforeValue = afterValue = value;
        Write();
    }

    /// Goes on from where a running count has come to.
    public void CountUp(int targetValue, float duration)
    {
        (beforeValue, afterValue) = (CurrentValue, targetValue);
        (this.duration, time) = (duration, 0);
        if (duration <= 0) Write();
    }

    void Write() => Get<Text>()!.Value = CurrentValue.ToString(CultureInfo.InvariantCulture);
}
