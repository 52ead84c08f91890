/*
 * Links the pins on the map, the detail panel and the errand notes. A tap on a pin runs Follow,
 * which picks the place, and then SwitchSpot, which changes the scene or opens the panel. The
 * panel reports each move through Moved, which keeps the argument and the visibility of the map in
 * step with it. Watchers renew the rest when the quest, the step or the time changes.
 */
using Quorvin.Card;
using Quorvin.Dirarorev;
using Quorvin.Seasons;
using Quorvin.TownMap;
using R3;

namespace Quorvin.Scene;

/// The town with a pin for each place. The places open above the map.
[TipsTag("common")]
[SceneManifest("TownMap", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TownMapScene : SceneBase<TownMapScene, TownMapScene.Argument>
{
    /// The argument is updated, so that the player comes back to the same place.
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
        // Null stands for no open place: the map appears again and the argument forgets the place,
        // so a later start with it stays on the map.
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
            // The pattern fails for null as well, so the button is hidden without a quest and
            // during a highlighted one.
            resetButton.Object.Active = quest is { IsHighLight: false };
        });
        // The available errands change with the time, the day, and every step.
        Watch(() => QuestOracle.GetNowStep(), _ =>
        {
            spots.ForEach(spot => spot.Refresh());
            nextErrand.ShowForTown();
        });
        // No other errand starts before the current one has ended.
        Watch(() => Player.Quest.InProgressQuest != null || nextErrand.CountsDown || spotDetail.CountsDown || CharacterAllocator.MinutesLeft == null,
            counts => othersCome.Active = !counts);
        Watch(() => CardPlace.InTown, background.SetTimeSlot);
        background.Place = $"town-map-{TimeOfYear.NameOf(TimeOfYear.Now)}";
        foreach (var side in surroundings) side.Picture = PlacePictures.MapOf($"town-map-{side.Object.Name}");
    }

    protected override void SceneStart(Argument? argument)
    {
        // A start without an argument keeps the current one, so Spot can be read in either case.
        this.argument = argument ?? this.argument;
        if (this.argument.Spot is { } spot) SwitchSpot(spot);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToTownMap);
    }

    /// A pin also marks errands in all places that belong to it, and leads straight to the girl.
    void Follow(TownMapSpotData pin)
    {
        // MaxBy gives null for a pin without errands, and then the pin itself opens, as it does if
        // the errand's place is unknown or not accessible. An errand that is not valid still leads
        // to its room but is not handed on.
        var errand = TownManager.GetErrands(pin.id).MaxBy(step => step.HighlightStep);
        if (errand != null && TownMapSpotLibrary.GetById(errand.location) is { Accessible: true } room) SwitchSpot(room, errand.Valid ? errand : null);
        else SwitchSpot(pin);
    }

    void SwitchSpot(TownMapSpotData spot, Model.Master.QuestStep? errand = null)
    {
        // The scene change is checked first and drops the errand. A transit spot is replaced by
        // its target; if that is null, nothing opens.
        if (spot.transferSpot == SpotTransferType.AnotherScene) SceneUtility.ChangeSceneByPath(spot.transferSpotPath);
        else if ((spot.IsTransitSpot ? spot.TransitTarget : spot) is { } target) spotDetail.Show(target, errand);
    }

    void OnClickReset() => OkCancelDialog.ShowYesNoDialog(Localize.I.Get("QuestResetConfirmTitle"), Localize.I.Get("QuestResetConfirmBody")).Where(yes => yes)
        .Subscribe(_ => Run(QuestOracle.Reset(() => { })));

    public override void SceneBackKeyDelegate()
    {
        // The first press closes the open place, and only a press on the bare map leaves the
        // scene.
        if (spotDetail.Spot != null) spotDetail.Cancel();
        else base.SceneBackKeyDelegate();
    }
}
