using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;
using Quorvin.Scene.OrderFormation.TeamSkillDetailView;
using TeamSkillType = Quorvin.Model.TeamSkill.TeamSkillOracle.TeamSkillType;

namespace Quorvin.Scene.OrderFormation.UI;

/// What a line-up has earned together, in one row. Bonuses that it hasn't earned take no room.
public sealed class TeamSkillPreview : Component
{
    [Layout] readonly List<TeamSkillIcon> offenceBonus = [], defenseBonus = [];
    [Layout] readonly Text lockMask = null!;
    [Layout] readonly BaseRankIcon baseRank = null!;

    /// <param name="improved">Bonuses that shine.</param>
    public void Show(TeamSkill teamSkill, List<TeamSkillType> improved)
    {
        baseRank.Show(teamSkill.Rank);
        lockMask.Object.Active = teamSkill.BonusLock;
        lockMask.Value = Localize.I.Format("LineUpNoBonusYet", TeamSkillOracle.BonusStartRank);
        var (offence, defence) = (teamSkill.OffenseBonus, teamSkill.DefenseBonus);
        Fill(offenceBonus,
        [
            (offence.ElementBonus, TeamSkillType.Element), (offence.LeadBonus, TeamSkillType.Lead),
            (offence.CleanupBonus, TeamSkillType.Cleanup), (offence.BottomBonus, TeamSkillType.Bottom),
        ]);
        Fill(defenseBonus,
        [
            (defence.InfielderBonus, TeamSkillType.Infielder), (defence.OutFielderBonus, TeamSkillType.Outfielder),
            (defence.CenterLineBonus, TeamSkillType.CenterLine), (defence.PitcherBonus, TeamSkillType.Pitcher),
        ]);

        void Fill(List<TeamSkillIcon> icons, List<(TeamSkillBonusRow Row, TeamSkillType Type)> bonuses)
        {
            var earned = teamSkill.BonusLock ? [] : bonuses.FindAll(bonus => bonus.Row.rank > 0);
            foreach (var (i, icon) in icons.Index())
            {
                icon.Object.Active = i < earned.Count;
                if (i < earned.Count) icon.Set(earned[i].Row, earned[i].Type, improved.Contains(earned[i].Type));
            }
        }
    }
}
