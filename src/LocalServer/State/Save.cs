namespace Quorvin.LocalServer;

/// One school: everything that the server keeps for it. Each feature adds its records.
public sealed partial class Save(long account, Documents documents)
{
    public long Account => account;
    internal Documents Documents => documents;
}
