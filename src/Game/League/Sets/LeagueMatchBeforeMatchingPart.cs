using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Scene;

/// The state before a set, in which the opponents have to be drawn.
public sealed class LeagueMatchBeforeMatchingPart : Component
{
    const int MaxContinuousClearSetCount = 999;

    [Layout] readonly Button drawButton = null!;
    [Layout] readonly SmallFigure[] figures = null!;
    [Layout] readonly LeagueWay way = null!;
    [Layout] readonly Text seasonRemainDays = null!, vipContinuousClearSetCountText = null!,
        vipContinuousClearSetBonusText = null!;
    [Layout] readonly SceneObject seasonRemain = null!, vipContinuousClearSetCountGroup = null!, vipContinuousClearSetBonusObj = null!;

    Action? prepare, onDrawCallback;
    Countdown untilReset;

    static LeagueMatchStatus Status => Player.LeagueMatchStatusController.Data!;

    /// <param name="prepare">Runs as soon as the opponents are known.</param>
    /// <param name="onDraw">Runs when they have to be shown.</param>
    public void Set(Action prepare, Action onDraw) => (this.prepare, onDrawCallback) = (prepare, onDraw);

    protected override void OnCreated() => drawButton.OnOneClick(() =>
    {
        if (Player.LeagueMatchStatusController.EndsWithSeason()) return;
        NetworkManager.I.Connect(new(new LeagueMatchDrawSetTask()) { OnSuccess = () => Run(Present()) });
    });

    protected override void OnFrame()
    {
        // After a return to the title, the data is no longer loaded.
        if (Player.LeagueMatchStatusController is { Data.IsVip: true, NextSeasonResetDay: { } end })
            untilReset.Show(seasonRemainDays, TimeUtil.ToUnixTime(end), seasonRemain);
    }

    public void Refresh()
    {
        LeagueMatchCrowd.Gather().Show(figures);
        way.Show(Status);
        seasonRemain.Active = Status.IsVip;
        var (inARow, next) = Status is { IsVip: true, continuousClearSetBonus: { } bonus } ? (bonus.setCount, bonus.nextRate) : (0, 0);
        (vipContinuousClearSetCountGroup.Active, vipContinuousClearSetBonusObj.Active) = (inARow > 1, next > 0);
        vipContinuousClearSetCountText.Value = $"{Math.Min(MaxContinuousClearSetCount, inARow)}";
        vipContinuousClearSetBonusText.Value = Localize.I.Format("LeagueMatchNextContinuousClearSetBonus", next);
    }

    IEnumerator Present()
    {
        prepare?.Invoke();
        foreach (var figure in figures) figure.Object.Active = false;       // otherwise their feet would be visible below the dialog's band
        yield return LeagueMatchSetStartDialog.Ask(Player.LeagueMatchOpponentListController.Data!.opponents);
        onDrawCallback?.Invoke();
    }
}
