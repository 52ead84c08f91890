using System.Collections;

namespace Quorvin.Scene;

/// Shows the available draws, and reminds the player of ties from past themes.
public sealed class ScoutController : Component
{
    [Layout] readonly ScoutSideBar scoutSideBar = null!;
    [Layout] readonly ScoutContent scoutContent = null!;

    public bool IsPainted => scoutContent.IsPainted;
    public Gacha? Shown => scoutContent.Scout;

    /// The button of the selected scouting, if there is only one.
    public SceneObject DrawButton => scoutContent.DrawButton;

    protected override void OnCreated() => scoutSideBar.OnSelectedScoutChange = scoutContent.UpdateScoutContent;

    public void ShowScoutContents(List<Gacha> scouts, int? scoutId)
    {
        // A scouting without draws left stays listed while the player has ties for it.
        scouts.RemoveAll(gacha => gacha.IsReachedDrawLimit && gacha.GetConversion() == null || gacha.IsTicket()
            && !gacha.RequireTickets.Exists(Player.Item.HasOneOrMore));
        scoutSideBar.Init(scouts, scoutId);
    }

    /// Handles ties of past scoutings: they are converted to souvenirs, or a dialog shows whom they can still be exchanged for.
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
