namespace Quorvin.Model;

/// The standing orders for matches that play by themselves.
public partial class PolicyNote
{
    public bool autoSub;
    public bool autoSteal;
    public int staminaBorder;
    public bool pickUnregisteredPitcher;
    public bool forceSafe;
    public int stealBorder;
    public int activeBenchCount;
}
