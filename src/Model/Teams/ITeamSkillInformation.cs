namespace Quorvin.Dialog.TeamSkillDetail;

/// What the dialog shows of one rank of a team's bonus.
public interface ITeamSkillInformation
{
    string Title { get; }
    string EffectDescription { get; }
    string ConditionDescription { get; }
    int ImageId { get; }
}
