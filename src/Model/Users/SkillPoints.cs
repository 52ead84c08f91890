namespace Quorvin.Model;

/// Spirit stones, the price of skills.
public class SkillPoints
{
    public int small;
    public int medium;
    public int large;
}
