using Quorvin.Model;

namespace Quorvin.Network;

/// Where the player can scout.
public class GachasTask() : ApiTask<PlayerGacha>(Get, "/gachas")
{
    protected override void UpdateModel() => Player.Gacha.Set(Answer);
}
