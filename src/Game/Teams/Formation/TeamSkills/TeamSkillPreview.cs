using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.UI;

/// The bonuses of a line-up in one row, without inactive ones.
public sealed class TeamSkillPreview : Component
{
    [Layout] readonly List<TeamSkillIcon> bonuses = [];
    [Layout] readonly Text lockMask = null!, level = null!;

    /// Highlights improved bonuses and marks lowered ones. A lost bonus stays in the row.
    public void Show(TeamSkill before, TeamSkill teamSkill)
    {
        level.Value = Localize.I.Format("TeamSkillRankNumber", teamSkill.Rank);
        lockMask.Object.Active = teamSkill.BonusLock;
        lockMask.Value = Localize.I.Format("LineUpNoBonusYet", TeamSkillOracle.BonusStartRank);
        var (improved, worse) = (before.GetBonusTypeDiff(teamSkill), teamSkill.GetBonusTypeDiff(before));
        var earned = Earned(teamSkill);
        earned.AddRange(Earned(before).Where(lost => !earned.Exists(bonus => bonus.BonusType == lost.BonusType)).ToArray());
        bonuses.Fill(earned, (icon, bonus) => icon.Set(bonus, improved.Contains(TypeOf(bonus)), worse.Contains(TypeOf(bonus))));
    }

    static List<TeamSkillBonusRow> Earned(TeamSkill team) => team.BonusLock ? [] : team.Bonuses.FindAll(bonus => bonus.rank > 0);

    // The same bonuses, numbered from the base rank, which is 1 there.
    static TeamSkillOracle.TeamSkillType TypeOf(TeamSkillBonusRow bonus) => (TeamSkillOracle.TeamSkillType)(bonus.BonusType + 1 ?? 0);
}
