namespace Quorvin.LocalServer;

public sealed partial class Save
{
    internal StairState Stair => documents.Get<StairState>("stair");

    /// One match at a time: a new one takes the place of one that nobody has ended.
    internal PendingMatch? PendingMatch
    {
        get => documents.Find<PendingMatch>("match");
        set => documents.Set("match", value);
    }
}
