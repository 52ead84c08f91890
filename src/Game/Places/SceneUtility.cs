namespace Quorvin;

/// Leads the player along a <see cref="ViewPath"/>.
public static class SceneUtility
{
    /// Home, when nobody knows the place.
    /// <param name="comesBack">She goes there for something that waits here: the way back leads to this screen.</param>
    public static void ChangeSceneByPath(string? viewPath, bool isCurrentTitle = false, bool comesBack = false)
    {
        if (string.IsNullOrEmpty(viewPath)) return;
        var path = new ViewPath(viewPath, isCurrentTitle);
        if (Places.Find(path.Place) is not { } place) MyPageScene.ChangeScene();
        else if (ClosedPlace.Find(place) is { } closed)
            closed.Tell(words => PassingNote.Show(words, "InfoToast"));
        else
        {
            if (comesBack) SceneManager.I.ComeBackHere();
            place.Go(path);
        }
    }
}
