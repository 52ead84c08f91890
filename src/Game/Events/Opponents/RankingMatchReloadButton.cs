/*
 * Swaps the reload button for a timer until the next reload is allowed. The owner sets the date
 * and the action; the watched number of seconds drives the display.
 */
namespace Quorvin.Scene;

/// Requests other opponents. Available again after a while.
public sealed class RankingMatchReloadButton : Component
{
    [Layout] readonly Button reloadButton = null!;
    [Layout] readonly Text timeText = null!;

    public Action? OnReload { get; set; }
    public DateTime NextReloadableDate { get; set; }

    /// The unknown opponent can't be exchanged for another.
    public bool IsForUnknown { set => reloadButton.OpenUnless(value ? "RankingMatchUnknownStays" : null); }

    protected override void OnCreated()
    {
        reloadButton.OnOneClick(() => OnReload?.Invoke());
        // Rounded up, so with 0.2 seconds left it still counts 1, and the button doesn't return
        // early.
        Watch(() => (int)Math.Ceiling((NextReloadableDate - TimeManager.Now).TotalSeconds), UpdateText);
    }

    void UpdateText(int seconds)
    {
        (reloadButton.Object.Active, timeText.Object.Active) = (seconds <= 0, seconds > 0);
        // For example, 125 seconds give 2 minutes and 5 seconds.
        timeText.Value = Localize.I.Format("RankingMatchReloadTimer", seconds / 60 % 60, seconds % 60);
    }
}
