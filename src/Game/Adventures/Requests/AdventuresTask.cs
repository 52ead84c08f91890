using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// The adventure that is on.
public class AdventuresTask() : ApiTask<PlayerAdventure>(Get, "/adventures")
{
    protected override void UpdateModel() => Player.Adventure.Set(Answer);
}
