namespace Quorvin.LocalServer;

/// The settings of the tutorial and its rewards.
public sealed class LessonPlan
{
    public LessonMatch first = new();
    public Gacha scouting = new(); // the girls who have played the first match
}
