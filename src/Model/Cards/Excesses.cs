/*
 * Counts a card's limit breaks in seven counters and turns them into texts, request parameters and
 * status bonuses. Count clamps the sum of the counters to Max, and IsMax, ExcessableCount and Show
 * build on it. The operators and GetDifference run through Each, and IncrByStatusType works on a
 * clone, so they leave their operands unchanged. The limits and the numbers of the values are read
 * from SharedConstants at the time of the call.
 */
using Quorvin.Model.Constants;

namespace Quorvin.Model;

/// How many times a card has broken the limit of each value.
public class Excesses
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int accuracy;
    public int stamina;

    public Excesses() { }

    /// <summary>
    /// A null origin leaves the counters at 0.
    /// </summary>
    public Excesses(Excesses? origin)
    {
        if (origin != null)
            (meet, power, agility, defence, ballSpeed, accuracy, stamina) =
                (origin.meet, origin.power, origin.agility, origin.defence, origin.ballSpeed, origin.accuracy, origin.stamina);
    }

    /// The maximum for one card.
    public static int Max => SharedConstants.I.character.combine.excess.totalLimit;

    /// The maximum for one value.
    public static int Cap => SharedConstants.I.character.combine.excess.limit;

    public Excesses Clone() => new(this);

    /// <summary>
    /// Neither Cap nor Max is applied here; only Count clamps the total later.
    /// </summary>
    public static Excesses operator +(Excesses held, Excesses added) => Each(held, added, (count, more) => count + more);
    /// <summary>
    /// A counter can become negative here. GetDifference instead clamps by value before it sums:
    /// meet from 1 to 3 and power from 2 to 1 give 2, not 1.
    /// </summary>
    public static Excesses operator -(Excesses held, Excesses before) => Each(held, before, (count, less) => count - less);

    /// <summary>
    /// The counter of a is the first argument of the function, which matters for subtraction.
    /// </summary>
    static Excesses Each(Excesses a, Excesses b, Func<int, int, int> of) => new()
    {
        meet = of(a.meet, b.meet),
        power = of(a.power, b.power),
        agility = of(a.agility, b.agility),
        defence = of(a.defence, b.defence),
        ballSpeed = of(a.ballSpeed, b.ballSpeed),
        accuracy = of(a.accuracy, b.accuracy),
        stamina = of(a.stamina, b.stamina),
    };

    /// <summary>
    /// Not clamped, so it can exceed Max.
    /// </summary>
    int Sum => meet + power + agility + defence + ballSpeed + accuracy + stamina;

    /// <summary>
    /// If Max were 5, counters that sum to 7 would count as 5. This keeps the remainder in
    /// ExcessableCount from going below 0.
    /// </summary>
    public int Count() => Math.Min(Max, Sum);

    public bool IsMax() => Count() >= Max;

    /// How many of <paramref name="count"/> can still be added.
    public int ExcessableCount(int count) => Math.Min(count, Max - Count());

    /// <summary>
    /// Compares the raw counters, so two objects with the same Count can still differ. The target
    /// must not be null.
    /// </summary>
    public bool IsEqual(Excesses target) =>
        meet == target.meet && power == target.power && agility == target.agility && defence == target.defence
        && ballSpeed == target.ballSpeed && accuracy == target.accuracy && stamina == target.stamina;

    /// The limit breaks that were added since then; removed ones are ignored.
    public int GetDifference(Excesses origin) => Each(this, origin, (count, before) => Math.Max(count - before, 0)).Sum;

    public string Show() => Show(Count());

    public static string Show(int count) => $"{count}/{Max}";

    /// Keyed by the server's numbers for the values.
    public Dictionary<int, int> ToDictionary()
    {
        // The accuracy counter goes under the number called control.
        var types = SharedConstants.I.statusType;
        return new()
        {
            [types.meet] = meet,
            [types.power] = power,
            [types.agility] = agility,
            [types.defence] = defence,
            [types.ballSpeed] = ballSpeed,
            [types.control] = accuracy,
            [types.stamina] = stamina,
        };
    }

    /// Names the raised values, with the gain.
    public string WordsFor(Model.Character girl)
    {
        // Needs a card with a master row and a CharacterExcess row; without them this method
        // throws.
        var (types, worth) = (SharedConstants.I.statusType, girl.CharacterMaster!.CharacterExcess!);
        // A gain is the counter times the worth of one limit break: 2 breaks worth 3 each are
        // shown as +6.
        var (fielding, pitching) = (ToFielderStatus(worth), ToPitcherStatus(worth));
        (int Status, int Gain)[] gains =
        [
            (types.meet, fielding.meet), (types.power, fielding.power), (types.agility, fielding.agility), (types.defence, fielding.defence),
            (types.ballSpeed, pitching.ballSpeed), (types.control, pitching.accuracy), (types.stamina, pitching.stamina),
        ];
        return Localize.I.List(from raised in gains where raised.Gain > 0 select $"{types.GetName(raised.Status)} +{raised.Gain:N0}");
    }

    /// The format for requests.
    public Dictionary<string, int> ToParam() => ToParam(meet, power, agility, defence, ballSpeed, accuracy, stamina);

    /// <summary>
    /// The keys are the parameter names, so renaming a parameter changes the request.
    /// </summary>
    public static Dictionary<string, int> ToParam(int meet, int power, int agility, int defence, int ballSpeed, int accuracy, int stamina) => new()
    {
        [nameof(meet)] = meet,
        [nameof(power)] = power,
        [nameof(agility)] = agility,
        [nameof(defence)] = defence,
        [nameof(ballSpeed)] = ballSpeed,
        [nameof(accuracy)] = accuracy,
        [nameof(stamina)] = stamina,
    };

    /// <summary>
    /// Uses four of the counters; the suitability keeps its default of zeros.
    /// </summary>
    public FielderStatus ToFielderStatus(Master.CharacterExcess characterExcess) => new()
    {
        meet = meet * characterExcess.meet,
        power = power * characterExcess.power,
        agility = agility * characterExcess.agility,
        defence = defence * characterExcess.defence,
    };

    public PitcherStatus ToPitcherStatus(Master.CharacterExcess characterExcess) => new()
    {
        ballSpeed = ballSpeed * characterExcess.ballSpeed,
        accuracy = accuracy * characterExcess.accuracy,
        stamina = stamina * characterExcess.stamina,
    };

    /// Returns a copy with one more limit break, or the same object when none can be added.
    public Excesses IncrByStatusType(int type)
    {
        var types = SharedConstants.I.statusType;
        // Copied first, so that the receiver stays as it was.
        var raised = Clone();
        // A ref local needs a target at once; the chain below points it at the right counter
        // without writing to any.
        ref int count = ref raised.meet;
        // The numbers are only known at run time, so they can't be the cases of a switch. An
        // unknown type returns the receiver.
        if (type == types.meet) count = ref raised.meet;
        else if (type == types.power) count = ref raised.power;
        else if (type == types.agility) count = ref raised.agility;
        else if (type == types.defence) count = ref raised.defence;
        else if (type == types.ballSpeed) count = ref raised.ballSpeed;
        else if (type == types.control) count = ref raised.accuracy;
        else if (type == types.stamina) count = ref raised.stamina;
        else return this;

        // Both limits apply. With a Max of 5 and a Cap of 3, a fourth break of the same value is
        // refused although the total is only 3.
        if (Count() >= Max || count >= Cap) return this;
        // Writes through the reference into the clone.
        count++;
        return raised;
    }
}
