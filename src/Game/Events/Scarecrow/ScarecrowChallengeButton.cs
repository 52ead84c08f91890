/*
 * Shows the number of tickets and runs the action given to Set when tapped.
 */
namespace Quorvin.Scene;

/// Leads to the scarecrow as long as there are tickets.
public sealed class ScarecrowChallengeButton : Component
{
    [Layout] readonly Text ticketAmount = null!;
    [Layout] readonly Button button = null!;

    Action? onChallengeButtonTapped;

    /// <summary>
    /// Registered once; it looks up the action at the tap, so a later Set replaces the action
    /// without adding another handler.
    /// </summary>
    protected override void OnCreated() => button.OnOneClick(() => onChallengeButtonTapped?.Invoke());

    public void Set(int ticketCount, Action onChallengeButtonTappedCallback)
    {
        onChallengeButtonTapped = onChallengeButtonTappedCallback;
        Object.Active = true;
        ticketAmount.Value = $"{ticketCount}";
        button.OpenUnless(ticketCount > 0 ? null : "RankingChallengeNoTicket");
    }
}
