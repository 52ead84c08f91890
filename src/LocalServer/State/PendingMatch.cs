using System.Text.Json.Serialization;
using Quorvin.Match;

namespace Quorvin.LocalServer;

/// A match that has been paid for and waits for its result.
public sealed class PendingMatch
{
    public MatchCommon.MatchType mode = MatchCommon.MatchType.Main;
    public int id; // what it is called in its mode, as the stage on the stair
    public long startedAt;
    public MatchStart start = new();

    /// Schools saved before there were other modes have the stage here.
    public int stageId { init => id = value; }

    [JsonIgnore] public MatchSide Own => start.batFirst ? start.batFirstTeam : start.fieldFirstTeam;
    [JsonIgnore] public MatchSide Rival => start.batFirst ? start.fieldFirstTeam : start.batFirstTeam;
}
