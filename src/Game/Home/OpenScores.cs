using Quorvin.Match.Data;

namespace Quorvin.Scene;

/// The schools that have beaten the club and still have to be beaten in return.
static class OpenScores
{
    const string Key = "OpenScores";
    const int MostRemembered = 30;

    /// True when this match was such a revenge.
    public static bool Settle(Game match)
    {
        if (match.IsDraw) return false;
        string rival = match.rivalTeam.SchoolName;
        List<string> open = [.. Preferences.GetString(Key).Split('\n', StringSplitOptions.RemoveEmptyEntries)];
        bool wasOpen = open.Remove(rival);
        if (!match.IsWin) open.Add(rival);
        Preferences.SetString(Key, string.Join('\n', open.TakeLast(MostRemembered)));
        return wasOpen && match.IsWin;
    }
}
