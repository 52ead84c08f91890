namespace Quorvin.LocalServer;

public sealed partial class Save
{
    /// The saved data. <see cref="SchoolBond"/> adds the linked girls.
    internal PlayerMemorialLink Bonds => documents.Get<PlayerMemorialLink>("bonds");
}
