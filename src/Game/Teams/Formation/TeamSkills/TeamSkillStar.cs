namespace Quorvin.GUI;

/// One of the stars that tell the level of a bonus.
public sealed class TeamSkillStar : Component
{
    public enum Type { On, Off, Skip }

    [Layout] readonly SceneObject starOn = null!, starOff = null!, starSkip = null!;

    public void SetStarActive(Type type) => (starOn.Active, starOff.Active, starSkip.Active) = (type == Type.On, type == Type.Off, type == Type.Skip);
}
