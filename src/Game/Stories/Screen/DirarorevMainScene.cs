using System.Collections;
using Quorvin.Dirarorev;
using Quorvin.Dirarorev.Data;
using SkiaSharp;

namespace Quorvin.Scene;

/// The screen on which every drama plays, over the one that has started it.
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

    /// Of each of them, until it goes on by itself.
    const float RewardTime = 1.6f;

    FastForwardStatus fastForward = new();
    bool asking;

    [Layout] public DirarorevSelectorDefault ComponentDirarorevSelectorDefault { get; private set; } = null!;
    [Layout] public FoldableMenu foldableMenu { get; private set; } = null!;
    [Layout] public DirarorevRewardManager rewardManager { get; private set; } = null!;

    /// Words stand on the stage, and the player hasn't hidden them.
    public bool ShowsWords => words.Alpha > 0 && words.Object.InChildren<MessageWindow>() != null;

    public DirarorevParameter? SceneParameter { get; private set; }

    /// Plays a drama over the present screen, and ends when that is to be seen again.
    public static IEnumerator PlayOver(DirarorevParameter drama)
    {
        var below = SceneManager.I.CurrentScene;
        ChangeScene(drama, SceneOption.Additive);
        do yield return null;
        while (SceneManager.I.Requesting || SceneManager.I.CurrentScene != below);
    }

    /// Nobody leaves a story by accident.
    public override void SceneBackKeyDelegate() { }

    protected override void OnCreated()
    {
        ButtonFastForward.OnOneClick(() =>
        {
            ChangeFastForwardSpeed();
            if (!EnforceAutoMode()) FastForward2AutoTapAndSkip();
        });
        ButtonAutoTap.OnOneClick(() => SwitchFastForward(false));
        ButtonAutoTapOff.OnOneClick(() => SwitchFastForward(true));
        ButtonLog.OnOneClick(OpenLog);
        ButtonFullSkip.OnOneClick(ConfirmSkipAll);
        Watch(() => ComponentDirarorevSelectorDefault.Object.Active, _ => SetSkipAllButton());
    }

    protected override void SceneStart(DirarorevParameter? argument)
    {
        SceneParameter = argument ?? new();
        fastForward = SceneParameter.FastForward ??= new();
        episodeTitle.Show(SceneParameter.File);
        rewardManager.SceneParameter = SceneParameter;
        rewardManager.AllOff();
        HideControls();
        SetFoldableMenu();
        SetSkipAllButton();
        SetImageEffectsDisabled();
        if (!SceneParameter.WhiteAtStart) HoldLastScreen();
        Cover(SceneParameter.WhiteAtStart ? SKColors.White : SKColors.Black);
        if (!DirarorevManager.I!.FirstStepAtStart(this, SceneParameter.File, SceneParameter.DownloadEnabled, SceneParameter.FinishCallback))
            ChangeSceneOnError();
    }

    /// Nobody waits before a black screen: the last one stays until the story fades in.
    void HoldLastScreen()
    {
        if (Picture.OfLastFrame() is not { } frame) return;
        before.Picture = frame;
        before.Object.Active = true;
    }

    /// Lays a colour over the whole drama. The buttons go and come with the picture, so that they never stand on an empty screen.
    public void Cover(SKColor colour)
    {
        float share = colour.Alpha / 255f;
        controls.Get<Group>()!.Alpha = 1 - share;
        imageFadeFullScreen.Colour = before.Object.Active ? SKColors.Transparent : colour;
        before.Get<Group>()!.Alpha = share;
        if (share > 0) return;
        before.Object.Active = false;
        before.Picture = null;
    }

    public void HideControls() => controls.Active = PromptAnimation.Active = false;

    public void SetFoldableMenu() => foldableMenu.Init(!fastForward.IsInProcess);

    /// Whoever is asked something answers first.
    void SetSkipAllButton()
    {
        ButtonFullSkip.OpenUnless(ComponentDirarorevSelectorDefault.Object.Active ? "DramaAnswerFirst" : null);
        ButtonFullSkip.Interactable &= SceneParameter is null or { EnableSkipAll: true };
    }

    public void SetImageEffectsDisabled() => effects.Clear();
    public void SetImageEffectEnabled(string target, bool value, float blur, float bloom) => effects.Set(target, value, blur, bloom);

    /// Whether the training run brings anything that can be shown.
    public void ShowRewards(bool backgroundActive)
    {
        rewardManager.SceneParameter = SceneParameter;
        if (!rewardManager.Exists()) return;
        DirarorevManager.I!.SetInput(true);
        rewardManager.Show(backgroundActive);
    }

    public void InactivateAllObjects() => rewardManager.AllOff();

    public void SetPromptActiveOnTheScene(bool value) => PromptAnimation.Active = value && DirarorevManager.I is { SkipAllStatus: false };

    /// One button for "reads on by itself", another while it does. The backlog is closed meanwhile.
    public void ToggleAutoTapButton()
    {
        ButtonAutoTap.Object.Active = fastForward.IsInProcess;
        ButtonAutoTapOff.Object.Active = !fastForward.IsInProcess;
        SetButtonLogEnabled(!fastForward.IsInProcess);
    }

    public void SetButtonLogEnabled(bool value)
    {
        ButtonLog.OpenUnless(value ? null : "DramaLogAfterAuto");
        ButtonLog.Interactable &= SceneParameter is { Log: not null };
    }

    public void ChangeFastForwardSpeed()
    {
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
        bool skips = value && fastForward.Speed > 0;
        if (fastForward.Speed == 1) DirarorevManager.I!.SetSkipAllIntervalX2();
        else DirarorevManager.I!.SetSkipAllIntervalX3();
        EmulateAutoTap(value && !skips);
        EmulateSkip(skips);
    }

    public void EmulateAutoTap(bool value) => DirarorevManager.I!.AutoTapStatus = value;

    public void EmulateSkip(bool value)
    {
        if (value) StopSounds();
        DirarorevManager.I!.SkipAllStatus = value;
        DirarorevManager.DoSkipAll(value);
    }

    static void StopSounds()
    {
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
    }

    /// At the start, and when a choice has been made.
    public void ApplyFastForward()
    {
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

    public void SetFastForwardButtonNotActive() => ButtonFastForward.Interactable = false;
    public bool AreAllFastForwardButtonsNotActive() => !ButtonFastForward.Interactable;

    public void OpenLog()
    {
        if (ButtonLog.Interactable && SceneParameter?.Log is { } log) Run(ShowLog(log));
    }

    IEnumerator ShowLog(EpisodeLog log)
    {
        foldableMenu.Object.Active = false;
        yield return DirarorevLogDialog.Ask(log);
        foldableMenu.Object.Active = true;
    }

    /// What can be read again needs no question.
    public void ConfirmSkipAll()
    {
        if (SceneParameter is not { PlaysOnce: true }) SkipAll();
        else if (!asking) Run(AskToSkip());
    }

    void SkipAll()
    {
        StopSounds();
        if (rewardManager.IsDue) Run(EndWithRewards());
        else DirarorevManager.I!.InternalProcessEnd();
    }

    /// Whoever doesn't want to hear it still wants to know what it has brought.
    IEnumerator EndWithRewards()
    {
        DirarorevManager.Pause();
        ComponentDirarorevSelectorDefault.Object.Active = false;
        foreach (var text in Object.AllInChildren<TextController>()) text.Object.Active = false;
        ShowRewards(backgroundActive: true);
        HideControls();
        while (rewardManager.IsPlaying)
        {
            yield return Wait.Seconds(RewardTime);
            rewardManager.Press();
        }
        DirarorevManager.I!.InternalProcessEnd();
    }

    IEnumerator AskToSkip()
    {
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

    static void EndAfter(string title, string message) =>
        DialogUtil.ShowOkDialog(Localize.I.Get(title), Localize.I.Get(message), () => DirarorevManager.I?.InternalProcessEnd());
}
