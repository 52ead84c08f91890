namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.MatchSetting;

/// The energy that is left for orders, and what one of them would do to it.
public class OperationCostDisplay : Component
{
    const float GainTime = 4;

    [Layout] readonly Gauge gauge = null!;
    [Layout] readonly Gauge? gaugeIncrease, gaugeDecrease;
    [Layout] readonly Text remainCostText = null!, newsWords = null!, gainWords = null!;
    [Layout] readonly SceneObject news = null!, gain = null!;
    [Layout] readonly Shape newsPlate = null!;

    /// Lit while more would be lost.
    [Layout] readonly SceneObject? full;

    /// What the skipper knew when she saw it last, here or in a duel, and after her order.
    static readonly PerWorld<EnergyFlow?> Seen = new(() => null);

    /// Where the energy has come from, until it could be read.
    string? sources;

    static int RemainCost => Context.LogicCore.RemainCost;

    /// What each inning brings, that the last half is for spending, and what the players have taken for orders of their own.
    string Refill
    {
        get
        {
            var simulator = Context.LogicCore.Simulator!;
            var prices = LuaHelper.Constant.Strategy.cost;
            int spent = simulator.spentByPlayers, anInning = simulator.PlayerTeam().energyAnInning;
            if (IsLastHalf) return spent > 0 ? Localize.I.Format("MatchBenchLastSpent", spent) : Localize.I.Format("MatchBenchLast", prices.eachOfLast);
            if (Context.AtBat.InningNumber >= MatchCommon.InningMax)
                return Localize.I.Format(Context.AtBat.IsPlayerTurn ? "MatchBenchBeforeField" : "MatchBenchBeforeBat", WithinRoom(anInning), prices.eachOfLast);
            if (Context.LogicCore.WastesEnergy) return Localize.I.Get("MatchBenchFull");
            string refill = IsBeforeLast && StopPace.IsNearlyWon(Now) ? Localize.I.Get("MatchBenchNearlyWon")
                : IsBeforeLast ? Localize.I.Format("MatchBenchRefillForLast", WithinRoom(anInning * prices.timesForLast))
                : Localize.I.Format("MatchBenchRefill", WithinRoom(anInning));
            return spent > 0 ? Localize.I.Format("MatchBenchRefillSpent", refill, spent) : refill;
        }
    }

    /// Nothing is left to save for.
    static bool IsLastHalf => Now.IsInLastHalf;

    static MatchMoment Now => new(Context.AtBat.AfterGameSituation, new AtBatDrama.Inning(Context.AtBat.InningNumber, Context.AtBat.TopFlag).HalfIndex);

    /// Else it would be lost. In the first match she can't call before each batter.
    static bool IsToBeSpent => IsWasted || !Sequence.Sequence.IsTutorial && RemainCost > 0 && Context.AtBat.InningNumber >= MatchCommon.InningMax && !OrderMenu.ForPlay().IsBeyondMeans;

    /// More would be lost, and there is something to spend it on.
    static bool IsWasted => Context.LogicCore.WastesEnergy && OrderMenu.ForPlay().HasChoice;

    /// The next inning brings more than others.
    static bool IsBeforeLast => Context.AtBat.InningNumber + 1 == MatchCommon.InningMax;

    static int Capacity => LuaHelper.GetRawOperationCost();

    static int WithinRoom(int energy) => Math.Min(energy, Capacity - RemainCost);

    protected override void OnCreated() => Seen.Value = null;

    public static void See() => Seen.Value = EnergyFlow.Now;

    /// What has come since she looked last is seen to come.
    public void ShowNews()
    {
        (sources, gain.Active) = (null, false);
        Reload();
        if (Seen.Value is { } before && before.Left < RemainCost) CountFrom(before);
        See();
    }

    public void Reload()
    {
        int cost = RemainCost;
        gauge.FillTo(ShareOf(cost));
        remainCostText.Object.KillTweens();
        Write(cost);
        TellNews();
        gaugeIncrease?.Object.Active = false;
        gaugeDecrease?.Object.Active = false;
        full?.Active = IsWasted;
    }

    void TellNews()
    {
        string refill = Refill;
        Get<Hint>()?.Words = refill;
        newsWords.Value = sources ?? refill;
        // As the number that comes in, unlike what is still to come.
        (newsPlate.Fill, newsWords.Colour) = sources != null ? (Theme.Colour("accent.500"), Theme.Colour("ink.text")) : (Theme.Colour("ink.navy"), Theme.Colour("ink.textAccentOnDark"));
        news.Active = sources != null || IsToBeSpent || !IsLastHalf;
    }

    void CountFrom(EnergyFlow before)
    {
        gauge.Value = ShareOf(before.Left);
        gainWords.Value = $"+{RemainCost - before.Left}";
        gain.Active = true;
        sources = EnergyFlow.Now.WordsSince(before) is { Length: > 0 } words ? words : null;
        TellNews();
        After(GainTime, () =>
        {
            (sources, gain.Active) = (null, false);
            if (Object.ActiveInTree) TellNews();
        });
        gauge.FillTo(ShareOf(RemainCost));
        Tweens.Number(before.Left, RemainCost, Theme.Seconds("countUp.duration"), cost => Write((int)MathF.Round(cost)), remainCostText).Ease(Curve.Parse("out"));
    }

    void Write(int cost) => remainCostText.Value = $"{cost}/{Capacity}";

    /// Without an order as it is.
    public void ShowDeference(Tactics? tactics)
    {
        int cost = RemainCost, price = tactics?.Cost ?? 0;
        gaugeIncrease?.Object.Active = price < 0;
        gaugeDecrease?.Object.Active = price > 0;
        (price < 0 ? gaugeIncrease : gaugeDecrease)?.Value = ShareOf(cost);
        gauge.Object.KillTweens();
        gauge.Value = ShareOf(cost - price);
    }

    static float ShareOf(int cost) => Math.Clamp((float)cost / Capacity, 0, 1);
}
