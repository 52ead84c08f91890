namespace Quorvin.LocalServer;

/// The practice fields of a school.
public sealed class DrillState
{
    public List<DrillField> fields = []; // none until the player first hears of them
    public HashSet<int> known = []; // fields on which a drill has been finished
}
