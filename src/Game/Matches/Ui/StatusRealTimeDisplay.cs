namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// The current strength of a pitcher or batter.
public sealed class StatusRealTimeDisplay : Component
{
    const float LossTime = 1.5f; // how long the stamina that a batter has cost her stays visible

    [Layout] readonly StatusSpriteSelector meetRank = null!, powerRank = null!, agilityRank = null!, defenceRank = null!, controlRank = null!;
    [Layout] readonly Text ballSpeed = null!, freshness = null!;
    [Layout] readonly Gauge staminaGauge = null!;
    [Layout] readonly Gauge? lostGauge;
    [Layout] readonly SceneObject fielder = null!, pitcher = null!;
    [Layout] readonly Text? reason;

    /// Shows how many innings she can still pitch, for the choice of a pitcher.
    [Layout] readonly bool tellsInnings;

    ulong shown;

    /// The word and colors for a pitcher with this much stamina, in percent.
    public static (string Word, string Color, string Bar) FreshnessAt(double stamina) => stamina switch
    {
        <= Pitcher.Spent => ("MatchBenchSpent", "danger.text", "gradient.lowGauge"),
        < Pitcher.Tired => ("MatchBenchTired", "warning.text", "gradient.staminaGauge"),
        < Pitcher.Fresh => ("MatchBenchFine", "success.text", "gradient.limeGauge"),
        _ => ("MatchBenchFresh", "success.text", "gradient.grassGauge"),
    };

    /// The control value with which the arrow compares: the one on her card. A tired pitcher is easier to hit, and an upward
    /// arrow would suggest the opposite.
    public static int UsualControl(PlayerBase player, int now, bool isTired)
    {
        int card = player.PlayerCharacter?.PitcherStatus?.accuracy ?? now;
        return isTired ? Math.Max(card, now) : card;
    }

    public void ShowStatus(PlayerBase player)
    {
        (fielder.Active, pitcher.Active) = (!player.IsPitcher, player.IsPitcher);
        if (player.LuaModel is not { } now) return;
        reason?.Value = RankReason.For(player);
        bool isSame = shown == player.memberId;
        shown = player.memberId;
        var girl = player.PlayerCharacter;
        if (player.IsPitcher)
        {
            ballSpeed.Value = $"{now.BallSpeed:F0}{Localize.I.Get("KPH")}";
            bool isTired = now.PercentageOfStamina() < Pitcher.Tired;
            controlRank.SetRank((int)now.Control, UsualControl(player, (int)now.Control, isTired), isSame);
            ShowStamina((float)now.PercentageOfStamina() / 100, isSame);
            var (word, color, _) = FreshnessAt(now.PercentageOfStamina());
            (freshness.Value, freshness.Color) = (tellsInnings && now.isPitcher && !isTired ? InningsOf(now) : Localize.I.Get(word), Theme.Color(color));
            return;
        }
        if (girl?.FielderStatus is not { } card) return;
        meetRank.SetRank((int)now.Meet, card.meet, isSame);
        powerRank.SetRank((int)now.Power, card.power, isSame);
        agilityRank.SetRank((int)now.Agility, card.agility, isSame);
        defenceRank.SetRank((int)now.Defence, card.defence, isSame);
    }

    /// Until she is tired.
    static string InningsOf(NeoLogic.LuaData.Character pitcher) =>
        pitcher.FreshInnings >= 1 + Math.Max(0, MatchCommon.InningMax - Context.AtBat.InningNumber) ? Localize.I.Get("MatchTacticsLastsToTheEnd")
            : Localize.I.Format("MatchTacticsLasts", Math.Max(1, (int)pitcher.FreshInnings));

    void ShowStamina(float left, bool isSame)
    {
        bool isNews = !isSame || left != staminaGauge.Value;
        staminaGauge.Value = left;
        if (lostGauge == null || !isNews) return;
        lostGauge.Object.KillTweens();
        if (isSame) lostGauge.FillTo(left).Delay(LossTime);
        else lostGauge.Value = left;
    }
}
