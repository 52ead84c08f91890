namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;

/// An order that can be chosen before this at-bat, and what it would bring.
public sealed class OrderOffer
{
    // In percent. From Tired on a pitcher loses control.
    const int LeastByTide = 6, Tired = 50;

    // So many times what it brings one aim it may take from the other.
    const int MostLoss = 3;

    // Only the other half is left to save for.
    const double InLastInning = 0.5;

    // In percent: nobody weighs so little.
    const int Near = 1;

    // In percent. From here on it is told what a card takes from the other aim.
    const int Felt = 3;

    // So many times less for each point of energy.
    const double PoorUse = 3;

    // So many runs behind, momentum counts as much as this inning.
    const int FarBehind = 3;

    // Of its usual form. The offers are compared with each other, and to ask the scripts each time takes long.
    readonly int cost;

    // In percent for each point of energy: what it is worth later.
    readonly double thrift;

    readonly OrderOutlook? usual;
    readonly Lazy<OrderOutlook?> strong;

    bool isAskedToRide;

    public OrderOffer(Tactics order, AtBatOutlook now)
    {
        (Order, cost) = (order, order.Cost);
        thrift = now.IsInLastHalf ? 0 : Context.AtBat.InningNumber < MatchCommon.InningMax ? 1 : InLastInning;
        Coming = order.Substitution ? SubstitutionCandidates.ComingIn(order, now).FirstOrDefault() : null;
        usual = now.Of(order.In(tidal: false), Coming);
        strong = new(() => now.Of(order.In(tidal: true)));
    }

    public Tactics Order { get; }

    /// Who is the first choice for a substitution.
    public PlayerBase? Coming { get; }

    /// Null where nobody can tell.
    public OrderOutlook? Brings => Order.Tidal ? strong.Value : usual;

    // Its aims only know of this inning.
    int Fresher => IsRelief && Coming is { LuaModel: { } fresh } ? (int)Math.Round(fresh.PercentageOfStamina() - Context.LogicCore.GetPitcherStaminaRate() * 100) : 0;

    /// What it does for the aim that it helps most. A pitcher who is still fresh stays, whoever would do a little better.
    public int? Gain => IsRelief && !IsNeeded || IsSwungInVain || IsRuinous || IsPointless ? null : Brings?.Gain;

    // Who swings for power wants many runs.
    bool IsSwungInVain => Order.MasterTactic?.groupId == TacticGroup.SwingForPower && Brings?.Aims[^1].Gain < 0;

    // A run that ends the inning is no help to who needs three.
    bool IsRuinous => Brings is { } brings && (brings.Aims.Min(aim => aim.Gain) < -brings.Gain * MostLoss || brings.Main.Gain < -Near && brings.Gain < OrderMenu.Worth);

    // Its card would only say that it makes things worse.
    bool IsPointless => Brings?.Main.Gain < 0 && !Divides(null);

    /// The match stands still for it, or the pitcher is tired and somebody would do better: then she has the choice, however little it brings.
    public bool IsNeeded => IsRelief && Coming != null && (MatchStopSetting.IsAboutRelief || IsForTiredPitcher);

    /// Far behind, the momentum that it brings is for the innings to come.
    public bool IsForComeback => Order.MasterTactic?.groupId == TacticGroup.Rally && Context.AtBat.InningNumber < MatchCommon.InningMax
        && Context.AtBat.AfterGameSituation is { IsPlayerLosing: true, PointDiff: >= FarBehind };

    bool IsRelief => Order.Substitution && Order.ToPitcher();
    bool IsForTiredPitcher => IsRelief && Context.LogicCore.GetPitcherStaminaRate() * 100 < Tired && Brings?.Gain > 0;

    public bool CanRide => IsBetterWithTide && Order.EnoughTidalCost;

    /// By how much more its stronger form raises the chance on its card.
    public int? GainByTide => Order.CanTidal && usual != null && strong.Value is { } more ? more.Main.After - usual.Main.After : null;

    public bool IsBetterWithTide => GainByTide >= LeastByTide;

    /// What has to be known besides its chances, in a word or two.
    public string Note => !Order.EnoughCost ? Localize.I.Format("MatchTacticsNeeds", Order.Cost)
        : isAskedToRide && IsBetterWithTide ? Order.Tidal ? Localize.I.Get("MatchTacticsRides") : Localize.I.Format("MatchTacticsNeeds", Order.TidalCost)
        : Fresher > 0 ? Localize.I.Format("MatchTacticsFresh", Fresher)
        : IsForComeback ? Localize.I.Format("MatchTacticsForce", Order.TidalGain)
        : Order.Substitution && Order.ToHitter() && Context.AtBat.Batter.LuaModel?.isPitcher == true ? Localize.I.Get("MatchTacticsPitcherOut") : "";

    /// The key of what it plays for where it helps one aim and harms the other, or only helps the one that the score doesn't ask for. Null where that is no matter.
    public string? Leaning
    {
        get
        {
            if (Brings is not { Aims: [var few, var many] } || Math.Max(few.Gain, many.Gain) <= 0 || Math.Min(few.Gain, many.Gain) > -Felt && Brings.Main.Gain > 0) return null;
            return $"MatchOrderLeans{(few.Aim.IsKeptAway ? "Rival" : "Own")}{(many.Gain > few.Gain ? "Big" : "Few")}";
        }
    }

    /// What is worth choosing first, with its price taken off.
    public double Worth => (Gain ?? 0) - cost * thrift;

    /// Leaves no question between them.
    public bool IsBetterThan(OrderOffer other) => IsBetterForMain(other) && !IsBehindForOther(other);

    /// It costs less, or does more for one of the aims.
    public bool HasMeritBeside(OrderOffer other) => !CanReplace(other) || !other.Order.EnoughCost || cost < other.cost || Brings!.Main.Gain > other.Brings!.Main.Gain || Brings.Other.Gain > other.Brings.Other.Gain;

    /// Who looks at one aim would choose it, and who looks at the other one would not.
    /// <param name="other">null for no order at all.</param>
    public bool Divides(OrderOffer? other)
    {
        if (Brings == null || other is { Brings: null }) return false;
        int main = Brings.Main.Gain - (other?.Brings!.Main.Gain ?? 0), second = Brings.Other.Gain - (other?.Brings!.Other.Gain ?? 0);
        return Math.Sign(main) * Math.Sign(second) < 0 && Math.Abs(second) > Near || other == null && main == 0 && second > 0;
    }

    /// A dearer one has to bring more than what it costs more is worth. One that saves energy may do less, but has to use it nearly as well.
    bool IsBetterForMain(OrderOffer other)
    {
        if (!CanReplace(other) || other.Order.EnoughCost && !Order.EnoughCost || Brings is not { Main.Gain: var own } || other.Brings is not { Main.Gain: var others }) return false;
        return cost <= other.cost ? others - own <= Math.Max(Near, (other.cost - cost) * thrift) : own > 0 && others * cost * PoorUse <= own * other.cost;
    }

    bool IsBehindForOther(OrderOffer other) => other.Brings!.Other.Gain is >= OrderMenu.Worth and var gain && gain - Brings!.Other.Gain >= OrderMenu.Worth;

    // What a change of players costs no price tells, and what momentum may turn no aim.
    bool CanReplace(OrderOffer other) => this != other && !Order.Substitution && !other.Order.Substitution && !other.IsForComeback;

    /// One that gains nothing by it, or can't pay it, stays as it is.
    public void Ride(bool tide) => (isAskedToRide, Order.Tidal) = (tide, tide && CanRide);
}
