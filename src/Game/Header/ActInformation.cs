using System.Numerics;

namespace Quorvin.GUI;

/// Stamina, and the time until the next point. When it is full, there is room for a label.
public sealed class ActInformation : Component
{
    [Layout] readonly Text? actValueText, actMaxText;
    [Layout] readonly Text remainingTimeText = null!;
    [Layout] readonly Gauge? actBar;

    /// On the first day stamina is plentiful, so it stays hidden until half of it is used.
    public static bool IsOfInterest => FromSecondDay.HasCome || Player.User.User is { } user && user.CurrentAct < user.actMax / 2;

    protected override void OnStarted()
    {
        Watch(() => ActTexts.Act, ShowAct);
        Watch(() => Player.User.User?.RemainingTime, ShowTime);
    }

    void ShowAct((int Now, int Max)? act)
    {
        Rect.Scale = IsOfInterest ? Vector2.One : Vector2.Zero;
        ActTexts.Show(act, actMaxText == null ? actValueText : null, actBar);
        if (actMaxText == null || act is not var (now, max)) return;
        actValueText?.Value = $"{now}";
        actMaxText.Value = $"/{max}";
    }

    void ShowTime(TimeSpan? left)
    {
        if (Player.User.User is not { AllRemainingSeconds: > 0 and var untilFull } || left is not { } time)
        {
            (remainingTimeText.Value, Get<Hint>()!.Words) = (Localize.I.Get("MatchConfirmationAct"), Localize.I.Get("StaminaHint"));
            return;
        }
        var full = TimeSpan.FromSeconds(untilFull);
        Get<Hint>()!.Words = Localize.I.Format("StaminaFullIn", Localize.I.Get("StaminaHint"), (int)full.TotalHours, full.Minutes);
        remainingTimeText.Value = time.Hours < 1 ? $"{time.Minutes:D2}:{time.Seconds:D2}" : $"{time.Hours}:{time.Minutes:D2}:{time.Seconds:D2}";
    }
}
