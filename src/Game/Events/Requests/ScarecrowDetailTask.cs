using Quorvin.Model;

namespace Quorvin.Network;

/// How the player does in a scarecrow event.
public class ScarecrowDetailTask(uint id) : ApiTask<ScarecrowDetail>(Get, $"/scarecrows/{id}")
{
    protected override void UpdateModel() => Player.ScarecrowDetail.Set(Answer);
}
