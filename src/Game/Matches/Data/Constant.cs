using Quorvin.Match.Data.Constants;
using Quorvin.Scripting;

namespace Quorvin.Match.Data;

/// The constants of the match scripts. This copy stays valid when their environment is released.
public sealed class Constant(LuaObject table)
{
    public LiveResult LiveResult { get; } = table.Get<LiveResult>("inningLog") ?? new();
    public Constants.Ground Ground { get; } = table.Get<Constants.Ground>("ground") ?? new();
    public Constants.Ballistic Ballistic { get; } = table.Get<Constants.Ballistic>("ballistic") ?? new();
    public Direction Direction { get; } = table.Get<Direction>("direction") ?? new();
    public Strategy Strategy { get; } = table.Get<Strategy>("strategy") ?? new();
    public Constants.Tide Tide { get; } = table.Get<Constants.Tide>("tide") ?? new();
    public Constants.Grid Grid { get; } = table.Get<Constants.Grid>("grid") ?? new();
}
