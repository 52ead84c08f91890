using Quorvin.Scene.MyPage;
using Quorvin.Scene.MyPage.EasterEgg;
using R3;

namespace Quorvin.Scene;

/// The ways out of home.
public sealed partial class MyPageScene
{
    [Layout] readonly AnnouncementButton announcementButton = null!;
    [Layout] readonly PresentButton presentButton = null!;
    [Layout] readonly MyPageCampaignMissionButton campaignMissionButton = null!;
    [Layout] readonly MyPageGrowthMissionButton growthMissionButton = null!;
    [Layout] readonly Button characterPortalButton = null!, broadcasterButton = null!;
    [Layout] readonly Button gameButton = null!, drillButton = null!, orivelleStoryButton = null!, townMapButton = null!, scoutButton = null!;
    [Layout] readonly Button fullScreenButton = null!, screenButton = null!, switchButton = null!;
    [Layout] readonly Toggle characterMenuButton = null!, trainingTab = null!, matchTab = null!, scoutTab = null!, shopButtons = null!, menuButton = null!;

    /// What the club doesn't offer yet. Whoever builds it takes its door from here and leads on in <see cref="BindDoors"/>.
    Component[] NotOpenYet =>
    [
        presentButton, campaignMissionButton, growthMissionButton, characterPortalButton, broadcasterButton,
        gameButton, drillButton, orivelleStoryButton, townMapButton, scoutButton,
        trainingTab, matchTab, scoutTab, shopButtons,
    ];

    void Init()
    {
        foreach (var door in NotOpenYet) door.Object.Add<ClosedDoor>();
        // Nobody else is there to greet a new player.
        if (!SettingManager.MyPageSituationCardChosen) SettingManager.MyPageSituationCardOn = true;
        SetCardActive(SettingManager.MyPageSituationCardOn || BirthdayJackPlayer.EnableMyPageSwitch);
        situationImageView.Init();
        ShowBadges();
        BindDoors();
        TogglePlayBgm(situationImageView.activeInHierarchy);
    }

    void BindDoors()
    {
        announcementButton.OnOneClick(() => StartMovement(true, () =>
        {
            CrashService.LogEvent("AnnouncementLog", "From", "Home");
            AnnouncementScene.ChangeScene(new() { showAfterAuthContent = true, isNextSceneMyPage = true, isPreviousSceneMyPage = true }, SceneOption.Additive);
        }));
        Own(characterMenuButton.Changes.Where(chosen => chosen).Subscribe(_ => CharacterMenuScene.ChangeScene()));
        Own(menuButton.Changes.Where(chosen => chosen).Subscribe(_ => OtherScene.ChangeScene()));
        screenButton.Object.Active = false;
        fullScreenButton.OnOneClick(() => StartMovement(true, () =>
        {
            screenButton.Object.Active = true;
            situationImageUiRoot.Active = false;
        }));
        screenButton.OnOneClick(() =>
        {
            if (situationImageView.activeInHierarchy) situationImageView.PlayVoice();
            StartMovement(false, () =>
            {
                screenButton.Object.Active = false;
                situationImageUiRoot.Active = situationImageView.activeInHierarchy;
            });
        });
        switchButton.OnOneClick(() =>
        {
            bool shown = !situationImageView.activeInHierarchy;
            SetCardActive(shown);
            SettingManager.MyPageSituationCardOn = shown;
            if (shown) situationImageView.PlayVoice();
            TogglePlayBgm(shown);
        });
    }

    void ShowBadges()
    {
        announcementButton.UpdateCount();
        presentButton.UpdateCount();
        growthMissionButton.Set();
        campaignMissionButton.Setup();
    }

    void SetCardActive(bool active)
    {
        situationImageView.SetActive(active);
        birthdayJackPlayer.SetActive(active);
        situationImageUiRoot.Active = active;
    }
}
