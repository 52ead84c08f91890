namespace Quorvin;

/// Opens the screen of a <see cref="ViewPath"/>.
public static class SceneUtility
{
    /// Leads home for an unknown place.
    public static void ChangeSceneByPath(string? viewPath, bool isCurrentTitle = false)
    {
        if (string.IsNullOrEmpty(viewPath)) return;
        var path = new ViewPath(viewPath, isCurrentTitle);
        if (Places.Find(path.Place) is not { } place) MyPageScene.ChangeScene();
        else if (ClosedPlace.Find(place) is { } closed)
            closed.Tell(words => PassingNote.Show(words, "InfoToast"));
        else place.Go(path);
    }
}
