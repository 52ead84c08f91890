using Quorvin.Model;

namespace Quorvin.Network;

/// Days on which cards rise faster.
public class CharactersLevelupCampaignTask() : ApiTask<PlayerLevelupCampaign>(Get, "/character/levelup_campaigns")
{
    protected override void UpdateModel() => Player.LevelupCampaign.Set(Answer);
}
