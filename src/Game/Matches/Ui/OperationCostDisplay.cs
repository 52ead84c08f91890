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
    [Layout] readonly Text remainCostText = null!, newsWords = null!;
    [Layout] readonly SceneObject news = null!;
    [Layout] readonly Shape newsPlate = null!;

    /// Lit while more would be lost, and when the last inning has filled it.
    [Layout] readonly SceneObject? full;

    /// What the skipper knew when she saw it last, here or in a duel, and after her order.
    static readonly PerWorld<EnergyFlow?> Seen = new(() => null);

    /// What has moved the energy, until it could be read.
    string? sources;

    static int RemainCost => Context.LogicCore.RemainCost;

    /// What the next inning brings, from the seventh on that the last one fills it, and there what her energy has to last for. In the last
    /// half that is nothing.
    static string Refill
    {
        get
        {
            int inning = Context.AtBat.InningNumber;
            if (IsLastHalf) return "";
            if (MatchCommon.IsDecidingInning(inning)) return Localize.I.Get(Context.AtBat.IsPlayerTurn ? "MatchBenchBeforeField" : "MatchBenchBeforeBat");
            if (IsFull) return Localize.I.Get("MatchBenchFull");
            if (inning < MatchCommon.LateInning) return EnergyFlow.IncomeOf(EachInning);
            return !IsOpen ? "" : Localize.I.Get(OrderMenu.ForPlay().HasDear ? "MatchBenchEnergyLast" : "MatchBenchEnergyBack");
        }
    }

    /// The next inning would bring nothing.
    static bool IsFull => RemainCost >= Capacity && Context.AtBat.InningNumber < MatchCommon.InningMax - 1;

    /// Nothing is left to save for.
    static bool IsLastHalf => Context.AtBat.Moment().MayEnd;

    /// Else it would be lost. In the first match she can't call before each batter.
    static bool IsToBeSpent => (Context.LogicCore.WastesEnergy
        || !Sequence.Sequence.IsTutorial && RemainCost > 0 && MatchCommon.IsDecidingInning(Context.AtBat.InningNumber)) && OrderMenu.ForPlay().HasDear;

    static bool IsWasted => Context.LogicCore.WastesEnergy && IsToBeSpent && IsOpen;

    static bool IsOpen => StopPace.HasMoreToDecide(Context.AtBat.Moment());

    static int EachInning => Context.LogicCore.Simulator!.PlayerTeam().energyAnInning;

    static int Capacity => LuaHelper.GetRawOperationCost();

    protected override void OnCreated() => Seen.Value = null;

    public static void See() => Seen.Value = EnergyFlow.Now;

    /// What has come since she looked last is seen to come.
    public void ShowNews()
    {
        sources = null;
        Reload();
        if (Seen.Value is { } before)
        {
            string words = EnergyFlow.Now.WordsSince(before, EachInning);
            if (words != "" || RemainCost > before.Left) CountFrom(before, words);
        }
        See();
    }

    public void Reload()
    {
        int cost = RemainCost;
        gauge.FillTo(ShareOf(cost));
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
        // As the number that comes in, and what calls for an order now; unlike what is still to come.
        (newsPlate.Fill, newsWords.Colour) = sources != null || IsWasted ? (Theme.Colour("accent.500"), Theme.Colour("ink.text"))
            : (Theme.Colour("ink.navy"), Theme.Colour("ink.textAccentOnDark"));
        news.Active = newsWords.Value != "" && (sources != null || !IsFull || IsToBeSpent);
    }

    void CountFrom(EnergyFlow before, string words)
    {
        gauge.Value = ShareOf(before.Left);
        sources = words == "" ? null : words;
        TellNews();
        if (EnergyFlow.Now.IsFilledSince(before) && OrderMenu.ForPlay() is { HasDear: true, IsUndecided: true })      // else it would promise a showdown
        {
            full?.Active = true;
            AudioManager.I.PlaySe(Sound.LevelUp);
        }
        else After(GainTime, () =>
        {
            sources = null;
            if (!Object.ActiveInTree) return;
            full?.Active = IsWasted;
            TellNews();
        });
        gauge.FillTo(ShareOf(RemainCost));
    }

    // At once, as the cards count on it.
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
        Write(cost);        // an order may have been paid meanwhile
    }

    static float ShareOf(int cost) => Math.Clamp((float)cost / Capacity, 0, 1);
}
