using System.Text.Json.Serialization;
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class FielderStatus
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    [JsonIgnore] public FielderSuitability suitability = new();

    public FielderStatus() { }

    /// Shares the suitability with the original.
    public FielderStatus(FielderStatus origin) =>
        (meet, power, agility, defence, suitability) = (origin.meet, origin.power, origin.agility, origin.defence, origin.suitability);

    public static FielderStatus Zero => new();

    public bool IsAllZeroOrMore => meet >= 0 && power >= 0 && agility >= 0 && defence >= 0;

    public int Total => meet + power + agility + defence;

    public FielderStatus Clone() => new(this) { suitability = suitability.Clone() };

    /// By the server's numbers for statuses.
    public Dictionary<int, int> ToDictionary()
    {
        var types = SharedConstants.I.statusType;
        return new() { [types.meet] = meet, [types.power] = power, [types.agility] = agility, [types.defence] = defence };
    }

    /// The status of a card with everything that adds to it, or nothing when the tables don't know the card.
    public static FielderStatus? Build(
        Master.Character? master, int level, bool isHallOfFame, Excesses? excesses, TrustEffect? trustEffect,
        IEnumerable<MemorialLink>? memorialLinks, StatusEffort? statusEffort)
    {
        if (master == null)
        {
            Log.ErrorOnce("No table knows the fielder's card");
            return null;
        }
        if (master.CharacterFielderStatusMaster is not { } growth)
        {
            Log.ErrorOnce("The fielder's card has no abilities");
            return null;
        }
        var status = growth.At(level, master.Rarity, isHallOfFame, SharedConstants.I.character)
            .With(excesses, master.CharacterExcess, trustEffect, statusEffort);
        status.suitability = new(master.fielderSuitabilityId);
        return memorialLinks == null ? status : status.With([.. memorialLinks]);
    }

    /// What a card has gained beyond its level.
    public FielderStatus With(Excesses? excesses, CharacterExcess? perExcess, TrustEffect? trustEffect, StatusEffort? statusEffort)
    {
        var status = this;
        if (excesses != null && perExcess != null) status += excesses.ToFielderStatus(perExcess);
        if (trustEffect != null) status += trustEffect.ToFielderStatus();
        if (statusEffort != null) status += statusEffort.ToFielderStatus();
        return status;
    }

    FielderStatus With(List<MemorialLink> links)
    {
        var status = links.Aggregate(this, (sum, link) => sum + link.ToFielderStatus());
        status.suitability = links.Aggregate(status.suitability, (own, link) => link.ToFielderSuitability(own));
        return status;
    }

    /// The best of several statuses, value by value.
    public static FielderStatus Merge(IEnumerable<FielderStatus> sources)
    {
        var best = new FielderStatus();
        foreach (var source in sources)
        {
            best.meet = Math.Max(best.meet, source.meet);
            best.power = Math.Max(best.power, source.power);
            best.agility = Math.Max(best.agility, source.agility);
            best.defence = Math.Max(best.defence, source.defence);
        }
        return best;
    }

    /// The sum has the better suitability of the two; every other result has none.
    public static FielderStatus operator +(FielderStatus a, FielderStatus b) => new()
    {
        meet = a.meet + b.meet,
        power = a.power + b.power,
        agility = a.agility + b.agility,
        defence = a.defence + b.defence,
        suitability = a.suitability + b.suitability,
    };

    public static FielderStatus operator -(FielderStatus a, FielderStatus b) =>
        new() { meet = a.meet - b.meet, power = a.power - b.power, agility = a.agility - b.agility, defence = a.defence - b.defence };

    public static FielderStatus operator *(FielderStatus a, FielderStatus b) =>
        new() { meet = a.meet * b.meet, power = a.power * b.power, agility = a.agility * b.agility, defence = a.defence * b.defence };

    /// Rounds down.
    public static FielderStatus operator *(FielderStatus a, float m) => new()
    {
        meet = (int)MathF.Floor(a.meet * m),
        power = (int)MathF.Floor(a.power * m),
        agility = (int)MathF.Floor(a.agility * m),
        defence = (int)MathF.Floor(a.defence * m),
    };

    public static FielderStatus operator /(FielderStatus a, int d) =>
        d == 0 ? new() : new() { meet = a.meet / d, power = a.power / d, agility = a.agility / d, defence = a.defence / d };
}
