using Quorvin.Model.Master;

namespace Quorvin.Model.TeamSkill;

/// The rows that a team can earn.
public sealed record TeamSkillTables(
    IReadOnlyCollection<TeamSkillRank> Ranks, IReadOnlyCollection<TeamSkillElementCount> Elements,
    IReadOnlyCollection<TeamSkillElementBattingOrder> BattingOrders, IReadOnlyCollection<TeamSkillPosition> Positions,
    IReadOnlyCollection<TeamSkillPitcher> Pitchers)
{
    /// The game's own.
    public static TeamSkillTables Current => new(
        Manager.Master.TeamSkillRank.ObjectList, Manager.Master.TeamSkillElementCount.ObjectList,
        Manager.Master.TeamSkillElementBattingOrder.ObjectList, Manager.Master.TeamSkillPosition.ObjectList, Manager.Master.TeamSkillPitcher.ObjectList);
}
