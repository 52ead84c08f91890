using System.Collections;
using Quorvin.Characters;
using Quorvin.Model;
using Quorvin.Scene.CharacterPortalDetail;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene;

/// Everything about one girl. She stands on the left; the menu on the right makes way for the view that is opened from it.
[TipsTag("common")]
[SceneManifest("CharacterPortalDetail", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed partial class CharacterPortalDetailScene : SceneBase<CharacterPortalDetailScene, CharacterPortalDetailScene.Argument>
{
    const string Greeting = "voice_003";

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly Animator uiAnimator = null!;
    [Layout] readonly ProfileNoteView profileNoteView = null!;
    [Layout] readonly PortalMenu menu = null!;
    [Layout] readonly List<TemplatePathPresenter> viewPresenters = [];
    [Layout] readonly SceneObject touchPrevent = null!;
    [Layout] readonly CharacterDetailSwipeController swipeController = null!;
    [Layout] readonly CharacterVoiceText voiceText = null!;

    Argument? argument;
    Sequence? switching;

    /// The balloon of the girl. Whatever a view lets her say stands there, and her face goes with it.
    public CharacterVoiceText VoiceText => voiceText;

    int ProfileId => argument?.ProfileId ?? 0;

    PortalViewBase? CurrentView => viewPresenters.Select(presenter => presenter.GetContent<PortalViewBase>()).FirstOrDefault(view => view is { Object.ActiveInTree: true });

    public ViewMode CurrentViewMode => CurrentView?.ViewMode ?? ViewMode.Menu;

    protected override void OnCreated()
    {
        uiAnimator.SetBool("Active", true);
        menu.Chosen = SwitchView;
        swipeController.OnChangePageAction = ReloadCharacter;
        foreach (var presenter in viewPresenters)
            presenter.GetContent<PortalViewBase>(view =>
            {
                view.SetHeader(commonHeader);
                presenter.Object.Active = false;
            });
    }

    protected override void SceneStart(Argument? argument)
    {
        var wanted = argument ?? new(Character.DEFAULT_CHARACTER_PROFILE_ID);
        if (wanted.CharacterProfile?.IsPlayableByCategory() != true) wanted = wanted with { ProfileId = Character.DEFAULT_CHARACTER_PROFILE_ID };
        if (AnalyticsServiceStatus.Initialized) AnalyticsService.LogEvent("PortalDetail", "ProfileId", $"{wanted.ProfileId}");
        if (wanted.ProfileList != null)
        {
            SetProfileViews(wanted);
            return;
        }
        var profiles = new PortalProfilesTask();
        NetworkManager.I.Connect(new(profiles)
        {
            OnSuccess = () => SetProfileViews(wanted with
            {
                ValidateProfileList = profiles.PortalProfilesResponse,
                ProfileList = PortalCategories.Of(wanted.CharacterProfile!.category, profiles.PortalProfilesResponse),
            }),
        });
    }

    /// What has grown on her trust board is seen at once.
    public override void Unmask()
    {
        base.Unmask();
        if (argument == null) return;
        profileNoteView.Set(ProfileId);
        AskForMissions();
        menu.CountNews(ProfileId);
    }
}
