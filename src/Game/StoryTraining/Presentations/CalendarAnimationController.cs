/*
 * Derives the texts, pictures, particles and voice of the month's announcement from a single
 * number, which must be from 1 to 12.
 */
namespace Quorvin.SuccessCardGame.UI;

/// Announces a new month with the voice of one of the girls.
public sealed class CalendarAnimationController : SuccessCardAnimationController
{
    /// <summary>
    /// Added to the month to get the voice id: January is 5, December 16.
    /// </summary>
    const int MonthCallSystemVoiceIdDiff = 4;

    // Starting with January.
    static readonly int[] MonthCallCharacterId = [19, 17, 15, 12, 13, 20, 16, 1, 29, 2, 4, 6];

    [Layout] readonly Text monthNumber = null!, monthSuffix = null!, lastMonth = null!, seasonText = null!;
    [Layout] readonly Image seasonImage = null!, monthPicture = null!;

    /// Starting with winter.
    [Layout] readonly SceneObject[] seasonParticles = [];

    public void SetMonth(int month)
    {
        // Integer division makes December to February season 0: 12 / 3 is 4, and 4 % 4 is 0. March
        // to May give 1, June to August 2, September to November 3. The caller's table starts at
        // 0, hence month - 1.
        int season = month / 3 % 4, caller = MonthCallCharacterId[month - 1];
        monthNumber.Value = SuccessMonthText.Long(month);
        monthSuffix.Value = Localize.I.Get("Month").Trim();
        lastMonth.Value = SuccessMonthText.Short(month == 1 ? 12 : month - 1);
        seasonText.Value = Localize.I.Get($"SuccessSeason{season}");
        seasonImage.Picture = SuccessCardResources.GetSeasonBg(season + 1);
        monthPicture.Picture = Picture.Find($"ui/training/months/{month}");
        for (int i = 0; i < seasonParticles.Length; i++) seasonParticles[i].Active = i == season;
        AudioManager.I.PlayVoiceSystem(caller, (AudioManager.SystemVoiceId)(month + MonthCallSystemVoiceIdDiff), withDucking: false);
    }
}
