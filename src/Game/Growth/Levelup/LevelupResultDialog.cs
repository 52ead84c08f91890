/*
 * Plays the result of a finished training in two phases, and lets the player cut it short. Show
 * fills the dialog with the state before the training and starts the experience bar, whose
 * callbacks raise the shown level and then start ShowGains. ShowGains counts the values up and
 * ends in Finish; Skip jumps to the same Finish from either phase. The field counting tells the
 * phases apart, and the skip button's active state tells whether the result is still playing.
 */
using System.Collections;

namespace Quorvin.Dialog;

/// The result of a training: first the new level, then her values count up one after another. True when the player leads on.
public sealed class LevelupResultDialog : DialogBase<LevelupResultDialog, LevelupResultDialog.Argument, bool>
{
    /// <param name="ComesBack">The training has brought her back into the team.</param>
    /// <param name="Luck">Explains why the gain is higher than predicted.</param>
    public sealed record Argument(Character Before, Character After, bool ComesBack = false, Beginning Beginning = Beginning.Level, string Luck = "");

    /// The point at which the result starts: with the rising level, with the values, or at the end.
    public enum Beginning { Level, Values, End }

    [Layout] readonly MemberCard card = null!;
    [Layout] readonly Image picture = null!;
    [Layout] readonly Text characterName = null!, levelText = null!, maxLevelText = null!, upLevel = null!, words = null!, expForNextLevel = null!;
    [Layout] readonly SceneObject bubble = null!, comebackPlate = null!;
    [Layout] readonly CharacterEvaluation evaluation = null!;
    [Layout] readonly Text evaluationDiff = null!, comeback = null!, luck = null!, limits = null!;
    [Layout] readonly Animator levelFlash = null!;
    [Layout] readonly ExpGaugeAnimation expBar = null!;
    [Layout] readonly GrownValues values = null!;
    [Layout] readonly GrownValue team = null!;
    [Layout] readonly StrongerLineUpTag strongerLineUp = null!;
    [Layout] readonly PotentialEstimated potentials = null!;
    [Layout] readonly Button closeButton = null!, skipAnimation = null!;

    Character before = null!, after = null!;

    bool CanAwaken => after.NextStep == GrowthStep.Awakening;

    /// <summary>
    /// Null while the experience bar runs and again after Finish. In between it holds the sequence
    /// that counts the values up, which Skip has to stop.
    /// </summary>
    Sequence? counting;
    /// <summary>
    /// The level on display, which climbs from the old one during the bar, and the team strength
    /// that later comparisons start from.
    /// </summary>
    int shownLevel, teamBefore;

    /// Lets a worker thread draw her card while the training animation runs.
    public static void Draw(Character girl)
    {
        var place = Layouts.Get($"Dialog/{nameof(LevelupResultDialog)}").Find<Image>("picture");
        place.Picture = PictureOf(girl);
        HeadStart.DrawPictures(place.Object, inactive: true);
    }

    static Picture PictureOf(Character girl) => (girl.SkinCharacter ?? girl.CharacterMaster!).GetCharacterListLargeSprite();

    public override void Load()
    {
        closeButton.OnOneClick(() =>
        {
            // Closes with true before the tab changes. The tab changes only if she can awaken and
            // a training scene exists.
            Close(true);
            if (CanAwaken) CharacterTrainingScene.CurrentInstance?.ChangeViewModeTab(CharacterTrainingScene.ViewModeTab.Awakening);
        });
        skipAnimation.OnOneClick(Skip);
        strongerLineUp.OnLinedUp += () =>
        {
            // OfferPlace has hidden the team's row by now. It returns with the strength of the
            // line-up as it is after the change, still measured against the value from before the
            // training.
            team.Object.Active = true;
            team.Of(teamBefore, Player.Team.StrengthWith()).Begin();
            team.Grow();
        };
    }

    protected override void OnBackEvent()
    {
        // While the result plays, going back only skips to its end. The next time it closes the
        // dialog with false, which does not open the awakening tab.
        if (skipAnimation.Object.Active) Skip();
        else Close(false);
    }

    public override void Show(Argument argument)
    {
        (before, after) = (argument.Before, argument.After);
        (card.Rarity, card.HallOfFame, card.Position) = (after.Rarity, after.isHallOfFame, after.MarkedPosition);
        picture.Picture = PictureOf(after);
        (characterName.Value, maxLevelText.Value) = (after.ProfileMaster?.FullName ?? "", $"/{after.GetMaxLevel()}");
        (shownLevel, levelText.Value) = (before.level, $"{before.level}");
        // These stay hidden until ShowGains or Finish has something to put in them.
        foreach (var gain in new[] { upLevel, evaluationDiff, limits, expForNextLevel }) gain.Object.Active = false;
        bubble.Active = comebackPlate.Active = false;
        (luck.Value, luck.Object.Active) = (argument.Luck, argument.Luck != "");
        evaluation.Init(before);
        potentials.InitChanges(before, after);
        // Has to be decided before Values is read below, because the team's row belongs to Values
        // only while it is active.
        team.Object.Active = after.IsInTeamOrder();
        int strength = Player.Team.StrengthWith(after);
        // For a girl who comes back, compares with the team that the player remembers, not with the one without her.
        teamBefore = argument.ComesBack ? strength : Player.Team.StrengthWith(before);
        // The team's row gets its two numbers before Begin runs over the values, since it is the
        // last of them.
        if (team.Object.Active) team.Of(teamBefore, strength);
        strongerLineUp.Object.Active = false;
        comeback.Value = argument.ComesBack ? Localize.I.Format("LevelUpComeback", after.ProfileMaster?.CardName) : "";
        foreach (var value in Values) value.Begin();
        closeButton.Object.Active = false;
        skipAnimation.Object.Active = true;
        AudioManager.I.PlaySe(Sound.Gauge);
        // The button names what it leads to: a plain confirmation if she cannot awaken, otherwise
        // one of two awakening labels, depending on whether she is an SSR.
        closeButton.Object.Find<Text>("label").Value = Localize.I.Get(!CanAwaken ? "Ok" : after.Rarity == RarityEnum.SSR
            ? "AwakeningStartUR" : "AwakeningStart");
        // The second callback is where counting stops being null, so Skip can tell whether the bar
        // still has to be completed.
        expBar.Play(before, after, PassLevel, () => counting = Run(ShowGains()));
        if (argument.Beginning == Beginning.Values) expBar.Complete();
        // Skip needs everything above to be set up, so it comes last. It leaves the dialog in the
        // same state as a press on the skip button.
        if (argument.Beginning == Beginning.End) Skip();
    }

