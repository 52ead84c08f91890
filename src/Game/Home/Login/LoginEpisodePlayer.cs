namespace Quorvin.Scene.MyPage.LoginEpisode;

public static class LoginEpisodePlayer
{
    /// False when there is no drama to show.
    public static bool TryPlayLoginEpisode()
    {
        if (LoginEpisodeLibrarian.I?.GetLoginEpisodePresent() is not { id: not 0 } episode) return false;
        DirarorevMainScene.ChangeScene(episode.ToDirarorevParameter(), SceneOption.Additive);
        return true;
    }
}
