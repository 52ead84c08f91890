namespace Quorvin.LocalServer;

public sealed partial class Save
{
    /// As they are kept. <see cref="SchoolBond"/> tells what follows from them.
    internal PlayerMemorialLink Bonds => documents.Get<PlayerMemorialLink>("bonds");
}
