/*
 * Picks the first listed film that is screening and unplayed, or null, and lists the films for the
 * film room, where played ones stay.
 */
namespace Quorvin.Scene.MyPage.LoginMovie;

public sealed class LoginMovieLibrarian : DataLibrary<LoginMovieLibrarian>, IDataLibrary
{
    public static string Path => "Videos/LoginMovieLibrarian";

    public LoginMovieData[] data = [];

    public LoginMovieData? GetLoginMoviePresent() => Array.Find(data, movie => movie is { InScreening: true, Played: false });

    public IEnumerable<LoginMovieData> GetMovieLineup() => data.Where(movie => movie is { enableMovieRoom: true, InScreening: true });
}
