/*
 * Names reward categories; Unknown must stay first, being the lookup's default.
 */
namespace Quorvin.Model.Enum;

public enum EpisodeRewardCategory
{
    Unknown, PowerPoint, SpeedPoint, TechniquePoint, PowerBondsEvidence, SpeedBondsEvidence, TechniqueBondsEvidence,
}
