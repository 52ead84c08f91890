using Quorvin.Model;

namespace Quorvin.Network.MemorialLink;

/// Which cards lend their strength to which.
public class MemorialLinkTask() : ApiTask<PlayerMemorialLink>(Get, "/memorial_links")
{
    protected override void UpdateModel() => Player.MemorialLink.Set(Answer);
}
