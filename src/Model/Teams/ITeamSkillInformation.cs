namespace Quorvin.Dialog.TeamSkillDetail;

/// One rank of a team bonus, as shown in the dialog.
public interface ITeamSkillInformation
{
    string Title { get; }
    string EffectDescription { get; }
    string ConditionDescription { get; }
    int ImageId { get; }
}
