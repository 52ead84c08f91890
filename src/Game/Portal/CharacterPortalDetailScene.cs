/*
 * Runs one girl's page. SceneStart settles which girl to show and fetches the profile lists if the
 * argument has none; SetProfileViews then fills the note, the swipe views and the menu and asks
 * the server for her stories, voices and missions. A swipe repeats this through ReloadCharacter.
 * SwitchView changes between the menu and the views by running Switch, which blocks touches until
 * it ends. The argument holds the current girl and view and is shared by all these steps, while
 * the asked and answered fields tie the page to its newest request.
 */
using System.Collections;
using Quorvin.Scene.CharacterPortalDetail;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene;

/// Everything about one girl. She stands on the left; the views that are opened from the menu replace it.
[TipsTag("common")]
[SceneManifest("CharacterPortalDetail", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterPortalDetailScene : SceneBase<CharacterPortalDetailScene, CharacterPortalDetailScene.Argument>
{
    public enum ViewMode { Menu, Story, Voice, Mission, Recommend, TownMap }

    /// The girls to whom the player can swipe. Null loads the girls of the portal. The argument is updated, so that the player comes back to the same girl.
    public sealed record Argument(int ProfileId, ViewMode ViewMode = ViewMode.Menu)
    {
        public int ProfileId { get; set; } = ProfileId;
        public ViewMode ViewMode { get; set; } = ViewMode;
        public List<CharacterProfile>? ProfileList { get; set; }
        public PortalProfiles? ValidateProfileList { get; set; }

        /// The back button leads to the archive, not to her page.
        public bool ComeFromStoryListCharacter { get; init; }

        public CharacterProfile? CharacterProfile => Master.CharacterProfile.Get(ProfileId);
        /// <summary>
        /// False as well when a caller passes only ProfileList, because ValidateProfileList is
        /// filled together with it only when SceneStart fetches both.
        /// </summary>
        public bool ValidateProfile => ValidateProfileList?.Validate(ProfileId) == true;
    }

    const string Greeting = "voice_003";

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly Animator uiAnimator = null!;
    [Layout] readonly ProfileNoteView profileNoteView = null!;
    [Layout] readonly PortalMenu menu = null!;
    [Layout] readonly List<TemplatePathPresenter> viewPresenters = [];
    [Layout] readonly SceneObject touchPrevent = null!;
    [Layout] readonly CharacterDetailSwipeController swipeController = null!;
    [Layout] readonly CharacterVoiceText voiceText = null!;

    Argument argument = new(Character.DefaultCharacterProfileId);
    Sequence? switching;
    /// <summary>
    /// The mood last passed on to the middle girl. OnFrame calls Look only when the balloon's mood
    /// differs from it, so a face that a tap has chosen lasts until the mood changes.
    /// </summary>
    Mood? mood;
    int asked;
    bool answered;

    /// The girl's speech balloon. All views show her lines there, and her face follows them.
    public CharacterVoiceText VoiceText => voiceText;

    /// <summary>
    /// Found from what is active in the tree and not kept in a field. Null means that the menu is
    /// showing.
    /// </summary>
    PortalViewBase? CurrentView =>
        viewPresenters.Select(presenter => presenter.GetContent<PortalViewBase>()).FirstOrDefault(view => view is { Object.ActiveInTree: true });

    public ViewMode CurrentViewMode => CurrentView?.ViewMode ?? ViewMode.Menu;

    protected override void OnCreated()
    {
        uiAnimator.SetBool("Active", true);
        menu.Chosen = SwitchView;
        swipeController.OnChangePageAction = ReloadCharacter;
        swipeController.OnTapped = voice =>
        {
            voiceText.ContainsAndShowProfileVoiceText(argument.ProfileId, voice);
            mood = voiceText.Mood;      // she has the right face already
        };
        foreach (var presenter in viewPresenters)
            presenter.GetContent<PortalViewBase>(view =>
            {
                view.SetHeader(commonHeader);
                // With its presenter off, no view counts as CurrentView, so the page starts in
                // menu mode.
                presenter.Object.Active = false;
            });
    }

    protected override void SceneStart(Argument? argument)
    {
        // Without an argument the page goes on with the one it has, which is the last girl and
        // view, or the default girl on a first visit.
        this.argument = argument ??= this.argument;
        // Must come before the request: its callback reads the category of CharacterProfile
        // without a null check. An unknown girl, or one who isn't playable, is replaced by the
        // default one.
        if (argument.CharacterProfile?.IsPlayableByCategory() != true) argument.ProfileId = Character.DefaultCharacterProfileId;
        CrashService.LogEvent("PortalDetail", "ProfileId", $"{argument.ProfileId}");
        if (argument.ProfileList != null) SetProfileViews();
        else
        {
            var profiles = new PortalProfilesTask();
            NetworkManager.I.Connect(new(profiles)
            {
                OnSuccess = () =>
                {
                    argument.ValidateProfileList = profiles.PortalProfilesResponse ?? new();
                    // Only girls of the same category can be reached by swiping.
                    argument.ProfileList = argument.ValidateProfileList.OfCategory(argument.CharacterProfile!.category);
                    SetProfileViews();
                },
            });
        }
    }

    /// Shows changes on her trust board at once.
    public override void Unmask()
    {
        base.Unmask();
        // She may have changed while another scene was on top. AskForNews gets no follow-up here,
        // so the view stays as it is and she doesn't greet again.
        profileNoteView.Set(argument.ProfileId);
        AskForNews();
    }

    /// Her voice stops when the player leaves the page.
    public override void OnSceneChange() => AudioManager.I.StopVoice();

    void ReloadCharacter(int profileId)
    {
        argument.ProfileId = profileId;
        SetProfileViews();
    }

    void SetProfileViews()
    {
        int id = argument.ProfileId;
        AudioManager.I.StopVoice();
        voiceText.Hide();
        profileNoteView.Set(id);
        swipeController.SetCharacterViews(id, argument.ProfileList!);
        menu.Show(id, hasVoices: argument.CharacterProfile?.category == PortalProfiles.OwnSchool || argument.ValidateProfile);
        AskForNews(() =>
        {
            // SwitchView sets swiping itself. If the right view is open already, swiping has to be
            // turned on here, because the swipe controller starts with it off.
            if (argument.ViewMode != CurrentViewMode) SwitchView(argument.ViewMode);
            else swipeController.SetSwipeEnable(true);
            Greet();
        });
    }

    /// Only the newest answer counts: an older one may be about another girl.
    void AskForNews(Action? then = null)
    {
        int question = ++asked;
        answered = false;
        NetworkManager.I.ConnectParallel(new(new CharacterStoryCharactersTask(argument.ProfileId), new CharacterVoiceTask(argument.ProfileId),
            new MissionSheetTask(MissionSheet.Category.Character))
        {
            EnableLoadingScreen = false,
            OnSuccess = () =>
            {
                // After two quick swipes asked is 2, so the answer to question 1 is dropped and
                // its follow-up never runs. The second check covers an answer that arrives when
                // the page is gone.
                if (question != asked || !Object.Alive()) return;
                answered = true;
                menu.CountNews();
                then?.Invoke();
            },
        });
    }

    void Greet()
    {
        voiceText.ContainsAndShowProfileVoiceText(argument.ProfileId, Greeting);
        AudioManager.I.PlayVoiceProfile(argument.ProfileId, Greeting, withDucking: false);
    }

    protected override void OnFrame()
    {
        // Read again in each frame, because a swipe puts another view in the middle.
        var girl = swipeController.CenterCharacterView;
        if (mood != voiceText.Mood) girl.Look(mood = voiceText.Mood);
        girl.Speak(mood != null);
    }

    public void SwitchView(ViewMode mode)
    {
        // A request during a running switch is dropped, not queued, and leaves argument.ViewMode
        // as it was.
        if (switching is { Done: false }) return;
        argument.ViewMode = mode;
        swipeController.SetSwipeEnable(mode == ViewMode.Menu);
        switching = Run(Switch(mode));
    }

    // The current view closes before the next one opens.
    IEnumerator Switch(ViewMode mode)
    {
        // Also makes SceneBackKeyDelegate ignore the back key until the switch is over.
        touchPrevent.Active = true;
        if (CurrentView is { } open)
        {
            yield return Wait.For(open.Close);
            // From here on CurrentView no longer finds this view.
            open.Object.Parent!.Active = false;
        }
        if (mode == ViewMode.Menu)
        {
            menu.CountNews();
            // Not waited for, unlike the way out below, so touches work again while the menu is
            // still coming in.
            SetMenuActive(true);
        }
        else
        {
            // From one view straight to another the menu is out already, and there is no animation
            // to wait for.
            if (uiAnimator.GetBool("Active")) yield return SetMenuActive(false);
            while (!answered) yield return null;        // the view needs the server's answer
            if (viewPresenters.Find(presenter => presenter.GetContent<PortalViewBase>()?.ViewMode == mode) is { } presenter)
            {
                presenter.Object.Active = true;
                presenter.GetContent<PortalViewBase>()!.Show(argument.ProfileId);
            }
        }
        touchPrevent.Active = false;
    }

    IWait SetMenuActive(bool active)
    {
        // Set only on the way in, because a view puts its own title in the header when it is
        // shown.
        if (active) commonHeader.SetTitle("CharacterPortalDetailTitle");
        uiAnimator.SetBool("Active", active);
        return uiAnimator.WaitFor(active ? "In" : "Out", 0.9f);
    }

    public override void SceneBackKeyDelegate()
    {
        if (touchPrevent.Active) return;
        // The order matters: a view that handles the key itself goes first, then the way back to
        // the archive, then the menu, then the portal. A player who came from the archive
        // therefore returns there even from an open view, without passing the menu.
        if (CurrentView is { EnableSceneBackKeyDelegate: true } view) view.SceneBackKeyDelegate();
        else if (argument.ComeFromStoryListCharacter) StoryListCharacterScene.ChangeScene();
        else if (CurrentViewMode != ViewMode.Menu) SwitchView(ViewMode.Menu);
        else CharacterPortalTopScene.ChangeScene(new(argument.ProfileId));
    }
}
