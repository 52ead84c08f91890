namespace Quorvin.LocalServer;

/// One school, with everything that the server stores for it. Each feature adds its own records.
public sealed partial class Save(long account, Documents documents)
{
    public long Account => account;
    internal Documents Documents => documents;
}
