namespace Quorvin.LocalServer;

/// The practice fields of a school.
public sealed class DrillState
{
    public List<DrillField> fields = []; // empty until the player has unlocked them
    public HashSet<int> known = []; // fields with at least one completed drill
}
