namespace Quorvin.GUI;

/// Gems and the club's budget. A layout may show only one of them.
public sealed class StarCoinHeader : Component
{
    User? shown;

    [Layout] readonly Text? starText, starPiece;
    [Layout] readonly Button? starButton;
    [Layout] readonly Text coinText = null!;

    /// Keeps the old numbers until a flying gem has arrived.
    public bool IsGetAfterAnimation { get; set; }

    protected override void OnStarted()
    {
        starButton.OnSeenClick(StarTexts.Buy);
        Watch(() => IsGetAfterAnimation ? shown : Player.User.User, user =>
        {
            shown = user;
            if (user == null) return;
            if (starText != null) StarTexts.Show(user, starText, starPiece);
            coinText.Value = user.ClubBudget;
        });
    }
}
