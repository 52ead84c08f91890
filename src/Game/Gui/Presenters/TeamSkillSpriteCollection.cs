using Quorvin.Dialog.TeamSkillInformation;

namespace Quorvin.GUI;

public sealed class TeamSkillSpriteCollection(string path) : NamedSpriteCollection(path)
{
    /// The body of a kind of bonus that the team does not have.
    public Picture? GetBlankSprite(TeamSkillBonusType bonusType) => GetSprite($"thumb_team_skill_body_blank_{bonusType}");
}
