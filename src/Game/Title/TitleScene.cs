/*
 * Runs the title screen from the logo to the login. SceneStart resets the state and starts
 * StartUp, which goes through the values of Sequence in order: logo, library check, attention
 * notice, animation, ready. The buttons consult that state, so a click does nothing, skips the
 * animation or begins the login depending on how far StartUp has come. The banners are requested
 * beside the animation and appear when they arrive. The other parts of the class use
 * currentTitleAnimation and ChangeScene to restart the title when needed.
 */
using System.Collections;
using System.Globalization;
using Quorvin.PlayProfileVoice;
using R3;

namespace Quorvin.Scene;

/// The first screen of the game, to which it also returns after errors.
[TipsTag("common")]
[SceneManifest("Title", ClearHistory = true, LeftInTutorial = true, LoadingScreenType = LoadingScreen.ScreenType.Opaque)]
public sealed partial class TitleScene : SceneBase<TitleScene>
{
    /// <summary>
    /// The order counts, because WhenAwake compares with &gt;=: AnimationPlaying and Ready let the
    /// support and settings buttons work, the four earlier values don't.
    /// </summary>
    enum Sequence { Initialising, LogoShowing, WaitingForLibraryCheck, AttentionShowing, AnimationPlaying, Ready }

    const string Standby = "Standby", FinishState = "Finish", EndState = "End";

    // Shown once per run of the program.
    static readonly PerWorld<bool> logoViewShownOnce = new(() => false), attentionViewShownOnce = new(() => false);

    [Layout] readonly LogoView logoView = null!;
    [Layout] readonly AttentionView attentionView = null!;
    [Layout] readonly TitleBannerController titleBanner = null!;
    [Layout] readonly Text versionText = null!, userIdText = null!;
    [Layout] readonly Button startButton = null!, supportMenuButton = null!, settingsButton = null!;
    [Layout] readonly SceneObject buttonBlocker = null!, animationRoot = null!, startPlate = null!;

    Sequence sequence;
    /// <summary>
    /// Set by a click during the animation; it ends the wait in StartUp without regard to the
    /// animator's state.
    /// </summary>
    bool skipped;
    /// <summary>
    /// The path shown now, kept so that ProcessLoadHomeAsync can notice that a download has made
    /// another one playable.
    /// </summary>
    string currentTitleAnimation = "";
    SceneObject? titleAnimation;
    Animator titleAnimator = null!;

    public static void ChangeTitleWithClearPlayerModel()
    {
        Player.Clear();
        ChangeScene();
    }

    protected override void OnCreated()
    {
        // BeginAnew sets this id on the way to the tutorial; a return to the title discards it.
        AuthUtil.TempOldUserId = null;
        TakeOverIdentity();
        startButton.OnOneClick(OnStartButton);
        supportMenuButton.OnOneClick(() => WhenAwake(() => TitleSupportMenuDialog.Open()));
        settingsButton.OnOneClick(() => WhenAwake(() => MenuConfigDialog.Open()));
        logoView.Object.Active = !logoViewShownOnce.Value;
    }

    // Another instance of the game may have created the account in the meantime.
    static void TakeOverIdentity()
    {
        // Device information is initialised again only if TakeOver reports true, but the
        // identifier is restored each time.
        if (PrefUtil.TakeOver()) ApplicationBootProcess.InitDeviceInfo();
        AuthUtil.RestoreIdentifier();
    }

    protected override void SceneStart()
    {
        AudioManager.I.StopSe();
        Match.Context.Clear();      // if a match was interrupted, it is over now
        (sequence, skipped) = (Sequence.Initialising, false);
        titleBanner.Hide();
        startPlate.Active = false;
        InitUI();
        Run(StartUp());
    }

    void InitUI()
    {
        versionText.Value = $"Ver: {GameDefine.ApplicationVersion}";
        // An id of 1234567 is shown as "ID: 1,234,567" whatever the device's language. If the id
        // is empty or not a number, the text stays empty.
        userIdText.Value = ulong.TryParse(AuthUtil.GetUserId(), CultureInfo.InvariantCulture, out ulong id)
            ? string.Create(CultureInfo.InvariantCulture, $"ID: {id:#,0}") : "";
    }

