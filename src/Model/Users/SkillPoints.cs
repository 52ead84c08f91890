namespace Quorvin.Model;

/// Soul stones, which skills cost.
public class SkillPoints
{
    public int small;
    public int medium;
    public int large;
}
