namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// How good she is at this moment: as a pitcher or with the bat.
public sealed class StatusRealTimeDisplay : Component
{
    [Layout] readonly StatusSpriteSelector meetRank = null!, powerRank = null!, agilityRank = null!, defenceRank = null!, controlRank = null!;
    [Layout] readonly Text ballSpeed = null!;
    [Layout] readonly Gauge staminaGauge = null!;
    [Layout] readonly SceneObject fielder = null!, pitcher = null!;
    [Layout] readonly SceneObject? raised;
    [Layout] readonly Text? raisedBy;

    public void ShowStatus(PlayerBase player)
    {
        (fielder.Active, pitcher.Active) = (!player.IsPitcher, player.IsPitcher);
        if (player.LuaModel is not { } now) return;
        if (raised != null)
        {
            raisedBy!.Value = RankReason.For(player);
            raised.Active = raisedBy.Value != "";
        }
        if (player.IsPitcher)
        {
            ballSpeed.Value = (int)now.BallSpeed + Localize.I.Get("KPH");
            controlRank.SetStatus((int)now.Control);
            staminaGauge.Value = (float)now.PercentageOfStamina() / 100;
            return;
        }
        meetRank.SetStatus((int)now.Meet);
        powerRank.SetStatus((int)now.Power);
        agilityRank.SetStatus((int)now.Agility);
        defenceRank.SetStatus((int)now.Defence);
    }
}
