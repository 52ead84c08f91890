using Quorvin.Dialog.TeamSkillDetail;
using Quorvin.Dialog.TeamSkillInformation;
using R3;

namespace Quorvin.Dialog;

/// Explains all ranks of the team's bonuses, regardless of the line-up.
public sealed class TeamSkillDetailDialog : DialogBase<TeamSkillDetailDialog>
{
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly TeamSkillDetailInformationView informationView = null!;

    /// One button for each kind, in the order of <see cref="TeamSkillBonusType"/>.
    [Layout] readonly List<Toggle> kinds = [];

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        foreach (var (kind, toggle) in kinds.Index())
            Own(toggle.Changes.Subscribe(on => { if (on) informationView.Show((TeamSkillBonusType)kind); }));
    }

    public override void Show()
    {
        kinds[0].IsOn = true;
        informationView.Show(TeamSkillBonusType.BaseRank);
    }
}
