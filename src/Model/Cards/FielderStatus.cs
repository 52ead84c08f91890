/*
 * Holds the four batting and fielding values of a card with her suitability for the positions, and
 * builds them from her growth table. Build takes the values for the level, adds the bonuses
 * through With, sets the suitability and then applies the memorial links to both. The arithmetic
 * goes through Each, which returns a new object with a default suitability, so an operator that
 * should keep it must set it afterwards.
 */
using System.Text.Json.Serialization;
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class FielderStatus
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    /// <summary>
    /// Not part of the JSON, so a deserialized object starts with zeros here.
    /// </summary>
    [JsonIgnore] public FielderSuitability suitability = new();

    public FielderStatus() { }

    /// The suitability is shared with the original.
    public FielderStatus(FielderStatus origin) =>
        (meet, power, agility, defence, suitability) = (origin.meet, origin.power, origin.agility, origin.defence, origin.suitability);

    /// <summary>
    /// A new object for each read, so changing it affects no other caller.
    /// </summary>
    public static FielderStatus Zero => new();

    public bool IsAllZeroOrMore => meet >= 0 && power >= 0 && agility >= 0 && defence >= 0;

    public int Total => meet + power + agility + defence;

    /// <summary>
    /// The copy constructor alone would share the suitability; the initializer replaces it with a
    /// copy.
    /// </summary>
    public FielderStatus Clone() => new(this) { suitability = suitability.Clone() };

    /// Keyed by the server's numbers for the values.
    public Dictionary<int, int> ToDictionary()
    {
        var types = SharedConstants.I.statusType;
        return new() { [types.meet] = meet, [types.power] = power, [types.agility] = agility, [types.defence] = defence };
    }

    /// The values of a card with all bonuses, or null when the card is not in the tables.
    public static FielderStatus? Build(
        Master.Character? master, int level, bool isHallOfFame, Excesses? excesses, TrustEffect? trustEffect,
        IEnumerable<MemorialLink>? memorialLinks, StatusEffort? statusEffort)
    {
        if (master == null)
        {
            Log.ErrorOnce("No table knows the fielder's card");
            return null;
        }
        // A card without a growth row gives null, so callers must handle that as well as an
        // unknown card.
        if (master.CharacterFielderStatusMaster is not { } growth)
        {
            Log.ErrorOnce("The fielder's card has no abilities");
            return null;
        }
        var status = growth.At(level, master.Rarity, isHallOfFame, SharedConstants.I.character)
            .With(excesses, master.CharacterExcess, trustEffect, statusEffort);
        // Set after the bonuses, because their sums bring a merged suitability that this replaces.
        // The links then start from the card's own.
        status.suitability = new(master.fielderSuitabilityId);
        // The links become a list because they are gone through twice.
        return memorialLinks == null ? status : status.With([.. memorialLinks]);
    }

    /// Adds everything that a card has gained apart from its level.
    public FielderStatus With(Excesses? excesses, CharacterExcess? perExcess, TrustEffect? trustEffect, StatusEffort? statusEffort)
    {
        // The additions create new objects, so the receiver keeps its values. Without any bonus
        // the receiver itself is returned, not a copy.
        var status = this;
        // The counters mean nothing without the worth of one break, so both are needed.
        if (excesses != null && perExcess != null) status += excesses.ToFielderStatus(perExcess);
        if (trustEffect != null) status += trustEffect.ToFielderStatus();
        if (statusEffort != null) status += statusEffort.ToFielderStatus();
        return status;
    }

    FielderStatus With(List<MemorialLink> links)
    {
        var status = links.Aggregate(this, (sum, link) => sum + link.ToFielderStatus());
        // Each link works on the result of the one before. An empty list changes nothing.
        status.suitability = links.Aggregate(status.suitability, (own, link) => link.ToFielderSuitability(own));
        return status;
    }

    /// The highest of each value.
    public static FielderStatus Merge(IEnumerable<FielderStatus> sources) =>
        sources.Aggregate(new FielderStatus(), (best, source) => Each(best, source, Math.Max));

    /// The sum has the better suitability of the two; the results of all other operators have none.
    public static FielderStatus operator +(FielderStatus a, FielderStatus b)
    {
        // Each drops the suitability, so it is merged separately.
        var sum = Each(a, b, (x, y) => x + y);
        sum.suitability = a.suitability + b.suitability;
        return sum;
    }

    /// <summary>
    /// Can go below 0, which IsAllZeroOrMore detects.
    /// </summary>
    public static FielderStatus operator -(FielderStatus a, FielderStatus b) => Each(a, b, (x, y) => x - y);
    public static FielderStatus operator *(FielderStatus a, FielderStatus b) => Each(a, b, (x, y) => x * y);

    /// Rounds down.
    public static FielderStatus operator *(FielderStatus a, float m) => Each(a, a, (x, _) => (int)MathF.Floor(x * m));

    /// <summary>
    /// Dividing by 0 gives zeros instead of an exception. Integer division cuts towards 0, so -7 /
    /// 2 is -3, while multiplying by 0.5f rounds down to -4.
    /// </summary>
    public static FielderStatus operator /(FielderStatus a, int d) => d == 0 ? new() : Each(a, a, (x, _) => x / d);

    static FielderStatus Each(FielderStatus a, FielderStatus b, Func<int, int, int> join) => new()
    {
        meet = join(a.meet, b.meet),
        power = join(a.power, b.power),
        agility = join(a.agility, b.agility),
        defence = join(a.defence, b.defence),
    };
}
