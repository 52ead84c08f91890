using Quorvin.Model.Master;

namespace Quorvin.Model.TeamSkill;

/// The table rows of all team bonuses.
public sealed record TeamSkillTables(
    IReadOnlyCollection<TeamSkillRank> Ranks, IReadOnlyCollection<TeamSkillElementCount> Elements,
    IReadOnlyCollection<TeamSkillElementBattingOrder> BattingOrders, IReadOnlyCollection<TeamSkillPosition> Positions,
    IReadOnlyCollection<TeamSkillPitcher> Pitchers)
{
    /// The tables of the game.
    public static TeamSkillTables Current => new(
        Manager.Master.TeamSkillRank.ObjectList, Manager.Master.TeamSkillElementCount.ObjectList,
        Manager.Master.TeamSkillElementBattingOrder.ObjectList, Manager.Master.TeamSkillPosition.ObjectList, Manager.Master.TeamSkillPitcher.ObjectList);
}
