namespace Quorvin.Match.Game.NeoUi.TideMeter;

/// Shows what momentum makes easier or harder at this moment.
public sealed class TideEffectDisplay : Component
{
    public enum TideEffectType { Strikeout, FourBall, Defence, EnemyDefence, SecondBaseStealSuccess, LongHit, Homerun }

    const int TideTierMax = 4;

    /// A lead of one tier has almost no effect.
    const int LeastLead = 2;

    /// The values from which on an effect gets one more arrow.
    static readonly int[] Steps = [500, 1000, 2000];

    [Layout] readonly SceneObject positiveEffectItemOrigin = null!, negativeEffectItemOrigin = null!, effectBase = null!;
    [Layout] readonly Text favour = null!, noEffectMessage = null!;

    readonly List<TideEffectItem> positiveItems = [], negativeItems = [];

    /// <param name="lead">How many tiers the player's side is ahead.</param>
    public void Show(int lead)
    {
        Hide();
        if (Math.Abs(lead) < LeastLead) lead = 0;
        // The table is from the view of the side at bat.
        bool bats = Context.AtBat.IsPlayerTurn;
        int tier = bats ? lead : -lead;
        var effects = ConvertEffectDic(tier, bats).FindAll(effect => effect.Level != 0);
        favour.Key = lead > 0 ? "MatchMomentumIsOurs" : lead < 0 ? "MatchMomentumIsTheirs" : "MatchMomentumIsEven";
        var (items, origin) = lead >= 0 ? (positiveItems, positiveEffectItemOrigin) : (negativeItems, negativeEffectItemOrigin);
        items.Fill(effects, () => origin.Copy<TideEffectItem>(effectBase), (item, effect) => item.Set(effect.Type, effect.Level, bats));
        noEffectMessage.Object.Active = effects.Count == 0;
        noEffectMessage.Value = Localize.I.Format("MatchBenchNoTide", LuaHelper.Constant.Tide.tiers[LeastLead - 1]);
        Object.Active = true;
    }

    public void Hide()
    {
        Object.Active = false;
        foreach (var item in positiveItems.Concat(negativeItems)) item.Object.Active = false;
    }

    /// <param name="bats">Whether the player's side is at bat. The effect then concerns the rivals' fielding.</param>
    public static List<(TideEffectType Type, int Level)> ConvertEffectDic(int tier, bool bats)
    {
        var table = LuaHelper.Constant.Tide.effect;
        // At the highest tier, only the effect on home runs is shown.
        if (Math.Abs(tier) == TideTierMax && table.Homerun.ContainsKey(tier)) return [(TideEffectType.Homerun, TideTierMax)];
        List<(TideEffectType Type, int Level)> effects = [];
        void Add(Dictionary<int, int> values, TideEffectType type)
        {
            if (values.TryGetValue(tier, out int value)) effects.Add((type, ConvertEffectValue(value)));
        }
        Add(table.Strikeout, TideEffectType.Strikeout);
        Add(table.FourBall, TideEffectType.FourBall);
        Add(table.Defence, bats ? TideEffectType.EnemyDefence : TideEffectType.Defence);
        Add(table.SecondBaseStealSuccess, TideEffectType.SecondBaseStealSuccess);
        if (table.TwoBaseHit.ContainsKey(tier) || table.ThreeBaseHit.ContainsKey(tier))
            effects.Add((TideEffectType.LongHit,
                ConvertEffectValue(table.TwoBaseHit.GetValueOrDefault(tier)) + ConvertEffectValue(table.ThreeBaseHit.GetValueOrDefault(tier))));
        return effects;
    }

    static int ConvertEffectValue(int value) => Math.Sign(value) * Steps.Count(step => Math.Abs(value) >= step);
}
