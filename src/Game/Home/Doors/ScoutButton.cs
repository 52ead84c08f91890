namespace Quorvin.Scene.MyPage;

/// Tells of the free scout of the day, or else of a new theme.
public sealed class ScoutButton : Component
{
    [Layout] readonly SceneObject tag = null!;
    [Layout] readonly Text tagText = null!;

    static MypageIcon? Icon => Player.Mypage.Data?.mypage?.icon;

    protected override void OnCreated() => Watch(() => (Icon?.displayFreeGachaIcon == true, Icon?.displayGachaNewIcon == true), ((bool Free, bool New) shown) =>
    {
        tag.Active = shown.Free || shown.New;
        tagText.Value = shown.Free ? Localize.I.Get("ScoutFree") : "NEW";
    });
}
