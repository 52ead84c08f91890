/*
 * Stores the automatic match settings and translates the pair of autoSteal and stealBorder to and
 * from one StealMode. ToStealMode reads the pair and SetStealMode writes both halves together.
 * Copy and IsSame allow a draft to be edited and then compared with its source.
 */
namespace Quorvin.Model;

/// The team's automatic behavior in matches.
public class PolicyNote
{
    public enum StealMode { Positive, Careful, OrderPending }

    public bool autoSub;
    public bool autoSteal;
    public int staminaBorder;
    public bool pickUnregisteredPitcher;
    public bool forceSafe;
    public int stealBorder;
    public int activeBenchCount;

    public static PolicyNote DefaultPolicy => new()
    {
        autoSub = true, autoSteal = true, staminaBorder = 4000, pickUnregisteredPitcher = true, forceSafe = true, stealBorder = 0, activeBenchCount = 3,
    };

    static int[] StealBorders => SharedConstants.I.policyNote.stealBorderAllowanceValue;

    /// <summary>
    /// A shallow copy is enough because the instance fields are all plain values.
    /// </summary>
    public PolicyNote Copy() => (PolicyNote)MemberwiseClone();

    /// <summary>
    /// A new setting must be added to both tuples, or a change to it goes unnoticed.
    /// </summary>
    public bool IsSame(PolicyNote other) =>
        (autoSub, autoSteal, staminaBorder, pickUnregisteredPitcher, forceSafe, stealBorder, activeBenchCount) ==
        (other.autoSub, other.autoSteal, other.staminaBorder, other.pickUnregisteredPitcher, other.forceSafe, other.stealBorder, other.activeBenchCount);

    public StealMode ToStealMode() => !autoSteal ? StealMode.OrderPending : stealBorder > 0 ? StealMode.Careful : StealMode.Positive;

    public void SetStealMode(StealMode mode)
    {
        autoSteal = mode != StealMode.OrderPending;
        // Careful takes the highest allowed border, the other modes the lowest. An empty array
        // gives 0 instead of an exception.
        stealBorder = mode == StealMode.Careful ? StealBorders.DefaultIfEmpty().Max() : StealBorders.DefaultIfEmpty().Min();
    }
}
