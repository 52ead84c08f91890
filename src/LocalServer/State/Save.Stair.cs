namespace Quorvin.LocalServer;

public sealed partial class Save
{
    internal StairState Stair => documents.Get<StairState>("stair");

    /// There is only one at a time: a new match replaces an unfinished one.
    internal PendingMatch? PendingMatch
    {
        get => documents.Find<PendingMatch>("match");
        set => documents.Set("match", value);
    }
}
