namespace Quorvin.LocalServer;

/// What the tutorial plays and gives.
public sealed class LessonPlan
{
    public LessonMatch first = new();
    public Gacha scouting = new(); // those who have played the first
    public int newcomerLevel; // of whom she chooses: at her best she is one of the best in the team
}