    /// The strength of the team comes last.
    IEnumerable<GrownValue> Values => team.Object.Active ? values.Between(before, after).Append(team) : values.Between(before, after);

    void PassLevel()
    {
        // The comparison uses the level before the increment, so the voice plays for the first
        // level alone. From level 10, the first call finds 10, speaks and shows 11; the second
        // finds 11 and just shows 12.
        if (shownLevel++ == before.level) AudioManager.I.PlayVoiceProfile(after.CharacterProfileId, AudioManager.LeapVoice, withDucking: false);
        ShowLevel(shownLevel);
    }

    void ShowLevel(int level)
    {
        levelText.Value = $"{level}";
        levelFlash.Play("Flash");
    }

    IEnumerator ShowGains()
    {
        // Catches up if the bar has ended without passing each level, so that the final level is
        // on display before the values count.
        if (after.level != shownLevel) ShowLevel(after.level);
        ShowGain(upLevel, after.level - before.level);
        // The list is taken once, because the loop pauses between the rows. Five rows take 0.6
        // seconds, and Finish follows 0.3 seconds later.
        foreach (var value in Values.ToList())
        {
            value.Grow();
            yield return Wait.Seconds(0.12f);
        }
        yield return Wait.Seconds(0.3f);
        Finish();
    }

    void Skip()
    {
        // Without a sequence the bar is still running and is completed first. If that starts the
        // counting, the next line stops it again, so Finish does not run a second time from
        // ShowGains.
        if (counting == null) expBar.Complete();
        counting?.Stop();
        foreach (var value in Values) value.End();
        Finish();
    }

    void Finish()
    {
        // Reached from the end of ShowGains or from Skip. Everything below sets final values, so
        // it does not matter how far the counting had come.
        counting = null;
        // Shown when the number of excesses has grown, for example from 2 to 3. The text then
        // describes the difference, not the total.
        limits.Object.Active = after.Excesses.Count() > before.Excesses.Count();
        limits.Value = limits.Object.Active
            ? $"{Localize.I.Get("TrainingBreaksLimit")}  {(after.Excesses - before.Excesses).WordsFor(after)}" : "";
        potentials.SetEstimate(after.Potential);
        ShowGain(evaluationDiff, Scene.Order.EvaluationRankCalculator.EvaluationScoreDiff(before, after));
        evaluation.Init(after);
        expForNextLevel.Object.Active = true;
        expForNextLevel.Value = new LevelProgress(after, 0).Words;
        // The choice of voice reads the active state of limits, so it has to follow the lines that
        // set it.
        Speak(limits.Object.Active ? [AudioManager.BeyondVoice] : [AudioManager.ThanksVoice, AudioManager.LeapVoice]);
        comebackPlate.Active = comeback.Value != "";
        // A girl who has just come back gets her plate instead of the offer of a place.
        if (!comebackPlate.Active) Run(OfferPlace());
        // From here on, the back key closes the dialog instead of skipping.
        skipAnimation.Object.Active = false;
        closeButton.Object.Active = true;
    }

    /// She is now better than a starter, but the team gains only if she replaces her.
    IEnumerator OfferPlace()
    {
        yield return strongerLineUp.CompareWith(after);
        // The offer takes the place of the team's row. OnLinedUp brings the row back if the player
        // accepts.
        if (strongerLineUp.Object.Active) team.Object.Active = false;
    }

    void Speak(string[] voices)
    {
        string voice = AudioManager.I.PickVoice(after.CharacterProfileId, voices);
        AudioManager.I.PlayVoiceProfile(after.CharacterProfileId, voice, withDucking: false);
        // A voice without a written line leaves the text empty, and the bubble stays hidden.
        words.Value = AudioManager.I.ProfileLine(after.CharacterProfileId, voice)?.Text ?? "";
        bubble.Active = words.Value != "";
    }

    static void ShowGain(Text text, int gain)
    {
        // A gain of zero or less hides the text, so the plus sign never stands before a negative
        // number on display.
        text.Object.Active = gain > 0;
        text.Value = $"+{gain:N0}";
    }
}
