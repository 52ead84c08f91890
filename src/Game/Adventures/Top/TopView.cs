/*
 * Shows achievement rates, remaining time and shop points, and leads to the chart, the album, the
 * shop and the guide. Enter and Exit only toggle visibility; the contents come from Init, which
 * OrivelleAdventureScene calls once the journey detail has arrived. Init expects AdventureManager
 * and Player.Adventure.Current to be filled by then.
 */
using Quorvin.Adventure;
using Quorvin.Scene.OrivelleAdventure.Logic;
using Quorvin.Tutorial;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// The cover of the diary, with everything that can be done before a journey.
public sealed class TopView : Component, IOrivelleAdventureView
{
    const int GuidePages = 3;

    [Layout] readonly Button mapButton = null!, albumButton = null!, shopButton = null!, guideButton = null!;
    [Layout] readonly Text shopButtonPointText = null!, rewardAchievementRateText = null!, endingAchievementRateText = null!, until = null!;
    [Layout] readonly Image logo = null!;
    [Layout] readonly GameStartButton gameStartButton = null!;

    protected override void OnCreated()
    {
        logo.Picture = Picture.Find(Localize.I.Get("JourneyLogo"));
        mapButton.OnOneClick(() => World.Sequences.Run(TopViewTransitionHelper.TransitionToChartCheckView()));
        albumButton.OnOneClick(() => World.Sequences.Run(TopViewTransitionHelper.TransitionToAlbumView()));
        // The answer is ignored, since the shop closes with true in any case; the points are read
        // again because a purchase may have lowered them.
        shopButton.OnOneClick(() => AdventureShopDialog.Ask(Player.Adventure.Current!.adventureId, _ => RefreshShopPoint()));
        guideButton.OnOneClick(() => ShowGuide(true));
    }

    public void Enter() => Object.Active = true;
    public void Exit() => Object.Active = false;

    public void Init(AdventureDetail detail)
    {
        rewardAchievementRateText.Value = $"{detail.rewardAchievementRate}%";
        endingAchievementRateText.Value = $"{detail.endingAchievementRate}%";
        until.Value = EventEnd.Until(Player.Adventure.Current!.EndAt);
        gameStartButton.Init();
        RefreshShopPoint();
        // Not forced here, unlike the guide button, which passes true to ask for the guide
        // regardless.
        ShowGuide(false);
        Run(EndingCompleteRewardHelper.ReceiveIfAvailable());
    }

    /// <summary>
    /// Zero or less leaves the text empty; 1500 is written with a group separator.
    /// </summary>
    public void RefreshShopPoint() => shopButtonPointText.Value = AdventureManager.I.ShopPoint is > 0 and var points ? $"{points:N0}" : "";

    public static void ShowGuide(bool force) => AdventureGuide.Show(TutorialTipsType.AdventureFirstEntry, "adventureFirstEntry", GuidePages, force);
}
