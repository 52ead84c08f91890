namespace Quorvin.Scene;

/// She is honoured for ever.
public sealed class HallOfFameView : Component
{
    public ulong TargetCharacterId { get; set; }

    public void ReloadView() { }
}
