using Quorvin.Model;

namespace Quorvin.Scene.MyPage;

/// Calls to the store when something is cheaper, or waits for this player alone.
public sealed class ShopButtons : Component
{
    [Layout] readonly SceneObject saleIcon = null!, shopExclamationMark = null!;

    protected override void OnCreated() => Watch(() => Player.Mypage.Data?.mypage?.icon, icon =>
    {
        SetShopSaleIcon(icon?.shopSaleIcon ?? MypageIcon.ShopSaleIconState.None);
        SetExclamationMark(icon?.hasIndividualSale == true);
    });

    public void SetShopSaleIcon(MypageIcon.ShopSaleIconState state) => saleIcon.Active = state != MypageIcon.ShopSaleIconState.None;

    public void SetExclamationMark(bool hasIndividualSale) => shopExclamationMark.Active = hasIndividualSale;
}
