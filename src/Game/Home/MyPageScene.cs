using System.Collections;
using Quorvin.Scene.MyPage;
using Quorvin.Scene.MyPage.EasterEgg;
using R3;

namespace Quorvin.Scene;

/// The home screen: a girl greets the player, and all other screens are reached from here.
[TipsTag("common")]
[SceneManifest("MyPage", ClearHistory = true)]
public sealed partial class MyPageScene : SceneBase<MyPageScene>
{
    const string UIAnimationKey = "Hide", UIStateNameIn = "In", UIStateNameOut = "Out";

    // The next screen may start before the slide animation is complete.
    const float EnoughOfTheSlide = 0.7f;

    // The duration of the slide plus half a second; longer while the pointer doesn't move.
    const float SchoolRests = 0.85f, SchoolRestsLonger = 5;

    [Layout] readonly MyPageCharacterViewer situationImageView = null!;
    [Layout] readonly BirthdayJackPlayer birthdayJackPlayer = null!;
    [Layout] readonly SceneObject situationImageUiRoot = null!, touchPrevent = null!, adventure = null!, ground = null!, footer = null!,
        schoolButton = null!;
    [Layout] readonly HomeRoom room = null!;
    [Layout] readonly Column events = null!;
    [Layout] readonly StarHeader starHeader = null!;
    [Layout] readonly HeaderStarAnimations starAnimations = null!;
    [Layout] readonly Animator animator = null!;
    [Layout] readonly Toggle homeTab = null!;
    [Layout] readonly string spotBgmId = "", cardBgmId = "";

    /// The home screen is still loading.
    bool sceneInitialize;

    /// The day for which the home screen was loaded.
    DateTime day;

    /// The birthday visitors were removed because another screen opened.
    bool isPlayingBirthdayJackAnimation;

    bool UIHidden => animator.GetBool(UIAnimationKey);

    bool IsIdle => day != default && !sceneInitialize && !touchPrevent.Active && !UIHidden && IsInFront();

    /// No dialog covers the home screen, and no change of screen has begun.
    bool IsInFront() => DialogManager.FrontDialog == null && SceneManager.I is { Requesting: false } scenes && scenes.CurrentScene == this;

    protected override void OnCreated()
    {
        animator.SetBool(UIAnimationKey, true);
        touchPrevent.Active = false;
        // The button appears in the place of the back button: a second click there must not trigger it.
        Watch(() => UIHidden, hidden =>
        {
            schoolButton.Active = false;
            if (!hidden) Run(WakeSchoolButton());
        });
        // The menu is available only on the home screen.
        Watch(() => DialogManager.FrontDialog is GlobalMenuDialog, open => homeTab.IsOn = !open);
        // A new day brings stamps, missions and free scouting, even if the game was left open overnight.
        Watch(() => IsIdle && TimeManager.ToGameDate(TimeManager.Now) > day, isOver =>
        {
            if (isOver) ChangeScene();
        });
    }

    IEnumerator WakeSchoolButton()
    {
        yield return Wait.Seconds(SchoolRests);
        var (place, end) = (World.Pointer.Position, World.Time + SchoolRestsLonger);
        while (World.Time < end && World.Pointer.Position == place) yield return null;
        schoolButton.Active = !UIHidden;
    }

    protected override void SceneStart()
    {
        // On a later visit the girls are shown at once, and the rest when the server has answered.
        if (Player.Mypage.Data != null && !SettingManager.MyPageSituationCardOn) SetCardActive(false);
        Run(InitializeSequence());
    }

    static void Offer(string title, string words, Action accepted) =>
        OkCancelDialog.ShowSimpleDialog(Localize.I.Get(title), Localize.I.Get(words)).Where(yes => yes).Subscribe(_ => accepted());

    public override void SceneBackKeyDelegate()
    {
        if (touchPrevent.Active || BirthdayJackPlayer.BlockBackKey) return;
        if (screenButton.Object.Active) ShowControls();
        else Offer("Confirm", "ConfirmReturnTitle", () => TitleScene.ChangeScene());
    }

    public override void Mask()
    {
        base.Mask();
        if (birthdayJackPlayer.IsPlayedLoopAnimation)
        {
            isPlayingBirthdayJackAnimation = true;
            birthdayJackPlayer.Clear();
        }
        AudioManager.I.StopVoice();
    }

    public override void Unmask()
    {
        base.Unmask();
        if (sceneInitialize) return;
        if (isPlayingBirthdayJackAnimation) Run(birthdayJackPlayer.Play());
        isPlayingBirthdayJackAnimation = false;
        ShowBadges();
        side.Ask();
        animator.SetBool(UIAnimationKey, false);
        situationImageView.ShowControls(true);
    }

    /// Does nothing when the controls are already in place.
    void StartMovement(bool isHide, Action callback)
    {
        if (isHide != UIHidden) Run(MovementAnimation(isHide, callback));
    }

    IEnumerator MovementAnimation(bool isHide, Action callback)
    {
        animator.SetBool(UIAnimationKey, isHide);
        situationImageView.ShowControls(!isHide);
        touchPrevent.Active = true;
        yield return animator.WaitFor(isHide ? UIStateNameOut : UIStateNameIn, EnoughOfTheSlide);
        touchPrevent.Active = false;
        callback();
    }

    void TogglePlayBgm(bool isSituationImage) => AudioManager.I.PlayBgm(isSituationImage ? cardBgmId : spotBgmId, isLoop: true, fade: false);
}
