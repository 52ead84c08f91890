/*
 * Follows the time left of the player's current practice, writes it to three labels, and raises
 * OnReturn when it is exactly zero and the timer is active in the tree; without a practice the
 * labels keep their text.
 */
namespace Quorvin.Scene.Participation;

/// Counts down until she is back.
public sealed class ReturnTimer : Component
{
    [Layout] readonly Text hourText = null!, minText = null!, secondText = null!;

    /// Runs when she comes back.
    public event Action? OnReturn;

    protected override void OnCreated() => Watch(() => Player.Participation.Data?.practice?.ReturnAtTime(), left =>
    {
        if (left is not { } remaining) return;
        UpdateText(remaining);
        if (remaining == TimeSpan.Zero && Object.ActiveInTree) OnReturn?.Invoke();
    });

    public void UpdateText(TimeSpan remainTime) =>
        (hourText.Value, minText.Value, secondText.Value) = ($"{remainTime.Hours}", $"{remainTime.Minutes}", $"{remainTime.Seconds}");
}
