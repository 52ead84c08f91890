namespace Quorvin.Scene.MyPage;

/// Calls to the store when something is cheaper, or waits for this player alone.
public sealed class ShopButtons : Component
{
    [Layout] readonly SceneObject saleIcon = null!, shopExclamationMark = null!;
    [Layout] readonly Text saleText = null!;

    protected override void OnCreated() => Watch(() => Player.Mypage.Data?.mypage?.icon is { } icon
        ? (icon.shopSaleIcon, icon.hasIndividualSale)
        : default, icon =>
    {
        saleIcon.Active = icon.shopSaleIcon != MypageIcon.ShopSaleIconState.None;
        saleText.Key = icon.shopSaleIcon == MypageIcon.ShopSaleIconState.Exchange ? "ShopSale" : "ShopFree"; // keepsakes cost nothing
        shopExclamationMark.Active = icon.hasIndividualSale;
    });
}
