using System.Text.Json.Serialization;
using Quorvin.Match;

namespace Quorvin.LocalServer;

/// A match that was paid for, and whose result hasn't arrived yet.
public sealed class PendingMatch
{
    public MatchCommon.MatchType mode = MatchCommon.MatchType.Main;
    public int id; // the id in its mode, such as the stage on the steps
    public long startedAt;
    public MatchStart start = new();

    /// Older saves, from before there were other modes, have the stage here.
    public int stageId { init => id = value; }

    [JsonIgnore] public MatchSide Own => start.batFirst ? start.batFirstTeam : start.fieldFirstTeam;
    [JsonIgnore] public MatchSide Rival => start.batFirst ? start.fieldFirstTeam : start.batFirstTeam;
}
