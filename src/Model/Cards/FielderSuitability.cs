/*
 * Holds a number for each of eight fielding positions, where a higher one is better. The indexer
 * maps a position to its field, and the comparisons and merges loop over Position.FielderIndices
 * through it. InheritAll, InheritPrimary and LimitBreak change the object in place, while Clone
 * and the + operator return a new one.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A player's suitability for each fielding position, as numbers of <see cref="PositionSuitabilityEnum"/>.
public class FielderSuitability
{
    public int catcher;
    public int first;
    public int second;
    public int third;
    public int shortstop;
    public int left;
    public int center;
    public int right;

    public FielderSuitability() { }

    public FielderSuitability(int masterId) : this(Manager.Master.CharacterFielderSuitability.Get(masterId)) { }

    /// <summary>
    /// Without a row the fields stay 0.
    /// </summary>
    public FielderSuitability(CharacterFielderSuitability? row)
    {
        if (row != null)
            (catcher, first, second, third, shortstop, left, center, right) =
                (row.catcher, row.first, row.second, row.third, row.shortstop, row.left, row.center, row.right);
    }

    /// <summary>
    /// A new object for each read, because the fields can be changed.
    /// </summary>
    public static FielderSuitability Zero => new();

    public int this[Position.Index position]
    {
        // The bench reads as DoubleCircle whatever the fields hold, and other positions without a
        // field read as 0, so a lookup doesn't throw.
        get => position switch
        {
            Position.Index.Bench => (int)PositionSuitabilityEnum.DoubleCircle,
            Position.Index.Catcher => catcher,
            Position.Index.First => first,
            Position.Index.Second => second,
            Position.Index.Third => third,
            Position.Index.ShortStop => shortstop,
            Position.Index.Left => left,
            Position.Index.Center => center,
            Position.Index.Right => right,
            _ => 0,
        };
        set
        {
            // Positions without a field are ignored silently; the bench still reads as
            // DoubleCircle after a write.
            switch (position)
            {
                case Position.Index.Catcher: catcher = value; break;
                case Position.Index.First: first = value; break;
                case Position.Index.Second: second = value; break;
                case Position.Index.Third: third = value; break;
                case Position.Index.ShortStop: shortstop = value; break;
                case Position.Index.Left: left = value; break;
                case Position.Index.Center: center = value; break;
                case Position.Index.Right: right = value; break;
            }
        }
    }

    /// <summary>
    /// The fields are plain numbers, so a shallow copy shares nothing.
    /// </summary>
    public FielderSuitability Clone() => (FielderSuitability)MemberwiseClone();

    /// <summary>
    /// A value of 0 counts as no suitability.
    /// </summary>
    public List<Position.Index> PositionWithSuitability() => [.. Position.FielderIndices.Where(position => this[position] > 0)];

    /// The first one if several are equal.
    public Position.Index GetMaximumSuitabilityPosition() => Position.FielderIndices.MaxBy(position => this[position]);

    /// Takes over the better values of another one, up to a limit.
    public void InheritAll(FielderSuitability target, int limit)
    {
        // Never lowers a value. With a limit of 5, an own 3 against 7 becomes 5, an own 3 against
        // 2 stays 3, and an own 6 stays 6.
        foreach (var position in Position.FielderIndices)
            if (this[position] < limit && this[position] < target[position]) this[position] = Math.Min(limit, target[position]);
    }

    public void InheritPrimary(Position.Index position, int limit)
    {
        Position.Check(position);
        // Lifts one position straight to the limit, without looking at another girl's value. A
        // higher value is kept.
        if (this[position] < limit) this[position] = limit;
    }

    /// Where both are good enough, she gets a special grade.
    public void LimitBreak(FielderSuitability target, int requireBefore, int toBeAfter)
    {
        // Both must reach the requirement: with 6 required, 6 and 6 get the new grade, 6 and 5
        // don't. The new grade is assigned without comparing it to the old one.
        foreach (var position in Position.FielderIndices)
            if (this[position] >= requireBefore && target[position] >= requireBefore) this[position] = toBeAfter;
    }

    /// The better of both for each position.
    public static FielderSuitability operator +(FielderSuitability x, FielderSuitability y)
    {
        // Works on a copy, so that neither operand changes.
        var best = x.Clone();
        foreach (var position in Position.FielderIndices) best[position] = Math.Max(x[position], y[position]);
        return best;
    }

    /// <summary>
    /// This is object.Equals with two arguments, which handles null on either side before it calls
    /// the override below. Two nulls are equal.
    /// </summary>
    public static bool operator ==(FielderSuitability? x, FielderSuitability? y) => Equals(x, y);
    public static bool operator !=(FielderSuitability? x, FielderSuitability? y) => !Equals(x, y);

    /// <summary>
    /// Null or an object of another type is unequal.
    /// </summary>
    public override bool Equals(object? obj) => obj is FielderSuitability other && Position.FielderIndices.All(position => this[position] == other[position]);

    // By reference, because the values change while the object is in collections.
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
