namespace Quorvin.LocalServer;

/// What the tutorial plays and gives.
public sealed class LessonPlan
{
    public LessonMatch first = new();
    public LessonMatch second = new();
    public Gacha scouting = new(); // those who have played the first
    public int girl; // whom the player trains and awakens
    public int newcomerLevel; // of whom she chooses: at her best she is one of the best in the team

    /// That her team can save for orders, and gets back in an inning, up to the end of the first chapter: she has few orders yet to spend it on.
    public int mostEnergy, energyAnInning;

    public (int Most, int AnInning) Energy => (mostEnergy, energyAnInning);
}
