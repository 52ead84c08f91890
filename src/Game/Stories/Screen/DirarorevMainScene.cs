/*
 * Connects the buttons and overlays of a drama with DirarorevManager, which runs the script.
 * SceneStart resets the screen, covers it and asks the manager for the first step; the manager's
 * side then uses the public methods to fade, show rewards and restore the reading mode. The
 * reading mode lives in a FastForwardStatus that is shared with the scene parameter. A skip goes
 * through ConfirmSkipAll and SkipAll, with a detour through the rewards if they are still due, and
 * ends in InternalProcessEnd.
 */
using System.Collections;
using Quorvin.Dirarorev;
using Quorvin.Dirarorev.Data;
using SkiaSharp;

namespace Quorvin.Scene;

/// The screen for all dramas. It opens on top of the one that has started them.
[SceneManifest("DirarorevMain", IgnoreHistory = true, Fades = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class DirarorevMainScene : SceneBase<DirarorevMainScene, DirarorevParameter>
{
    [Layout] readonly ImageEffects effects = null!;
    [Layout] readonly Button ButtonAutoTap = null!, ButtonAutoTapOff = null!, ButtonFastForward = null!, ButtonLog = null!, ButtonFullSkip = null!;
    [Layout] readonly Shape imageFadeFullScreen = null!;
    [Layout] readonly Text fastForwardLabel = null!;
    [Layout] readonly Image before = null!;
    [Layout] readonly SceneObject controls = null!, PromptAnimation = null!;
    [Layout] readonly EpisodeTitle episodeTitle = null!;
    [Layout] readonly Group words = null!;

    /// Seconds between the taps that lead through the rewards of a skipped drama. Each display takes two.
    const float RewardTime = 0.7f;

    FastForwardStatus fastForward = new();
    /// <summary>
    /// The question about skipping is open. It keeps a second press from opening another.
    /// </summary>
    bool asking;

    [Layout] public DirarorevSelectorDefault ComponentDirarorevSelectorDefault { get; private set; } = null!;
    [Layout] public FoldableMenu foldableMenu { get; private set; } = null!;
    [Layout] public DirarorevRewardManager rewardManager { get; private set; } = null!;

    /// A text is visible, and the player hasn't hidden it.
    public bool ShowsWords => words.Alpha > 0 && words.Object.InChildren<MessageWindow>() != null;

    public DirarorevParameter? SceneParameter { get; private set; }

    /// Plays a drama over the current screen, and completes when that is visible again.
    public static IEnumerator PlayOver(DirarorevParameter drama)
    {
        var below = SceneManager.I.CurrentScene;
        ChangeScene(drama, SceneOption.Additive);
        // The frame passes before the first test, because the screen below could still be the
        // current one right after the request, and the loop would end at once.
        do yield return null;
        while (SceneManager.I.Requesting || SceneManager.I.CurrentScene != below);
    }

    /// The back key does nothing, so that the player doesn't leave a story by accident.
    public override void SceneBackKeyDelegate() { }

    protected override void OnCreated()
    {
        ButtonFastForward.OnOneClick(() =>
        {
            ChangeFastForwardSpeed();
            // If reading was manual, EnforceAutoMode switches it on and applies the new speed
            // itself. If it was on already, the speed still has to be passed to the manager.
            if (!EnforceAutoMode()) FastForward2AutoTapAndSkip();
        });
        ButtonAutoTap.OnOneClick(() => SwitchFastForward(false));
        ButtonAutoTapOff.OnOneClick(() => SwitchFastForward(true));
        ButtonLog.OnOneClick(OpenLog);
        ButtonFullSkip.OnOneClick(ConfirmSkipAll);
        // The skip button depends on whether a choice is open, so it is set again whenever the
        // selector appears or disappears.
        Watch(() => ComponentDirarorevSelectorDefault.Object.Active, _ => SetSkipAllButton());
    }

    protected override void SceneStart(DirarorevParameter? argument)
    {
        SceneParameter = argument ?? new();
        // A missing status is created and stored in the parameter too. Both fields then point to
        // the same object, and what the player changes here stays with the parameter.
        fastForward = SceneParameter.FastForward ??= new();
        episodeTitle.Show(SceneParameter.File);
        rewardManager.SceneParameter = SceneParameter;
        rewardManager.AllOff();
        HideControls();
        SetFoldableMenu();
        SetSkipAllButton();
        SetImageEffectsDisabled();
        // Has to come before Cover, which looks at whether the held picture is active to choose
        // what fades.
        if (!SceneParameter.WhiteAtStart) HoldLastScreen();
        Cover(SceneParameter.WhiteAtStart ? SKColors.White : SKColors.Black);
        // False means that the script couldn't be started. The dialog that follows then ends the
        // drama.
        if (!DirarorevManager.I!.FirstStepAtStart(this, SceneParameter.File, SceneParameter.DownloadEnabled, SceneParameter.FinishCallback))
            ChangeSceneOnError();
    }

    /// The last screen stays visible until the story fades in, instead of a black screen.
    void HoldLastScreen()
    {
        if (Picture.OfLastFrame() is not { } frame) return;
        before.Picture = frame;
        before.Object.Active = true;
    }

    /// Covers the whole drama with a color. The buttons fade with the picture, so that they are never on an empty screen.
    public void Cover(SKColor color)
    {
        // Alpha 51 gives a share of 0.2: the held picture is at 0.2 and the controls are at 0.8.
        float share = color.Alpha / 255f;
        controls.Get<Group>()!.Alpha = 1 - share;
        // While the last screen is held, it fades out in place of the color, which would otherwise
        // hide it.
        imageFadeFullScreen.Color = before.Object.Active ? SKColors.Transparent : color;
        before.Get<Group>()!.Alpha = share;
        // Once nothing is covered any more, the held picture is released, and later calls fade
        // with the plain color.
        if (share > 0) return;
        before.Object.Active = false;
        before.Picture = null;
    }

    public void HideControls() => controls.Active = PromptAnimation.Active = false;

    /// <summary>
    /// The bar starts open if automatic reading is on, so that the button to stop it is in view.
    /// </summary>
    public void SetFoldableMenu() => foldableMenu.Init(!fastForward.IsInProcess);

    /// The player can't skip while she is asked something.
    void SetSkipAllButton()
    {
        ButtonFullSkip.OpenUnless(ComponentDirarorevSelectorDefault.Object.Active ? "DramaAnswerFirst" : null);
        // Comes after OpenUnless and can only take the permission away: a button that is closed
        // during a choice stays closed. A missing parameter counts as permission.
        ButtonFullSkip.Interactable &= SceneParameter is null or { EnableSkipAll: true };
    }

    public void SetImageEffectsDisabled() => effects.Clear();
    public void SetImageEffectEnabled(string target, bool value, float blur, float bloom) => effects.Set(target, value, blur, bloom);

    /// Whether the training run has rewards to show.
    public void ShowRewards(bool backgroundActive)
    {
        rewardManager.SceneParameter = SceneParameter;
        // Leaves before SetInput, because only the end of the reward sequence would switch it
        // back.
        if (!rewardManager.Exists()) return;
        DirarorevManager.I!.SetInput(true);
        rewardManager.Show(backgroundActive);
    }

    public void InactivateAllObjects() => rewardManager.AllOff();

    /// <summary>
    /// While the story is being skipped, the prompt stays hidden whatever the script asks for.
    /// </summary>
    public void SetPromptActiveOnTheScene(bool value) => PromptAnimation.Active = value && DirarorevManager.I is { SkipAllStatus: false };

    /// There is one button to start automatic reading, and another to stop it. Meanwhile the backlog is disabled.
    public void ToggleAutoTapButton()
    {
        // The names are the reverse of what a click does: ButtonAutoTap is visible while automatic
        // reading is on and stops it, and ButtonAutoTapOff starts it.
        ButtonAutoTap.Object.Active = fastForward.IsInProcess;
        ButtonAutoTapOff.Object.Active = !fastForward.IsInProcess;
        SetButtonLogEnabled(!fastForward.IsInProcess);
    }

    public void SetButtonLogEnabled(bool value)
    {
        ButtonLog.OpenUnless(value ? null : "DramaLogAfterAuto");
        // A drama without a log keeps the button disabled even when reading is manual.
        ButtonLog.Interactable &= SceneParameter is { Log: not null };
    }

    public void ChangeFastForwardSpeed()
    {
        // Goes up by one and wraps from the highest speed to the lowest. The label counts from
        // one, so speed 0 reads "×1".
        fastForward.Speed = fastForward.Speed == FastForwardStatus.SpeedMax ? FastForwardStatus.SpeedMin : fastForward.Speed + 1;
        UpdateFastForwardSpeedButtons();
    }

    void UpdateFastForwardSpeedButtons() => fastForwardLabel.Value = $"×{fastForward.Speed + 1}";

    void SwitchFastForward(bool on)
    {
        FastForward2AutoTapAndSkip(on);
        ToggleAutoTapButton();
    }

    public void FastForward2AutoTapAndSkip() => FastForward2AutoTapAndSkip(fastForward.IsInProcess);

    public void FastForward2AutoTapAndSkip(bool value)
    {
        fastForward.IsInProcess = value;
        // Speed 0 reads on by automatic taps, and higher speeds skip. With value true and speed 1,
        // the interval is X2, automatic taps are off and skipping is on. With value false both are
        // off, whatever the speed.
        bool skips = value && fastForward.Speed > 0;
        if (fastForward.Speed == 1) DirarorevManager.I!.SetSkipAllIntervalX2();
        else DirarorevManager.I!.SetSkipAllIntervalX3();
        EmulateAutoTap(value && !skips);
        EmulateSkip(skips);
    }

    public void EmulateAutoTap(bool value) => DirarorevManager.I!.AutoTapStatus = value;

    public void EmulateSkip(bool value)
    {
        // Sounds and voices of the current line would otherwise go on over the lines that are
        // skipped.
        if (value) StopSounds();
        DirarorevManager.I!.SkipAllStatus = value;
        DirarorevManager.DoSkipAll(value);
    }

    static void StopSounds()
    {
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
    }

    /// Called at the start and after each choice.
    public void ApplyFastForward()
    {
        // SceneStart has hidden the controls; from here on they are visible, and buttons, label
        // and manager follow the stored status again.
        controls.Active = true;
        FastForward2AutoTapAndSkip();
        UpdateFastForwardSpeedButtons();
        ToggleAutoTapButton();
    }

    /// True when it was off.
    public bool EnforceAutoMode()
    {
        if (fastForward.IsInProcess) return false;
        SwitchFastForward(true);
        return true;
    }

    /// <summary>
    /// The state of this button also serves as a flag: AskToSkip doesn't pause the drama while it
    /// is disabled.
    /// </summary>
    public void SetFastForwardButtonNotActive() => ButtonFastForward.Interactable = false;
    public bool AreAllFastForwardButtonsNotActive() => !ButtonFastForward.Interactable;

    public void OpenLog()
    {
        // The wheel calls this as well, without a click on the button, so the button's state is
        // checked here.
        if (ButtonLog.Interactable && SceneParameter?.Log is { } log) Run(ShowLog(log));
    }

    IEnumerator ShowLog(EpisodeLog log)
    {
        foldableMenu.Object.Active = false;
        yield return DirarorevLogDialog.Ask(log);
        foldableMenu.Object.Active = true;
    }

    /// No confirmation for stories that can be read again.
    public void ConfirmSkipAll()
    {
        // Without a parameter there is no question either.
        if (SceneParameter is not { PlaysOnce: true }) SkipAll();
        else if (!asking) Run(AskToSkip());
    }

    void SkipAll()
    {
        StopSounds();
        // Once the rewards have been shown, IsDue is false and the drama ends directly.
        if (rewardManager.IsDue) Run(EndWithRewards());
        else DirarorevManager.I!.InternalProcessEnd();
    }

    /// The rewards are shown even if the player skips the drama.
    IEnumerator EndWithRewards()
    {
        // The script must not go on behind the rewards, and an open choice or text would cover
        // them.
        DirarorevManager.Pause();
        ComponentDirarorevSelectorDefault.Object.Active = false;
        foreach (var text in Object.AllInChildren<TextController>()) text.Object.Active = false;
        ShowRewards(backgroundActive: true);
        HideControls();
        while (rewardManager.IsPlaying)
        {
            // A display needs 0.6 seconds of rest before it can be left, less than the 0.7 between
            // taps. For the points, the tap at 0.7 seconds skips the animation and the one at 1.4
            // leads on.
            yield return Wait.Seconds(RewardTime);
            rewardManager.Press();
        }
        DirarorevManager.I!.InternalProcessEnd();
    }

    IEnumerator AskToSkip()
    {
        // Remembers whether the pause is made here. A drama that was paused before, as during a
        // choice, must not be resumed when the player cancels.
        bool pauses = !DirarorevManager.IsPaused() && !AreAllFastForwardButtonsNotActive();
        bool skip = false;
        asking = true;
        if (pauses) DirarorevManager.Pause();
        yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("SkipDirarorevTitle"),
            description = Localize.I.Get("SkipDirarorevOnceBody"),
            okButton = new() { text = Localize.I.Get("SkipDirarorevConfirm"), color = OkCancelDialog.ButtonColor.Yellow },
        }, yes => skip = yes);
        asking = false;
        if (skip) SkipAll();
        else if (pauses) DirarorevManager.Resume();
    }

    public void ChangeSceneOnError() => EndAfter("DirarorevScriptNotFoundTitle", "DirarorevScriptNotFoundMessage");
    public void ResourceDownloadOnError() => EndAfter("DirarorevDownloadErrorTitle", "DirarorevDownloadErrorMessage");

    /// <summary>
    /// The drama ends only after the player has closed the dialog. The manager may be gone by then,
    /// and in that case nothing happens.
    /// </summary>
    static void EndAfter(string title, string message) =>
        DialogUtil.ShowOkDialog(Localize.I.Get(title), Localize.I.Get(message), () => DirarorevManager.I?.InternalProcessEnd());
}
