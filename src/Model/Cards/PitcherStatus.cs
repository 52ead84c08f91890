/*
 * Holds a pitcher's three values with her suitability for the roles, and computes them from her
 * growth table. Build first rules out cards that can't have such values, then adds the bonuses,
 * sets the suitability and applies the links, in that order. The operators share Each, whose
 * result has a default suitability; the + operator merges it afterwards.
 */
using System.Text.Json.Serialization;
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class PitcherStatus
{
    public int ballSpeed; // km/h
    public int accuracy;
    public int stamina;
    /// <summary>
    /// Left out of the JSON, so it has to be set again after deserializing.
    /// </summary>
    [JsonIgnore] public PitcherSuitability suitability = new();

    public static PitcherStatus Zero => new();

    public bool IsAllZeroOrMore => ballSpeed >= 0 && accuracy >= 0 && stamina >= 0;

    /// <summary>
    /// The suitability is copied too, so changes to the clone's roles don't reach this object.
    /// </summary>
    public PitcherStatus Clone() => new() { ballSpeed = ballSpeed, accuracy = accuracy, stamina = stamina, suitability = suitability.Clone() };

    /// Keyed by the server's numbers for the values.
    public Dictionary<int, int> ToDictionary()
    {
        // Accuracy is stored under the number called control.
        var types = SharedConstants.I.statusType;
        return new() { [types.ballSpeed] = ballSpeed, [types.control] = accuracy, [types.stamina] = stamina };
    }

    /// The values of a card with all bonuses, or null when she doesn't pitch.
    public static PitcherStatus? Build(
        Master.Character? master, int level, bool isHallOfFame, Excesses? excesses, TrustEffect? trustEffect,
        IEnumerable<MemorialLink>? memorialLinks, StatusEffort? statusEffort)
    {
        if (master == null)
        {
            Log.ErrorOnce("No table knows the pitcher's card");
            return null;
        }
        // Tested before the growth row, so that the log tells a fielder's card from a pitcher's
        // card without abilities.
        if (!master.IsPitcher())
        {
            Log.ErrorOnce("The card is no pitcher's");
            return null;
        }
        if (master.CharacterPitcherStatusMaster is not { } growth)
        {
            Log.ErrorOnce("The pitcher's card has no abilities");
            return null;
        }
        var status = growth.At(level, master.Rarity, isHallOfFame, SharedConstants.I.character)
            .With(excesses, master.CharacterExcess, trustEffect, statusEffort);
        // Replaces the suitability that the sums have merged, and must come before the links,
        // which build on it.
        status.suitability = new(master.pitcherSuitabilityId);
        // Null skips the links; otherwise they are copied to a list, since they are read twice.
        return memorialLinks == null ? status : status.With([.. memorialLinks]);
    }

    /// Adds everything that a card has gained apart from its level.
    public PitcherStatus With(Excesses? excesses, CharacterExcess? perExcess, TrustEffect? trustEffect, StatusEffort? statusEffort)
    {
        // Returned as it is when there is no bonus; otherwise the sums are new objects and the
        // receiver keeps its values.
        var status = this;
        if (excesses != null && perExcess != null) status += excesses.ToPitcherStatus(perExcess);
        if (trustEffect != null) status += trustEffect.ToPitcherStatus();
        if (statusEffort != null) status += statusEffort.ToPitcherStatus();
        return status;
    }

    PitcherStatus With(List<MemorialLink> links)
    {
        var status = links.Aggregate(this, (sum, link) => sum + link.ToPitcherStatus());
        // Passes the suitability from link to link, so a later one sees what an earlier one
        // changed.
        status.suitability = links.Aggregate(status.suitability, (own, link) => link.ToPitcherSuitability(own));
        return status;
    }

    /// The highest of each value.
    public static PitcherStatus Merge(IEnumerable<PitcherStatus> sources) =>
        sources.Aggregate(new PitcherStatus(), (best, source) => Each(best, source, Math.Max));

    /// The sum has the better suitability of the two; the results of all other operators have none.
    public static PitcherStatus operator +(PitcherStatus a, PitcherStatus b)
    {
        // The suitability isn't added up but merged below, the better value for each role.
        var sum = Each(a, b, (x, y) => x + y);
        sum.suitability = a.suitability + b.suitability;
        return sum;
    }

    /// <summary>
    /// Values can become negative.
    /// </summary>
    public static PitcherStatus operator -(PitcherStatus a, PitcherStatus b) => Each(a, b, (x, y) => x - y);
    public static PitcherStatus operator *(PitcherStatus a, PitcherStatus b) => Each(a, b, (x, y) => x * y);

    /// Rounds down.
    public static PitcherStatus operator *(PitcherStatus a, float m) => Each(a, a, (x, _) => (int)MathF.Floor(x * m));

    /// <summary>
    /// A divisor of 0 gives zeros. Otherwise fractions are cut off: 7 / 2 is 3.
    /// </summary>
    public static PitcherStatus operator /(PitcherStatus a, int d) => d == 0 ? new() : Each(a, a, (x, _) => x / d);

    static PitcherStatus Each(PitcherStatus a, PitcherStatus b, Func<int, int, int> join) =>
        new() { ballSpeed = join(a.ballSpeed, b.ballSpeed), accuracy = join(a.accuracy, b.accuracy), stamina = join(a.stamina, b.stamina) };
}
