using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// An opening period, in Unix seconds.
[ServerTable("server/schedules.csv")]
public sealed class Schedule : MasterRecord
{
    public long startAt;
    public long endAt;

    public bool IsOn(long now) => startAt <= now && now < endAt;
}
