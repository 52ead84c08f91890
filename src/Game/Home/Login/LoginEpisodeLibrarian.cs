/*
 * Keeps the login dramas and picks the first one in list order that is within its period and not
 * yet played, or null.
 */
namespace Quorvin.Scene.MyPage.LoginEpisode;

public sealed class LoginEpisodeLibrarian : DataLibrary<LoginEpisodeLibrarian>, IDataLibrary
{
    public static string Path => "AnimationPrefabs/LoginEpisode/LoginEpisodeLibrarian";

    public LoginEpisodeData[] DataList { get; set; } = [];

    public LoginEpisodeData? GetLoginEpisodePresent() => Array.Find(DataList, episode => episode is { InScreening: true, Played: false });
}
