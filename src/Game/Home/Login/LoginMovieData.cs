namespace Quorvin.Scene.MyPage.LoginMovie;

public sealed class LoginMovieData : LoginShow
{
    const string PrefsKeyFormat = "LOGIN_MOVIE_{0}";

    /// The film can be watched again in the film room while it is available.
    public bool enableMovieRoom;
    public string title = "", thumbnailPath = "", moviePath = "";

    string PrefsKey => string.Format(PrefsKeyFormat, id);

    public override bool Played { get => HasMark(PrefsKey); set => Mark(PrefsKey, value); }

    /// It counts as seen only at its end: an interrupted film is shown again.
    public MovieScene.Argument ToMovieParameter() => new(moviePath, () => Played = true);
}
