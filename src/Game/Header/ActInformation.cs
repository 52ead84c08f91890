namespace Quorvin.GUI;

/// Stamina, and how long the next point takes.
public sealed class ActInformation : Component
{
    [Layout] readonly Text? actValueText, actMaxText;
    [Layout] readonly Text remainingTimeText = null!;
    [Layout] readonly Gauge? actBar;

    protected override void OnStarted()
    {
        Watch(() => ActTexts.Act, ShowAct);
        Watch(() => Player.User.User?.RemainingTime, ShowTime);
    }

    void ShowAct((int Now, int Max)? act)
    {
        ActTexts.Show(act, actMaxText == null ? actValueText : null, actBar);
        if (actMaxText == null || act is not var (now, max)) return;
        actValueText?.Value = $"{now}";
        actMaxText.Value = $"/{max}";
    }

    void ShowTime(TimeSpan? left)
    {
        remainingTimeText.Object.Active = left > TimeSpan.Zero;
        if (left is not { } time || time <= TimeSpan.Zero) return;
        remainingTimeText.Value = time.Hours < 1 ? $"{time.Minutes:D2}:{time.Seconds:D2}" : $"{time.Hours}:{time.Minutes:D2}:{time.Seconds:D2}";
    }
}
