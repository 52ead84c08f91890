using Quorvin.Card;
using Quorvin.Dirarorev;
using Quorvin.Seasons;
using Quorvin.TownMap;
using R3;

namespace Quorvin.Scene;

/// The town, with a pin for each place. A place opens above the map.
[TipsTag("common")]
[SceneManifest("TownMap", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TownMapScene : SceneBase<TownMapScene, TownMapScene.Argument>
{
    /// It follows the player, so that she comes back to where she was.
    public sealed class Argument
    {
        public TownMapSpotData? Spot { get; set; }
    }

    [Layout] readonly List<Spot> spots = [];
    [Layout] readonly SpotDetail spotDetail = null!;
    [Layout] readonly SceneObject map = null!, othersCome = null!, story = null!;
    [Layout] readonly Text storyTitle = null!;
    [Layout] readonly SimpleBGController background = null!;
    [Layout] readonly List<Image> surroundings = [];
    [Layout] readonly Button resetButton = null!, logButton = null!;
    [Layout] readonly ErrandNote nextErrand = null!;

    Argument argument = new();

    protected override void OnCreated()
    {
        spots.ForEach(spot => spot.SelectAction = Follow);
        spotDetail.Moved = spot =>
        {
            argument.Spot = spot;
            map.Active = spot == null;
        };
        resetButton.OnOneClick(OnClickReset);
        logButton.OnOneClick(() => SkitLogDialog.Open());
        Watch(() => Player.Quest.InProgressQuest, quest =>
        {
            logButton.Object.Active = story.Active = quest != null;
            storyTitle.Value = Localize.I.Format("TownInStory", quest?.Title);
            resetButton.Object.Active = quest is { IsHighLight: false };
        });
        // The errands that can begin change with the time, with the day, and with each step.
        Watch(() => QuestOracle.GetNowStep(), _ =>
        {
            spots.ForEach(spot => spot.Refresh());
            nextErrand.ShowForTown();
        });
        // Nobody else comes with an errand before the one that has begun is over.
        Watch(() => Player.Quest.InProgressQuest != null || nextErrand.CountsDown || spotDetail.CountsDown || CharacterAllocator.MinutesLeft == null,
            counts => othersCome.Active = !counts);
        Watch(() => CardPlace.InTown, background.SetTimeSlot);
        background.Place = $"town-map-{TimeOfYear.NameOf(TimeOfYear.Now)}";
        foreach (var side in surroundings) side.Picture = PlacePictures.MapOf($"town-map-{side.Object.Name}");
    }

    protected override void SceneStart(Argument? argument)
    {
        this.argument = argument ?? this.argument;
        if (this.argument.Spot is { } spot) SwitchSpot(spot);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToTownMap);
    }

    /// A pin tells of the errands in all that belongs to its place, and leads straight to whoever waits there.
    void Follow(TownMapSpotData pin)
    {
        var errand = TownManager.GetErrands(pin.id).MaxBy(step => step.HighlightStep);
        if (errand != null && TownMapSpotLibrary.GetById(errand.location) is { Accessible: true } room) SwitchSpot(room, errand.Valid ? errand : null);
        else SwitchSpot(pin);
    }

    void SwitchSpot(TownMapSpotData spot, Model.Master.QuestStep? errand = null)
    {
        if (spot.transferSpot == SpotTransferType.AnotherScene) SceneUtility.ChangeSceneByPath(spot.transferSpotPath);
        else if ((spot.IsTransitSpot ? spot.TransitTarget : spot) is { } target) spotDetail.Show(target, errand);
    }

    void OnClickReset() => OkCancelDialog.ShowYesNoDialog(Localize.I.Get("QuestResetConfirmTitle"), Localize.I.Get("QuestResetConfirmBody")).Where(yes => yes)
        .Subscribe(_ => Run(QuestOracle.Reset(() => { })));

    public override void SceneBackKeyDelegate()
    {
        if (spotDetail.Spot != null) spotDetail.Cancel();
        else base.SceneBackKeyDelegate();
    }
}
