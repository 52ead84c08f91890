namespace Quorvin.Scene.MyPage.LoginMovie;

public sealed class LoginMovieData : LoginShow
{
    const string PrefsKeyFormat = "LOGIN_MOVIE_{0}";

    /// The film room keeps it while its time lasts.
    public bool enableMovieRoom;
    public string title = "", thumbnailPath = "", moviePath = "";

    string PrefsKey => string.Format(PrefsKeyFormat, id);

    public override bool Played { get => HasMark(PrefsKey); set => Mark(PrefsKey, value); }

    /// It counts once it has ended: a film that was broken off comes again.
    public MovieScene.Argument ToMovieParameter() => new(moviePath, () => Played = true);
}
