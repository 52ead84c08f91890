namespace Quorvin.Match.NeoLogic.LuaData;

/// Who on the bench could follow a tired pitcher.
public sealed class Relief
{
    public ulong id;
    public bool isBetter; // than the tired one, through the next inning
}
