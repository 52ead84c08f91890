/*
 * Answer shared by the event and reward requests: rewards plus resource.
 */
using Quorvin.Model;

namespace Quorvin.Network.Adventure;

public sealed class AdventureRewardResponse
{
    public List<AdventureItemInfo> rewards = [];
    public AdventureInfo? resource;
}