    IEnumerator StartUp()
    {
        sequence = Sequence.LogoShowing;
        if (!logoViewShownOnce.Value)
        {
            logoView.Show();
            yield return null;      // the first picture appears without waiting for the voice or the screen behind the logo
            Run(CallCompany());
        }
        // Made active before the wait for the logo, but its timer starts only with Show, after the
        // library check.
        attentionView.Object.Active = !attentionViewShownOnce.Value;
        // Reading ahead uses the time in which the logo is visible. Without a logo this step is
        // left out.
        if (logoView.Object.Active) yield return LimitedTitleAnimation.ReadAhead();
        // Must come before the animator is used below: titleAnimator is null until then.
        PrepareAnimation();
        while (logoView.Object.Active) yield return null;
        // Set only now, when the logo has gone, so a title left earlier shows it again.
        logoViewShownOnce.Value = true;
        sequence = Sequence.WaitingForLibraryCheck;
        yield return CheckLibraries();
        sequence = Sequence.AttentionShowing;
        if (!attentionViewShownOnce.Value)
        {
            attentionView.Show();
            while (!attentionView.IsFadeCompleted) yield return null;
            attentionViewShownOnce.Value = true;
        }
        AudioManager.I.PlayBgm(LimitedTitleAnimation.GetPlayBgmName());
        titleAnimator.SetBool(Standby, true);
        sequence = Sequence.AnimationPlaying;
        RequestTitleBanner();
        // The animator gets a frame to react to Standby before its state is examined.
        yield return null;
        while (!skipped && !titleAnimator.Is(FinishState) && !titleAnimator.Is(EndState)) yield return null;
        startPlate.Active = true;
        sequence = Sequence.Ready;
    }

    static IEnumerator CallCompany()
    {
        yield return Wait.For(AudioManager.I.VoicesRead);
        CompanyVoice.Play();
    }

    void PrepareAnimation()
    {
        currentTitleAnimation = LimitedTitleAnimation.GetPlayableAnimationPath();
        titleAnimation = LimitedTitleAnimation.GetAnimationObject().Copy(animationRoot);
        titleAnimator = titleAnimation.InChildren<Animator>()!;
    }

    static IEnumerator CheckLibraries()
    {
        var check = CrashService.CheckDependencies();
        yield return Wait.For(check);
        // A failed or cancelled check counts like a negative result. The title goes on without the
        // crash service.
        CrashServiceStatus.Initialized = check is { IsCompletedSuccessfully: true, Result: true };
        if (!CrashServiceStatus.Initialized) Log.Error("[TitleScene] The crash service can't work here");
    }

    void WhenAwake(Action action)
    {
        if (sequence >= Sequence.AnimationPlaying) action();
    }

    // The first click only skips the animation.
    void OnStartButton()
    {
        if (sequence == Sequence.AnimationPlaying) SkipBackAnimation();
        else if (sequence == Sequence.Ready) OnTapStart();
    }

    void SkipBackAnimation()
    {
        // Jumps straight to the final state; StartUp then sees the flag and shows the start plate.
        titleAnimator.Play(FinishState);
        skipped = true;
    }

    void RequestTitleBanner()
    {
        // Blocks the buttons until the request succeeds, fails or is cancelled; a new outcome
        // would have to lift the blocker too.
        buttonBlocker.Active = true;
        DataHidingManager.CheckUpdateModel(() => NetworkManager.I.Connect(new(new TitleTask())
        {
            EnableLoadingScreen = false,
            OnSuccess = ShowTitleBanner,
            OnError = error =>
            {
                Log.Error($"The title's banners didn't come: {error.errorMessage}");
                LiftBlocker();
            },
            OnCanceled = LiftBlocker,
        }));
    }

    void LiftBlocker()
    {
        if (this.Alive()) buttonBlocker.Active = false;
    }

    void ShowTitleBanner()
    {
        // The answer may arrive after the title has been left.
        if (!this.Alive()) return;
        LiftBlocker();
        // Banners stay hidden until the tutorial is finished. The check for more than 0 also
        // guarantees the non-null list that SetBanner relies on.
        if (!TutorialData.GetTutorialFinished() || Player.TitleBanner.Data is not { titleBanners.Count: > 0 } banners) return;
        titleBanner.Show();
        titleBanner.SetBanner(banners);
    }

    public override void Mask()
    {
        base.Mask();
        // The animation is a separate copy, so it is hidden here and shown again in Unmask. It is
        // null until PrepareAnimation has run.
        titleAnimation?.Active = false;
    }

    public override void Unmask()
    {
        base.Unmask();
        titleAnimation?.Active = true;
    }

    public override void SceneBackKeyDelegate()
    {
        // The back key is ignored while the attention notice is active; otherwise the game ends
        // only after a yes.
        if (!attentionView.Object.Active) GoodbyeDialog.OpenAsObservable().Where(yes => yes).Subscribe(_ => World.Leave());
    }
}
