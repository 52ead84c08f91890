/*
 * Presents one special practice from its start to the drama after a passed level. SetNewPartner
 * keeps the live model and remembers its level; RefreshPartnerInfo animates the three gauges from
 * the model's new counts. Whether the level was passed is found by comparing the model with the
 * remembered level. TryPlayWinEpisode comes last, because it drops the model and with it the
 * status.
 */
using System.Collections;
using Quorvin.Characters;

namespace Quorvin.SuccessCardGame.UI;

/// The special practice with one partner: its goals, and the partner herself.
public sealed class SpecialPracticePartner : Component
{
    const float AwayTime = 0.15f;

    /// The result of the special practice.
    public enum ClearStatus { Finish, Clear, AllCLear }

    [Layout] readonly SpecialPracticeGauge power = null!, speed = null!, technique = null!;
    [Layout] readonly Text remainTurnCount = null!, words = null!, task = null!;
    [Layout] readonly SpecialPracticeInformation information = null!;
    [Layout] readonly LiveFigure spCharacterStandingImage = null!;
    [Layout] readonly SceneObject practiceMessage = null!, balloon = null!, clearTargetObject = null!;
    [Layout] readonly SuccessNextPracticeDisplay nextPracticeDisplay = null!;

    SuccessEvent? winEpisode;
    /// <summary>
    /// The level when SetNewPartner was called. It isn't updated when the model moves on, and
    /// Passed relies on that.
    /// </summary>
    int levelOnDisplay;

    public ISpecialPractice? Model { get; private set; }

    /// The first explanation points at this object.
    public SceneObject ClearTargetObject => clearTargetObject;

    /// <summary>
    /// With level 2 remembered and the model now at 3, the level was passed. AllClear counts as
    /// passed even if the level is unchanged.
    /// </summary>
    bool Passed => Model != null && (Model.Level != levelOnDisplay || Model.AllClear);

    /// <summary>
    /// AllClear is tested first because Passed is true then, too. Without a model the result is
    /// Finish.
    /// </summary>
    public ClearStatus GetClearStatus() => Model?.AllClear == true ? ClearStatus.AllCLear : Passed ? ClearStatus.Clear : ClearStatus.Finish;

    public void SetNewPartner(ISpecialPractice? practice)
    {
        Model = practice;
        // Without a practice the old texts and figure stay as they are, but Passed is false, so no
        // episode can play.
        if (practice == null) return;
        levelOnDisplay = practice.Level;
        power.Init(practice.PowerClearCount, practice.RequirePowerPoint);
        speed.Init(practice.SpeedClearCount, practice.RequireSpeedPoint);
        technique.Init(practice.TechniqueClearCount, practice.RequireTechniquePoint);
        information.SetInformation(practice);
        ShowTurns(practice);
        // Held until TryPlayWinEpisode, so a later change of level doesn't alter which episode is
        // played.
        winEpisode = SuccessCardManager.I.GetSpecialPracticeClearEpisode();
        spCharacterStandingImage.Person = PersonIds.Of(practice.Model.characterProfileId);
        spCharacterStandingImage.Object.Active = true;
        nextPracticeDisplay.SetNextCharacter();
    }

    /// Updates the view after a day.
    public IEnumerator RefreshPartnerInfo()
    {
        if (Model is not { } now) yield break;
        AudioManager.I.PlaySeWithLoopAndFade(Sound.Gauge);
        // The finally block ends the looping sound even if this coroutine is disposed before the
        // gauges are full.
        try
        {
            // All three are handed to Run before the loop waits for the first, so that the gauges
            // fill together and not one after another.
            Sequence[] runs =
            [
                Run(power.UpdateGauge(now.PowerClearCount, Passed)),
                Run(speed.UpdateGauge(now.SpeedClearCount, Passed)),
                Run(technique.UpdateGauge(now.TechniqueClearCount, Passed)),
            ];
            foreach (var run in runs) yield return run;
        }
        finally { AudioManager.I.StopLoopAndFadeSe(); }
        ShowTurns(now);
    }

    /// Plays the drama that follows a passed level, if there is one.
    /// <param name="asksToSkip">Asks the player first.</param>
    public IEnumerator TryPlayWinEpisode(bool asksToSkip)
    {
        // The episode goes to a local because the next line clears both fields. A second call
        // therefore ends here, and the status is Finish until the next SetNewPartner.
        if (!Passed || winEpisode is not { } episode) yield break;
        (winEpisode, Model) = (null, null);
        // The answer is stored in the episode and read by the next line. Without the question, the
        // value that Skip already has decides.
        if (asksToSkip) yield return SuccessEventSkipDialog.Ask(episode.EpisodeId, plays => episode.Skip = !plays);
        if (!episode.Skip) yield return Run(episode.Play());
    }

    /// Hides her while a picture shows her practicing.
    public void SetAway(bool away) => spCharacterStandingImage.Object.GetOrAdd<Group>().FadeTo(away ? 0 : 1, AwayTime);

    /// <summary>
    /// Switches the whole object, while SetAway only fades it.
    /// </summary>
    public void SetStandingImageDisplayActive(bool active) => spCharacterStandingImage.Object.Active = active;

    /// Shows her explanation or, after the first attempt, what is still missing.
    public void SetPracticeMessageActive(bool active)
    {
        practiceMessage.Active = balloon.Active = active;
        // When hiding, or without a partner, the old texts are left in place.
        if (!active || Model is not { } now) return;
        // A count of 0 means that this is the last turn, which ShowTurns displays as 1.
        task.Value = Localize.I.Get(now.SpecialTurnCount == 0 ? "SuccessPracticeLastTry" : "SuccessPracticeMessage");
        // The description appears only while all three counts are 0. After that, the key of the
        // text ends with the goal that lacks the most points.
        words.Value = now is { PowerClearCount: 0, SpeedClearCount: 0, TechniqueClearCount: 0 } ? now.Description
            : Localize.I.Get($"SuccessPracticeWords{Missing(now)}");
    }

    /// <summary>
    /// With 10 required for each and counts of 4, 7 and 10, the gaps are 6, 3 and 0, so the result
    /// is "Power". The first of equal gaps wins. If nothing is missing the name is empty, and the
    /// caller's key has no ending.
    /// </summary>
    static string Missing(ISpecialPractice now) => new (string Name, int Points)[]
    {
        ("Power", now.RequirePowerPoint - now.PowerClearCount),
        ("Speed", now.RequireSpeedPoint - now.SpeedClearCount),
        ("Technique", now.RequireTechniquePoint - now.TechniqueClearCount),
    }.MaxBy(aim => aim.Points) is { Points: > 0 } most ? most.Name : "";

    /// <summary>
    /// The stored count leaves out the current turn: 0 is shown as 1.
    /// </summary>
    void ShowTurns(ISpecialPractice now) => remainTurnCount.Value = $"{now.SpecialTurnCount + 1}";
}
