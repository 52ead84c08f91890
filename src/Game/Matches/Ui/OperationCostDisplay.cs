namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

/// The remaining energy for orders, and what an order would leave of it.
public class OperationCostDisplay : Component
{
    const float GainTime = 4;

    [Layout] readonly Gauge gauge = null!;
    [Layout] readonly Gauge? gaugeIncrease, gaugeDecrease;
    [Layout] readonly Text remainCostText = null!, newsWords = null!;
    [Layout] readonly SceneObject news = null!;
    [Layout] readonly Shape newsPlate = null!;

    /// Lit when further energy would be lost, and when the last inning has filled it.
    [Layout] readonly SceneObject? full;

    /// The state when the player last saw the energy, here or in a duel, and after each order.
    static readonly PerWorld<EnergyFlow?> Seen = new(() => null);

    /// The explanation of the last change, kept until it was readable.
    string? sources;

    static int RemainCost => Context.LogicCore.RemainCost;

    /// What the next inning brings. In the eighth inning, it says that the ninth fills the energy, and in the ninth,
    /// how long it has to last. Empty in the last half.
    static string Refill
    {
        get
        {
            int inning = Context.AtBat.InningNumber;
            if (IsLastHalf) return "";
            if (MatchCommon.IsDecidingInning(inning)) return Localize.I.Get(Context.AtBat.IsPlayerTurn ? "MatchBenchBeforeField" : "MatchBenchBeforeBat");
            if (IsFull) return Localize.I.Get("MatchBenchFull");
            if (inning < MatchCommon.InningMax - 1) return EnergyFlow.IncomeOf(EachInning);
            return !IsOpen ? "" : Localize.I.Get(IsWasted ? "MatchBenchEnergyLast" : "MatchBenchEnergyBack");
        }
    }

    /// The next inning would bring no energy.
    static bool IsFull => RemainCost >= Capacity && Context.AtBat.InningNumber < MatchCommon.InningMax - 1;

    /// There is nothing left to save energy for.
    static bool IsLastHalf => Context.AtBat.Moment().MayEnd;

    /// The energy should be spent, because it would be lost otherwise. Not in the first match, where the player can't stop before
    /// each batter.
    static bool IsToBeSpent => (Context.LogicCore.WastesEnergy
        || !Sequence.Sequence.IsTutorial && RemainCost > 0 && MatchCommon.IsDecidingInning(Context.AtBat.InningNumber)) && OrderMenu.ForPlay().HasDear;

    static bool IsWasted => Context.LogicCore.WastesEnergy && IsToBeSpent && IsOpen;

    static bool IsOpen => Context.AtBat.Moment().IsOpen;

    static int EachInning => Context.LogicCore.Simulator!.PlayerTeam().energyAnInning;

    static int Capacity => LuaHelper.GetRawOperationCost();

    protected override void OnCreated() => Seen.Value = null;

    public static void See() => Seen.Value = EnergyFlow.Now;

    /// Animates the energy gained since the player last looked.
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
        // News and a reason to spend energy now have the same color as the rising number, unlike income that is still to come.
        (newsPlate.Fill, newsWords.Color) = sources != null || IsWasted ? (Theme.Color("accent.500"), Theme.Color("ink.text"))
            : (Theme.Color("ink.navy"), Theme.Color("ink.textAccentOnDark"));
        news.Active = newsWords.Value != "" && (sources != null || !IsFull || IsToBeSpent);
    }

    void CountFrom(EnergyFlow before, string words)
    {
        gauge.Value = ShareOf(before.Left);
        string? told = sources = words == "" ? null : words;
        TellNews();
        // Only before an important decision, because it promises one.
        if (EnergyFlow.Now.IsFilledSince(before) && OrderMenu.ForPlay() is { HasDear: true, IsUndecided: true })
        {
            full?.Active = true;
            AudioManager.I.PlaySe(Sound.LevelUp);
        }
        // Nothing else tells why an order cost nothing, so this stays until the player has read the cards.
        else if (!EnergyFlow.Now.IsRepaidSince(before)) After(GainTime, () =>
        {
            if (sources != told) return;        // there is other news meanwhile
            sources = null;
            if (!Object.ActiveInTree) return;
            full?.Active = IsWasted;
            TellNews();
        });
        gauge.FillTo(ShareOf(RemainCost));
    }

    // Shown at once, because the cards already use the new value.
    void Write(int cost) => remainCostText.Value = $"{cost}/{Capacity}";

    /// Without an order, shows the energy as it is.
    public void ShowDeference(Tactics? tactics)
    {
        int cost = RemainCost, price = tactics?.Cost ?? 0;
        gaugeIncrease?.Object.Active = price < 0;
        gaugeDecrease?.Object.Active = price > 0;
        (price < 0 ? gaugeIncrease : gaugeDecrease)?.Value = ShareOf(cost);
        gauge.Object.KillTweens();
        gauge.Value = ShareOf(cost - price);
        Write(cost);        // an order may have been paid for meanwhile
    }

    static float ShareOf(int cost) => Math.Clamp((float)cost / Capacity, 0, 1);
}
