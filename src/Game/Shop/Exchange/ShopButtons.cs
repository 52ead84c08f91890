namespace Quorvin.Scene.MyPage;

/// Marks the store and the keepsake corner when something there is free or on sale. Hidden on the first evening.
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
