using System.Collections;
using Quorvin.Characters;

namespace Quorvin.SuccessCardGame.UI;

/// The special practice with one partner: its aims, and she herself.
public sealed class SpecialPracticePartner : Component
{
    const float AwayTime = 0.15f;

    /// How it has ended.
    public enum ClearStatus { Finish, Clear, AllCLear }

    [Layout] readonly SpecialPracticeGauge power = null!, speed = null!, technique = null!;
    [Layout] readonly Text remainTurnCount = null!, words = null!;
    [Layout] readonly SpecialPracticeInformation information = null!;
    [Layout] readonly LiveFigure spCharacterStandingImage = null!;
    [Layout] readonly SceneObject practiceMessage = null!, balloon = null!, clearTargetObject = null!;
    [Layout] readonly SuccessNextPracticeDisplay nextPracticeDisplay = null!;

    SuccessEvent? winEpisode;
    int levelOnDisplay;

    public ISpecialPractice? Model { get; private set; }

    /// The first explanation points there.
    public SceneObject ClearTargetObject => clearTargetObject;

    bool Passed => Model != null && (Model.Level != levelOnDisplay || Model.AllClear);

    public ClearStatus GetClearStatus() => Model?.AllClear == true ? ClearStatus.AllCLear : Passed ? ClearStatus.Clear : ClearStatus.Finish;

    public void SetNewPartner(ISpecialPractice? practice)
    {
        Model = practice;
        if (practice == null) return;
        levelOnDisplay = practice.Level;
        power.Init(practice.PowerClearCount, practice.RequirePowerPoint);
        speed.Init(practice.SpeedClearCount, practice.RequireSpeedPoint);
        technique.Init(practice.TechniqueClearCount, practice.RequireTechniquePoint);
        information.SetInformation(practice);
        ShowTurns(practice);
        winEpisode = SuccessCardManager.I.GetSpecialPracticeClearEpisode();
        spCharacterStandingImage.Person = PersonIds.Of(practice.Model.characterProfileId);
        spCharacterStandingImage.Object.Active = true;
        nextPracticeDisplay.SetNextCharacter();
    }

    /// Shows what the last day has brought.
    public IEnumerator RefreshPartnerInfo()
    {
        if (Model is not { } now) yield break;
        AudioManager.I.PlaySeWithLoopAndFade(Sound.Gauge);
        try
        {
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

    /// The drama that follows a passed level, when there is one.
    /// <param name="asksToSkip">The player is asked first.</param>
    public IEnumerator TryPlayWinEpisode(bool asksToSkip)
    {
        if (!Passed || SuccessCardManager.I.Paid(winEpisode) is not { } episode) yield break;
        (winEpisode, Model) = (null, null);
        if (asksToSkip) yield return SuccessEventSkipDialog.Ask(episode.EpisodeId, plays => episode.Skip = !plays);
        if (!episode.Skip) yield return Run(episode.Play());
    }

    /// Nobody stands there while a picture shows her at practice.
    public void SetAway(bool away) => spCharacterStandingImage.Object.GetOrAdd<Group>().FadeTo(away ? 0 : 1, AwayTime);

    public void SetStandingImageDisplayActive(bool active) => spCharacterStandingImage.Object.Active = active;

    /// She says what it is about, and after the first try what is still missing.
    public void SetPracticeMessageActive(bool active)
    {
        practiceMessage.Active = balloon.Active = active;
        if (!active || Model is not { } now) return;
        words.Value = now is { PowerClearCount: 0, SpeedClearCount: 0, TechniqueClearCount: 0 } ? now.Description
            : Localize.I.Get($"SuccessPracticeWords{Missing(now)}");
    }

    static string Missing(ISpecialPractice now) => new (string Name, int Points)[]
    {
        ("Power", now.RequirePowerPoint - now.PowerClearCount),
        ("Speed", now.RequireSpeedPoint - now.SpeedClearCount),
        ("Technique", now.RequireTechniquePoint - now.TechniqueClearCount),
    }.MaxBy(aim => aim.Points) is { Points: > 0 } most ? most.Name : "";

    void ShowTurns(ISpecialPractice now) => remainTurnCount.Value = $"{now.SpecialTurnCount + 1}";
}
