using Quorvin.Model;

namespace Quorvin.Scene.MyPage;

/// Calls to the store when something is cheaper, or waits for this player alone.
public sealed class ShopButtons : Component
{
    [Layout] readonly SceneObject saleIcon = null!, shopExclamationMark = null!;

    protected override void OnCreated() => Watch(() => Player.Mypage.Data?.mypage?.icon is { } icon ? (icon.shopSaleIcon, icon.hasIndividualSale) : default, icon =>
    {
        saleIcon.Active = icon.shopSaleIcon != MypageIcon.ShopSaleIconState.None;
        shopExclamationMark.Active = icon.hasIndividualSale;
    });
}
