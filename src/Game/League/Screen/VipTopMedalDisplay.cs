/*
 * Shows the free and the recovered medals of the week and lets the player raise the recovered
 * limit through a dialog. Set fills in everything, and whoever shows this display has to call it,
 * as creation only connects the button. An answer from the dialog calls Set again.
 */
using System.Globalization;

namespace Quorvin.Scene;

/// How many more platinum medals can be earned this week.
public sealed class VipTopMedalDisplay : Component
{
    [Layout] readonly Text freeLimitText = null!, recoveredLimitText = null!, freeLimitResetTimingInfoText = null!;
    [Layout] readonly Button recoverButton = null!;

    /// <summary>
    /// Looked up at each use, so that Set sees the status as it is now; before the data is loaded,
    /// a new status takes its place.
    /// </summary>
    static VipTopMedalStatus Medals => Player.LeagueMatchStatusController.Data?.vipTopMedalStatus ?? new();

    /// The day on which the week begins.
    public static string ResetDay =>
        CultureInfo.GetCultureInfo(Localize.I.Get("ClassNewsCulture")).DateTimeFormat
            .GetDayName((DayOfWeek)SharedConstants.I.leagueMatch.vipTopMedal.freeMedalResetPoint);

    protected override void OnCreated() => recoverButton.OnOneClick(() =>
    {
        // The limit is checked again on the click, because the status may have changed since Set
        // last showed the button.
        if (Medals.recoverableMedalNumLimit > 0 && !Player.LeagueMatchStatusController.EndsWithSeason())
            VipTopMedalRecoverConfirmDialog.Ask(Medals, _ => Set());
    });

    public void Set()
    {
        freeLimitText.Value = Localize.I.Format("LeagueMedalFreeLimit", Medals.freeMedalNum, SharedConstants.I.leagueMatch.vipTopMedal.medalNumLimitWeekly);
        recoverButton.Object.Active = Medals.recoverableMedalNumLimit > 0;
        recoveredLimitText.Object.Active = Medals.recoveredMedalNumLimit > 0;
        recoveredLimitText.Value = Localize.I.Format("LeagueMedalRecoveredLimit", Medals.recoveredMedalNum, Medals.recoveredMedalNumLimit);
        freeLimitResetTimingInfoText.Value = Localize.I.Format("LeagueMedalReset", ResetDay, SharedConstants.I.startTimeOfDay);
    }
}
