using Quorvin.Model;

namespace Quorvin.Network;

/// Makes room for more cards, for stars.
public class UserCharacterCapacityTask() : ApiTask<PlayerUser>(Put, "/user/character_capacity")
{
    protected override void UpdateModel() => Player.User.Set(Answer);
}
