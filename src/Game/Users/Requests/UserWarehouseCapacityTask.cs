using Quorvin.Model;

namespace Quorvin.Network;

/// Makes room in the reserve, for club budget.
public class UserWarehouseCapacityTask() : ApiTask<PlayerUser>(Put, "/user/warehouse_capacity")
{
    protected override void UpdateModel() => Player.User.Set(Answer);
}
