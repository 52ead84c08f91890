using Quorvin.Dirarorev.Data;

namespace Quorvin.Scene.MyPage.LoginEpisode;

public sealed class LoginEpisodeData : LoginShow
{
    const string ScriptNameFormat = "EpisodeScript/Login/login-{0}", PrefsKeyFormat = "LOGIN_EPISODE_{0}";

    string PrefsKey => string.Format(PrefsKeyFormat, id);

    public override bool Played { get => HasMark(PrefsKey); set => Mark(PrefsKey, value); }

    /// It counts as seen only at its end: an interrupted drama is shown again.
    public DirarorevParameter ToDirarorevParameter() => new()
    {
        File = string.Format(ScriptNameFormat, id),
        FinishCallback = () => Played = true,
        EnableSkipAll = true,
        PlaysOnce = true,
    };
}
