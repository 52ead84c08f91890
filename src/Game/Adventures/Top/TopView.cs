using Quorvin.Adventure;
using Quorvin.Scene.OrivelleAdventure.Logic;
using Quorvin.Tutorial;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// The cover of the diary. Before a journey it lies closed, and a tap opens it.
public sealed class TopView : Component, IOrivelleAdventureView
{
    const int GuidePages = 3;

    [Layout] readonly Button mapButton = null!, albumButton = null!, shopButton = null!, guideButton = null!, tapToStartButton = null!, openButton = null!;
    [Layout] readonly Text shopButtonPointText = null!, rewardAchievementRateText = null!, endingAchievementRateText = null!;
    [Layout] readonly List<SceneObject> hideObjectsOnLogoMode = [];
    [Layout] readonly Image logo = null!;
    [Layout] readonly GameStartButton gameStartButton = null!;

    protected override void OnCreated()
    {
        logo.Picture = Picture.Find(Localize.I.Get("JourneyLogo"));
        mapButton.OnOneClick(() => World.Sequences.Run(TopViewTransitionHelper.TransitionToChartCheckView()));
        albumButton.OnOneClick(() => World.Sequences.Run(TopViewTransitionHelper.TransitionToAlbumView()));
        shopButton.OnOneClick(() => AdventureShopDialog.Ask(Player.Adventure.Current!.adventureId, _ => RefreshShopPoint()));
        guideButton.OnOneClick(() => ShowGuide(true));
        tapToStartButton.OnOneClick(InitUi);
        openButton.OnOneClick(InitUi);
    }

    public void Enter() => Object.Active = true;
    public void Exit() => Object.Active = false;

    public void Init(AdventureDetail detail)
    {
        rewardAchievementRateText.Value = $"{detail.rewardAchievementRate}%";
        endingAchievementRateText.Value = $"{detail.endingAchievementRate}%";
        gameStartButton.Init();
        if (AdventureStateConverter.Convert(detail.state) == AdventureState.SetUp) StartWithLogoOnly();
        else InitUi();
    }

    public void StartWithLogoOnly() => Open(false);

    public void InitUi()
    {
        Open(true);
        RefreshShopPoint();
        ShowGuide(false);
        Run(EndingCompleteRewardHelper.ReceiveIfAvailable());
    }

    void Open(bool open)
    {
        hideObjectsOnLogoMode.ForEach(part => part.Active = open);
        tapToStartButton.Object.Active = !open;
    }

    public void RefreshShopPoint() => shopButtonPointText.Value = $"{AdventureManager.I.ShopPoint}";

    public static void ShowGuide(bool force) => AdventureGuide.Show(TutorialTipsType.AdventureFirstEntry, "adventureFirstEntry", GuidePages, force);
}
