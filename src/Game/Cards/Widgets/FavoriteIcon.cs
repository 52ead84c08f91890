/*
 * Shows the icon only while the card's id equals the partner's, and checks again on a new id or a
 * notification from Player.Mypage.
 */
using R3;

namespace Quorvin.GUI;

/// Marks the player's partner.
public sealed class FavoriteIcon : Component
{
    Visual? iconGraphic;

    public ulong UserCharacterId { get; private set; }

    protected override void OnCreated()
    {
        iconGraphic = Get<Visual>();
        Own(Player.Mypage.AsObservable().Subscribe(_ => Apply()));
    }

    public void SetCharacterId(ulong userCharacterId)
    {
        if (userCharacterId == UserCharacterId) return;
        UserCharacterId = userCharacterId;
        Apply();
    }

    /// <summary>
    /// An unset id of 0 never matches, even if PartnerId is 0 too.
    /// </summary>
    public bool IsFavorite() => UserCharacterId != 0 && Player.Mypage.PartnerId == UserCharacterId;

    void Apply() => iconGraphic?.Enabled = IsFavorite();
}
