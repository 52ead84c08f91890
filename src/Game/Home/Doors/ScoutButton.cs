namespace Quorvin.Scene.MyPage;

/// Tells of the free scout of the day, or else of a new theme.
public sealed class ScoutButton : Component
{
    [Layout] readonly SceneObject free = null!, tag = null!;

    static MypageIcon? Icon => Player.Mypage.Data?.mypage?.icon;

    protected override void OnCreated() => Watch(() => (Icon?.displayFreeGachaIcon == true, Icon?.displayGachaNewIcon == true), ((bool Free, bool New) shown) =>
    {
        free.Active = shown.Free;
        tag.Active = shown is { Free: false, New: true };
    });
}
