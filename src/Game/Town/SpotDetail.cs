using System.Collections;
using Quorvin.Card;
using Quorvin.Dirarorev;
using Quorvin.WanderingSpace;
using SpotCharacterData = Quorvin.TownMap.CharacterAllocator.SpotCharacterData;

namespace Quorvin.TownMap;

/// A place in town with the girls who are there, and the ways to other places.
public sealed class SpotDetail : Component
{
    const string TownMapBGM = "bgm_042", RoomBGM = "bgm_043", AnyPlace = "Town/Rooms/Place";

    /// Moves the room: otherwise a stool in the club room would be beyond the left edge, and the girl on it would be missing.
    const float RoomShift = 20;

    [Layout] readonly SimpleBGController place = null!;
    [Layout] readonly SceneObject roomRoot = null!, touchPrevent = null!;
    [Layout] readonly SpotSelectView spotSelectView = null!;
    [Layout] readonly QuestDetailView questDetailView = null!;
    [Layout] readonly ErrandNote errandNote = null!;
    [Layout] readonly LimitedTransitionController limitedTransitions = null!;

    QuestStepPlayer errands = null!;
    Sequence? errand;
    CharacterWanderingSpace? room;
    IReadOnlyList<SpotCharacterData> people = [];

    /// Null while the map is shown.
    public TownMapSpotData? Spot { get; private set; }

    /// Raised when the player has gone to a place, or back to the map.
    public Action<TownMapSpotData?>? Moved { get; set; }

    // During an errand no other girls appear. After a tap on a girl, the others stay until the player has answered.
    IReadOnlyList<SpotCharacterData> PeopleNow =>
        Spot == null ? [] : touchPrevent.Active || questDetailView.Asks ? people : TownManager.GetSpotCharacterData(Spot.id);

    /// The place shows when a girl will come.
    public bool CountsDown => errandNote.CountsDown;

    protected override void OnCreated()
    {
        errands = new(questDetailView, () =>
        {
            touchPrevent.Active = true;
            spotSelectView.Hide();
        });
        errandNote.Selected = Begin;
        Watch(() => PeopleNow, ShowSpotCharacter);
        Watch(() => questDetailView.Object.Active, asks =>
        {
            // Only one question is open at a time. The buttons to other places are hidden after a press.
            if (spotSelectView.Asks) spotSelectView.Object.Active = !asks;
        });
        Watch(() => QuestOracle.GetNowStep(), _ =>
        {
            if (spotSelectView.Asks) spotSelectView.ShowWays(Spot!);
        });
        Watch(() => CardPlace.InTown, time =>
        {
            place.SetTimeSlot(time);
            room?.SetTimeSlot(time);
        });
    }

    /// <param name="errand">The errand for which the player has come.</param>
    public void Show(TownMapSpotData spot, Model.Master.QuestStep? errand = null)
    {
        if (!touchPrevent.Active) Run(MoveTo(spot, errand));
    }

    /// The action of the back key.
    public void Cancel()
    {
        if (touchPrevent.Active) return;
        if (questDetailView.Asks) questDetailView.Cancel();
        else spotSelectView.Cancel();
    }

    /// <param name="next">Null for the map.</param>
    IEnumerator MoveTo(TownMapSpotData? next, Model.Master.QuestStep? purpose = null)
    {
        touchPrevent.Active = true;
        errand?.Stop();
        yield return limitedTransitions.StartLimitedAnimation(Spot?.id ?? 0, next?.id ?? 0);
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.MapTransition);
        yield return cover.WaitForShown();
        limitedTransitions.SetActiveAll(false);
        questDetailView.Hide();
        spotSelectView.Hide();
        Spot = next;
        touchPrevent.Active = false;
        place.Object.Active = next != null;
        roomRoot.DestroyChildren();
        room = null;
        Moved?.Invoke(next);
        if (next != null) Open();
        PlayMusic();
        if (purpose != null) Begin(purpose);
    }

    void PlayMusic() => AudioManager.I.PlayBgm(HasRoom ? RoomBGM : TownMapBGM, isLoop: true, fade: false);

    bool HasRoom => Spot?.transferSpot == SpotTransferType.WanderingSpace;

    void Open()
    {
        place.Place = Spot!.picture;
        roomRoot.DestroyChildren();
        room = Layouts.Get(HasRoom ? Spot.transferSpotPath : AnyPlace).Copy<CharacterWanderingSpace>(roomRoot);
        room.Get<HorizontalDragMove>()?.Move(RoomShift);
        room.SetTimeSlot(CardPlace.InTown);
        ShowSpotCharacter(PeopleNow);
        Ask();
    }

    void Ask() => spotSelectView.Show(Spot!, TransferSpot);

    void TransferSpot(TownMapSpotData? next)
    {
        if (next?.transferSpot != SpotTransferType.AnotherScene)
        {
            Run(MoveTo(next, next == null ? null : TownManager.GetErrands(next.id).FirstOrDefault(step => step.Valid && step.location == next.id)));
            return;
        }
        // The place may be closed, and then the player stays here.
        Ask();
        SceneUtility.ChangeSceneByPath(next.transferSpotPath);
    }

    void ShowSpotCharacter(IReadOnlyList<SpotCharacterData> now)
    {
        people = now;
        if (Spot != null) errandNote.Show(Spot.id);
        if (!touchPrevent.Active && questDetailView.Asks) questDetailView.Cancel();
        room?.Deploy(people, Begin);
    }

    // The player may choose another girl while the first panel is still open.
    void Begin(Model.Master.QuestStep step)
    {
        if (touchPrevent.Active) return;
        errand?.Stop();
        errand = Run(Play(step));
    }

    IEnumerator Play(Model.Master.QuestStep step)
    {
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        yield return errands.Play(step);
        if (touchPrevent.Active)
        {
            touchPrevent.Active = false;
            if (GoesOnElsewhere)
            {
                errand = null;
                Run(MoveTo(null));
                yield break;
            }
            Open();
        }
        PlayMusic();
    }

    /// The errand continues at another place, which the map shows. Here no girl has an errand.
    bool GoesOnElsewhere => Player.Quest.InProgressQuest != null && !QuestOracle.GetNowStep().Any(step => step.location == Spot!.id);
}
