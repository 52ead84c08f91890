namespace Quorvin.Model;

/// How tired the tournament has made the player's pitchers.
public class PlayerCompetitionPitcherStatusController : PlayerModelController<PlayerCompetitionPitcherStatus>
{
    public int MaxTirednessStageInOrder =>
        Player.Team.Data?.order?.Characters.Select(cell => GetTirednessStage(cell.id)).DefaultIfEmpty().Max() ?? 0;

    public int GetTirednessStage(ulong userCharacterId) =>
        Data?.PitcherStatuses.Find(status => status.UserCharacterId == userCharacterId)?.TirednessStage ?? 0;
}
