namespace Quorvin.GUI;

/// As many stars as a bonus has levels.
public sealed class TeamSkillSpecificationStars : Component
{
    [Layout] readonly List<TeamSkillStar> stars = [];

    public void SetStars(int level)
    {
        foreach (var (i, star) in stars.Index())
        {
            star.Object.Active = i < level;
            star.SetStarActive(TeamSkillStar.Type.On);
        }
    }
}
