namespace Quorvin.Scene.MyPage;

/// Calls to the store and its keepsakes when something can be had there for nothing, or else is cheaper. The first evening has enough without.
public sealed class ShopButtons : Component
{
    [Layout] readonly SceneObject free = null!;
    [Layout] readonly SceneObject? sale;

    static MypageIcon? Icon => Player.Mypage.Data?.mypage?.icon;

    static (bool Free, bool Sale) News => FromSecondDay.HasCome ? (Icon?.KeepsakeWaits == true, Icon?.ExchangeIsCheaper == true) : default;

    protected override void OnCreated() => Watch(() => News, shown =>
    {
        free.Active = shown.Free;
        sale?.Active = shown is { Free: false, Sale: true };
    });
}
