namespace Quorvin;

/// Leads the player along a <see cref="ViewPath"/>.
public static class SceneUtility
{
    /// Texts speak of these already, whether or not somebody has built them.
    static readonly HashSet<string> Promised =
    [
        "match", "matchevent", "ranking", "league", "drill", "assortment", "success", "trophy", "tactic",
        "order", "gift", "townmap", "shop", "story", "participation", "trust", "gacha",
    ];

    /// Home, when nobody knows the place.
    public static void ChangeSceneByPath(string? viewPath, bool isCurrentTitle = false)
    {
        if (string.IsNullOrEmpty(viewPath)) return;
        var path = new ViewPath(viewPath, isCurrentTitle);
        var place = Places.Find(path.Place);
        if (place == null && !Promised.Contains(path.Place)) MyPageScene.ChangeScene();
        else if (ClosedPlace.Find(place) is { } closed)
            closed.Tell(words => PassingNote.Show(DialogManager.FrontDialog?.Object ?? SceneManager.I.CurrentScene!.Canvas.Object, words, "InfoToast"));
        else place!.Go(path);
    }
}
