namespace Quorvin.GUI;

/// Gems and gem pieces.
public sealed class StarHeader : Component
{
    User? shown;

    [Layout] readonly Text star = null!, starPiece = null!;
    [Layout] readonly SceneObject pieces = null!;
    [Layout] readonly Button starButton = null!;

    /// Keeps the old numbers until a flying gem has arrived.
    public bool IsGetAfterAnimation { get; set; }

    protected override void OnCreated()
    {
        starButton.OnSeenClick(StarTexts.Buy);
        Watch(() => IsGetAfterAnimation ? shown : Player.User.User, user =>
        {
            shown = user;
            StarTexts.Show(user, star, starPiece);
            pieces.Active = user is { starPiece: > 0 };
        });
    }
}
