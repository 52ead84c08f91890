/*
 * Shows one scouting at a time and keeps its changing parts current. UpdateScoutContent stores the
 * scouting and paints everything. Later changes to the ties or the user go through Refresh, which
 * repeats only ShowWays: ties, tickets and draw buttons. The end is watched separately, because it
 * also changes with the clock.
 */
using Quorvin.Scene.MyPage.LoginAnimation;
using R3;

namespace Quorvin.Scene;

/// The selected scouting: its poster, its end, the player's tickets, and the buttons to draw.
public sealed class ScoutContent : Component
{
    [Layout] readonly ScoutPoster poster = null!;
    [Layout] readonly PosterTitle title = null!;
    [Layout] readonly Text description = null!, endAtText = null!;
    [Layout] readonly SceneObject endAtView = null!, exchangeBase = null!;
    [Layout] readonly ScoutContentTicket ticketBase = null!;
    [Layout] readonly Text exchangePointAmount = null!;
    [Layout] readonly Gauge exchangeGauge = null!;
    [Layout] readonly Button exchangeButton = null!, scoutPickupButton = null!, scoutDetailButton = null!, trailerButton = null!;
    [Layout] readonly ScoutConfirmButton scoutConfirmButtonSingle = null!, scoutConfirmButtonMultiple = null!;

    /// <summary>
    /// Null until the first UpdateScoutContent. The click handlers rely on it being set.
    /// </summary>
    public Gacha? Scout { get; private set; }
    public bool IsPainted => poster.IsPainted;
    /// <summary>
    /// The single draw takes precedence. If neither button is active, this is still the one for
    /// multiple draws.
    /// </summary>
    public SceneObject DrawButton => (scoutConfirmButtonSingle.Object.Active ? scoutConfirmButtonSingle : scoutConfirmButtonMultiple).Object;

    protected override void OnCreated()
    {
        ScoutConfirmProxy.ResetScoutPointLimitWarningDialogShownList();
        scoutPickupButton.OnOneClick(() => ScoutPickupDialog.Open(Scout!));
        scoutDetailButton.OnOneClick(() => ScoutLineupDialog.Open(Scout!));
        trailerButton.OnOneClick(() => LoginAnimationScene.ChangeScene([LoginAnimationLibrarian.I!.Of(Scout!)!], SceneOption.Additive));
        exchangeButton.OnOneClick(() => ScoutPointExchangeLineupDialog.Open(new ScoutPointExchangeLineupDialog.Argument(Scout!.GetConversion()!)));
        Own(Player.Gacha.ConversionUpdateAsObservable().Subscribe(_ => Refresh()));
        Watch(() => Player.User.User, _ => Refresh());
        // The time stamp is part of the watched value so that a countdown is renewed while the
        // same scouting stays selected.
        Watch(() => (Scout, TimeManager.ClientTimeStamp), _ =>
        {
            endAtText.Value = Scout == null ? "" : EndOf(Scout);
            endAtView.Active = endAtText.Value != "";
        });
    }

    /// <summary>
    /// A fixed end date wins over a countdown, and with neither the text is empty, which hides the
    /// view. A countdown shows whole days from 2 upward: 2 days and 5 hours give 2, but 1 day and
    /// 23 hours give a ticking time.
    /// </summary>
    static string EndOf(Gacha gacha)
    {
        if (gacha.EnableEndAt()) return Localize.I.Format("GachaEndDateFormat", $"{gacha.GetEndDate():M/d HH:mm}");
        if (!gacha.EnableCountDown()) return "";
        int days = TimeUtil.GetSpanByUnixTime(gacha.endAt).Days;
        return days >= 2 ? Localize.I.Format("RemainTimeDays", days) : TimeLeft.Ticking(gacha.endAt);
    }

    void Refresh()
    {
        if (Scout != null) ShowWays(Scout);
    }

    public void UpdateScoutContent(Gacha gacha)
    {
        Scout = gacha;
        poster.Show(gacha);
        title.Value = gacha.title;
        description.Value = gacha.description;
        // The button's click handler needs an animation for this scouting, so the button appears
        // only if one is found.
        trailerButton.Object.Active = LoginAnimationLibrarian.I?.Of(gacha) != null;
        ShowWays(gacha);
    }

    void ShowWays(Gacha gacha)
    {
        var ties = gacha.GetConversion();
        exchangeBase.Active = ties != null;
        exchangePointAmount.Value = ties?.Progress ?? "";
        exchangeGauge.Value = ties?.Share ?? 0;
        ticketBase.Show(gacha.variations.Find(way => way.resourceType == GachaVariation.ResourceType.GachaTicket));
        // If several variations fit, the last one in the list is used. Either may be missing,
        // which hides its button.
        var (one, many) = (gacha.variations.FindLast(way => way.packCount == 1), gacha.variations.FindLast(way => way.packCount > 1));
        // Keeps the highlight on one button: if both draws are affordable, only the multiple one
        // is primary. The single one gets it when the multiple draw is missing or too expensive.
        Show(scoutConfirmButtonSingle, one, shines: many is not { IsAffordable: true });
        Show(scoutConfirmButtonMultiple, many, shines: true);

        // Only affordable draws are highlighted.
        void Show(ScoutConfirmButton button, GachaVariation? way, bool shines)
        {
            button.Object.Active = way != null;
            if (way == null) return;
            button.SetScout(gacha, way);
            button.Object.Get<ButtonFace>()!.Kind = shines && way.IsAffordable ? "primary" : "secondary";
        }
    }
}
