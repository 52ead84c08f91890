using Quorvin.Model;

namespace Quorvin.Network;

/// The pairs that play well together.
public class BuddiesTask() : ApiTask<PlayerBuddies>(Get, "/buddies")
{
    protected override void UpdateModel() => Player.Buddies.Set(Answer);
}
