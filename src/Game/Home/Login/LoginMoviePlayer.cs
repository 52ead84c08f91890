namespace Quorvin.Scene.MyPage.LoginMovie;

public static class LoginMoviePlayer
{
    /// False when there is no film to show.
    public static bool TryPlayLoginMovie()
    {
        if (LoginMovieLibrarian.I?.GetLoginMoviePresent() is not { id: not 0 } movie) return false;
        MovieScene.ChangeScene(movie.ToMovieParameter(), SceneOption.Additive);
        return true;
    }
}
