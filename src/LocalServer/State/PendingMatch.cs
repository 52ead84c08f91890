using System.Text.Json.Serialization;

namespace Quorvin.LocalServer;

/// A match that has been paid for and waits for its result.
public sealed class PendingMatch
{
    public int stageId;
    public long startedAt;
    public MatchStart start = new();

    [JsonIgnore] public MatchSide Own => start.batFirst ? start.batFirstTeam : start.fieldFirstTeam;
}
