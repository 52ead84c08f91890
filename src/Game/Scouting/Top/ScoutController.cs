using System.Collections;

namespace Quorvin.Scene;

/// Offers what can be drawn, and reminds the player of the ties that a theme has left behind.
public sealed class ScoutController : Component
{
    [Layout] readonly ScoutSideBar scoutSideBar = null!;
    [Layout] readonly ScoutContent scoutContent = null!;

    public bool IsPainted => scoutContent.IsPainted;
    public Gacha? Shown => scoutContent.Scout;

    /// Of the chosen scouting, where there is only one way to draw.
    public SceneObject DrawButton => scoutContent.DrawButton;

    protected override void OnCreated() => scoutSideBar.OnSelectedScoutChange = scoutContent.UpdateScoutContent;

    public void ShowScoutContents(List<Gacha> scouts, int? scoutId)
    {
        // A scouting whose limit is reached stays listed while there are ties to exchange.
        scouts.RemoveAll(gacha => gacha.IsReachedDrawLimit && gacha.GetConversion() == null || gacha.IsTicket()
            && !gacha.RequireTickets.Exists(Player.Item.HasOneOrMore));
        scoutSideBar.Init(scouts, scoutId);
    }

    /// Deals with ties of scoutings that are over: they become souvenirs, or a dialog shows whom they still buy.
    public IEnumerator ShowRemainderConversionDialogs(PlayerGacha gacha)
    {
        var left = gacha.remainderConversions.OrderBy(ties => ties.pointId).ToLookup(ties => ties.status == RemainderConversion.Status.OutOfPeriod);
        ScoutTies.ConvertEnded(left[true]);
        foreach (var ties in left[false])
            yield return ScoutPointExchangeLineupDialog.Ask(new(new()
            {
                pointId = ties.pointId, point = ties.point, title = ties.title, endAt = ties.endAt,
            }, isExpired: true));
    }
}
