/*
 * Fills the result screen from the practice and its ClearStatus. The level before the practice is
 * worked out first, because the rank texts, title and prizes all depend on it. The status then
 * decides whether a new rank, prizes and a laughing girl are shown, or what was missing.
 */
using Quorvin.Characters;

namespace Quorvin.SuccessCardGame.UI;

/// The result of a special practice: the level, and the goals that were reached.
public sealed class SpecialPracticeClearAnimationController : SuccessCardAnimationController
{
    [Layout] readonly Text rankBeforeText = null!, rankAfterText = null!, title = null!, result = null!;
    [Layout] readonly SuccessCardScoreDisplay scoreDisplay = null!;
    [Layout] readonly SceneObject rankAfter = null!;
    [Layout] readonly SuccessPrizes prizes = null!;
    [Layout] readonly Image band = null!;
    [Layout] readonly Shape back = null!;
    [Layout] readonly LiveFigure girl = null!;
    [Layout] readonly SuccessSpecialPracticeVoicePlayer voice = null!;

    static readonly string[] Bands = ["flower", "butterfly", "wind", "moon"];

    public void SetPartner(ISpecialPractice practice, SpecialPracticePartner.ClearStatus status)
    {
        // On Clear the practice already has its new level. With Level 3 the screen goes from 2 to
        // 3; with any other status it stays at 3 and the second rank is hidden.
        int before = status == SpecialPracticePartner.ClearStatus.Clear ? practice.Level - 1 : practice.Level;
        // Never shows more than the highest level, even if the practice has gone beyond it.
        rankBeforeText.Value = $"{Math.Min(before, practice.Model.MaxLevel)}";
        rankAfterText.Value = $"{before + 1}";
        rankAfter.Active = status == SpecialPracticePartner.ClearStatus.Clear;
        title.Value = practice.Model.GetTitle(before);
        title.Color = SuccessCardResources.GroupColor(practice.CardGroup);
        // Spare turns are praised only if some are left. Clear with 0 turns falls through to the
        // general text, whose key ends in the name of the status.
        result.Value = status switch
        {
            SpecialPracticePartner.ClearStatus.Finish => DescribeMissing(practice.Missing),
            SpecialPracticePartner.ClearStatus.Clear when practice.SpecialTurnCount is > 0 and var spare => Localize.I.Format("SuccessPracticeSpare", spare),
            _ => Localize.I.Get($"SuccessPractice{status}"),
        };
        // Finish passes an empty score, so that no prize is promised for a goal that was missed.
        prizes.Show(status == SpecialPracticePartner.ClearStatus.Finish ? default : SuccessScore.Of(practice.Model.WinEpisodeId(before)));
        scoreDisplay.UpdateToSuccessCardScore(new(practice.PowerClearCount, practice.SpeedClearCount, practice.TechniqueClearCount));
        // Groups count from 1, so group 2 gets the butterfly; a group outside 1 to 4 gets the
        // flower.
        band.Picture = Picture.Find($"ui/training/special/band-{Bands.ElementAtOrDefault(practice.CardGroup - 1) ?? Bands[0]}");
        back.Color = SuccessCardResources.GroupColor(practice.CardGroup);
        girl.Shot = girl.Shot with
        {
            Person = PersonIds.Of(practice.Model.characterProfileId),
            Expression = status == SpecialPracticePartner.ClearStatus.Finish ? "normal" : "laugh",
        };
        voice.OverrideProfileId(practice.Model.characterProfileId);
    }

    /// <summary>
    /// Names just the kinds that still lack points. If 3 power and 0 speed are missing, speed is
    /// left out.
    /// </summary>
    static string DescribeMissing(SuccessCardScore missing) => string.Join("  ",
        from aim in ((string Key, int Points)[])
            [("SuccessPower", missing.Power), ("SuccessSpeed", missing.Speed), ("SuccessTechnique", missing.Technique)]
        where aim.Points > 0 select Localize.I.Format("SuccessPracticeShort", Localize.I.Get(aim.Key), aim.Points));
}
