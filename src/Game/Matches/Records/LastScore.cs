/*
 * Stores one match as JSON under a single key, so each call of Keep replaces the match before.
 * Kept reads it back and treats a score without any innings of the player's own as none.
 */
namespace Quorvin.Match.Records;

/// The runs of the latest match by inning, stored on this device.
public sealed class LastScore
{
    const string Key = "LastScore";

    public string Rival = "";
    public bool BatsFirst;
    public List<int> Own = [], Theirs = [];

    /// Null before the first match.
    public static LastScore? Kept => GameJson.ReadStored<LastScore>(Key, PrefUtil.GetString(Key)) is { Own.Count: > 0 } kept ? kept : null;

    public static void Keep(Data.Game match) => PrefUtil.SetString(Key, GameJson.Write(new LastScore
    {
        Rival = match.rivalTeam.SchoolName,
        BatsFirst = match.isBatFirst,
        Own = RunsOf(match, isOwn: true),
        Theirs = RunsOf(match, isOwn: false),
    }));

    public static void Forget() => PrefUtil.DeleteKey(Key);

    /// <summary>
    /// One entry for each half-inning of that side, in the order played. The two lists can differ
    /// in length, such as 9 and 8 if the side batting last didn't need its final turn.
    /// </summary>
    static List<int> RunsOf(Data.Game match, bool isOwn) => [.. match.innings.Where(half => half.isPlayerTurn == isOwn).Select(half => half.Runs)];
}
