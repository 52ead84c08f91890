/*
 * Holds a number for each of three pitching roles, where a higher one is better. Roles are
 * addressed by PitcherTurn in the indexer, and positions are first translated with
 * Position.GetPitcherTurnFromPosition. The inherit methods and LimitBreak change the object
 * itself, while Clone and the + operator create a new one.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A pitcher's suitability for each role, as numbers of <see cref="PositionSuitabilityEnum"/>.
public class PitcherSuitability
{
    /// <summary>
    /// The order decides ties in GetMaximumSuitabilityPosition: equal values give Starting.
    /// </summary>
    static readonly Position.Index[] Jobs = [Position.Index.Starting, Position.Index.Receiver, Position.Index.Closer];

    public int starter;
    public int relief;
    public int stopper;

    public PitcherSuitability() { }

    public PitcherSuitability(int masterId) : this(Manager.Master.CharacterPitcherSuitability.Get(masterId)) { }

    /// <summary>
    /// Without a row the three roles stay 0.
    /// </summary>
    public PitcherSuitability(CharacterPitcherSuitability? row)
    {
        if (row != null) (starter, relief, stopper) = (row.starter, row.relief, row.stopper);
    }

    public int this[Position.PitcherTurn turn]
    {
        // A turn without a field reads as 0, and the setter ignores it.
        get => turn switch
        {
            Position.PitcherTurn.Starter => starter,
            Position.PitcherTurn.Relief => relief,
            Position.PitcherTurn.Stopper => stopper,
            _ => 0,
        };
        set
        {
            switch (turn)
            {
                case Position.PitcherTurn.Starter: starter = value; break;
                case Position.PitcherTurn.Relief: relief = value; break;
                case Position.PitcherTurn.Stopper: stopper = value; break;
            }
        }
    }

    public PitcherSuitability Clone() => (PitcherSuitability)MemberwiseClone();

    /// <summary>
    /// A position that belongs to none of the three roles therefore gives 0.
    /// </summary>
    public int GetSuitabilityByPositionIndex(Position.Index index) => this[Position.GetPitcherTurnFromPosition(index)];

    /// The first one if several are equal.
    public Position.Index GetMaximumSuitabilityPosition() => Jobs.MaxBy(GetSuitabilityByPositionIndex);

    /// Takes over the better values of another one, up to a limit.
    public void InheritAll(PitcherSuitability target, int limit) => (starter, relief, stopper) =
        (Inherited(starter, target.starter, limit), Inherited(relief, target.relief, limit), Inherited(stopper, target.stopper, limit));

    public void InheritPrimary(Position.Index position, int limit)
    {
        Position.Check(position);
        var turn = Position.GetPitcherTurnFromPosition(position);
        // The general Pitcher position names no single role, so nothing is raised for it.
        // Otherwise the role is lifted to the limit unless it is already there or higher.
        if (position != Position.Index.Pitcher && this[turn] < limit) this[turn] = limit;
    }

    /// Where both are good enough, she gets a special grade.
    public void LimitBreak(PitcherSuitability target, int requireBefore, int toBeAfter)
    {
        // The roles are judged separately, so one can get the new grade while the others stay.
        if (starter >= requireBefore && target.starter >= requireBefore) starter = toBeAfter;
        if (relief >= requireBefore && target.relief >= requireBefore) relief = toBeAfter;
        if (stopper >= requireBefore && target.stopper >= requireBefore) stopper = toBeAfter;
    }

    /// The better of both for each role.
    public static PitcherSuitability operator +(PitcherSuitability x, PitcherSuitability y) => new()
    {
        starter = Math.Max(x.starter, y.starter),
        relief = Math.Max(x.relief, y.relief),
        stopper = Math.Max(x.stopper, y.stopper),
    };

    /// <summary>
    /// Never lowers the own value. With a limit of 5, own 3 and other 7 give 5, own 3 and other 4
    /// give 4, and own 6 stays 6.
    /// </summary>
    static int Inherited(int own, int other, int limit) => own < limit && own < other ? Math.Min(limit, other) : own;
}
