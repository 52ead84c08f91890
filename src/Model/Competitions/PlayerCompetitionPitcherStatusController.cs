/*
 * Answers tiredness questions from the loaded pitcher statuses, with 0 for a pitcher without a
 * status or while there is no data.
 */
namespace Quorvin.Model;

/// How tired the player's pitchers are from the tournament.
public class PlayerCompetitionPitcherStatusController : PlayerModelController<PlayerCompetitionPitcherStatus>
{
    /// <summary>
    /// DefaultIfEmpty supplies a 0 for an order without characters, because Max throws on an empty
    /// sequence of ints.
    /// </summary>
    public int MaxTirednessStageInOrder =>
        Player.Team.Data?.order?.Characters.Select(cell => GetTirednessStage(cell.id)).DefaultIfEmpty().Max() ?? 0;

    public int GetTirednessStage(ulong userCharacterId) =>
        Data?.PitcherStatuses.Find(status => status.UserCharacterId == userCharacterId)?.TirednessStage ?? 0;
}
