/*
 * Stores the gained points in one field for each kind and converts them to the status of a fielder
 * or a pitcher. Access by StatusEffortType goes through ValueOf, which returns a reference to the
 * field: GetValueByEffectType reads it and Raise writes it. PlusEffect and CheckPlusEffect compare
 * the stored points with the value after a drill.
 */
namespace Quorvin.Model;

/// The points that a card has gained in drills and training runs.
public class StatusEffort
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int accuracy;
    public int stamina;

    public bool Zero => meet == 0 && power == 0 && agility == 0 && defence == 0 && ballSpeed == 0 && accuracy == 0 && stamina == 0;

    public StatusEffort Clone() => (StatusEffort)MemberwiseClone();

    public FielderStatus ToFielderStatus() => new() { meet = meet, power = power, agility = agility, defence = defence };

    public PitcherStatus ToPitcherStatus() => new() { ballSpeed = ballSpeed, accuracy = accuracy, stamina = stamina };

    /// <summary>
    /// Unknown has no field and would make ValueOf throw, so it is answered here with the lowest
    /// int.
    /// </summary>
    public int GetValueByEffectType(StatusEffortType effortType) => effortType == StatusEffortType.Unknown ? int.MinValue : ValueOf(effortType);

    /// Limited to the maximum. False when that was reached before.
    public bool Raise(StatusEffortType effortType, int amount, int limit)
    {
        // Has to be a ref local: a plain int would be a copy, and the new value would never reach
        // the field.
        ref int value = ref ValueOf(effortType);
        if (value >= limit) return false;
        // With a limit of 100, raising 95 by 10 stores 100 and returns true. The next call returns
        // false and changes nothing.
        value = Math.Min(value + amount, limit);
        return true;
    }

    ref int ValueOf(StatusEffortType effortType)
    {
        switch (effortType)
        {
            case StatusEffortType.Power: return ref power;
            case StatusEffortType.Meet: return ref meet;
            case StatusEffortType.Defence: return ref defence;
            case StatusEffortType.Agility: return ref agility;
            case StatusEffortType.BallSpeed: return ref ballSpeed;
            // Control and accuracy are two names for the same value.
            case StatusEffortType.Control: return ref accuracy;
            case StatusEffortType.Stamina: return ref stamina;
            default: throw new ArgumentOutOfRangeException(nameof(effortType), effortType, "There is no such kind of effort");
        }
    }

    /// The drill has raised this card.
    public bool PlusEffect(DrillEffectStatusEffort effect) =>
        GetValueByEffectType(DrillEffectUtility.StatusEffortType(effect.StatusType)) < effect.AfterValue;

    /// <summary>
    /// Without any effort yet, the points count as 0, so a result above 0 is a gain. Effects of
    /// another type give false.
    /// </summary>
    public static bool CheckPlusEffect(StatusEffort? effort, DrillEffectOrigin? effect) =>
        effect is DrillEffectStatusEffort raise && (effort?.PlusEffect(raise) ?? raise.AfterValue > 0);
}
