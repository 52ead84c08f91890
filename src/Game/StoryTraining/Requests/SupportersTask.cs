using Quorvin.Model;

namespace Quorvin.Network;

/// Schools that lend a girl to a player with few friends.
public class SupportersTask() : ApiTask<PlayerSupporterController.SupporterData>(Get, "/success/supporters")
{
    const int EnoughFriends = 15;

    public override bool Available => Player.Friendship.Data == null || Player.Friendship.AllFriends.Count() < EnoughFriends;

    protected override void UpdateModel() => Player.Supporter.Set(Answer);
}
