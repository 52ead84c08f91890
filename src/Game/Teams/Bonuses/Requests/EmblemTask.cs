/*
 * Fetches the emblem data and hands the whole answer to Player.Emblem.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class EmblemTask() : ApiTask<PlayerEmblem>(Get, "/emblems")
{
    protected override void UpdateModel() => Player.Emblem.Set(Answer);
}
