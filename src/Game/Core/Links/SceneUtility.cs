using Quorvin.Scene;
using Quorvin.Scene.CharacterList;

namespace Quorvin;

/// Leads the player along a <see cref="ViewPath"/>.
public static class SceneUtility
{
    // Each feature adds the places that it brings.
    static readonly Dictionary<string, Action<ViewPath>> Places = new()
    {
        ["announcement"] = path => AnnouncementScene.ChangeScene(new() { showAfterAuthContent = !path.IsCurrentTitle, isNextSceneMyPage = !path.IsCurrentTitle, annoucementId = path.Int(1) }),
        ["levelup"] = ToMembers,
        ["awakening"] = ToMembers,
        ["nurture"] = ToMembers,
        ["mypage"] = _ => MyPageScene.ChangeScene(option: SceneOption.ForceClearHistory),
    };

    /// Other texts speak of them already. Whoever builds one takes it out.
    static readonly HashSet<string> NotOpenYet =
    [
        "match", "matchevent", "ranking", "league", "drill", "assortment", "success", "trophy", "tactic",
        "order", "gift", "townmap", "shop", "story", "participation", "trust", "gacha",
    ];

    static void ToMembers(ViewPath path) => CharacterListScene.ChangeScene(CharacterListViewMode.Default, 0, SceneOption.ForceClearHistory);

    /// Home, when nobody knows the place.
    public static void ChangeSceneByPath(string? viewPath, bool isCurrentTitle = false)
    {
        if (string.IsNullOrEmpty(viewPath)) return;
        var path = new ViewPath(viewPath, isCurrentTitle);
        if (Places.TryGetValue(path.Place, out var go)) go(path);
        else if (NotOpenYet.Contains(path.Place)) PassingNote.Show(DialogManager.FrontDialog?.Object ?? SceneManager.I.CurrentScene!.Canvas.Object, Localize.I.Get("NotOpenYet"), "InfoToast");
        else MyPageScene.ChangeScene();
    }
}
