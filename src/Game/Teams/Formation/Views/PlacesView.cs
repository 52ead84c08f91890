using Quorvin.Scene.OrderFormation.Logic;
using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.Scene.OrderFormation.UI;

/// A view with a place for each of its cells of the line-up. Its icons can be dragged between them, and a tap looks for
/// somebody else. A view that derives from it says which cell a place shows.
public abstract class PlacesView : Component, IOrderFormationView, IAttentionModeUpdated
{
    static readonly ViewInformation ReplaceInformation =
        new(ViewType.ReplaceList, ViewType.Formation, ViewType.BenchMemberSideBar) { HeaderTitleKey = "OrderSelectTitle" };

    readonly Dictionary<PositionUnit, OrderCharacterIcon> icons = [];
    (TeamCharacter? Target, TeamCharacter? Moving, bool Replacing) marked;

    [Layout] readonly SceneObject iconTemplate = null!;

    /// Lies above all places, so that no icon is covered by one.
    [Layout] readonly SceneObject iconParent = null!;

    /// Views with a row for each place have the mark there.
    [Layout] readonly SceneObject? captainIcon;

    protected abstract ViewType Type { get; }

    protected IReadOnlyDictionary<PositionUnit, OrderCharacterIcon> Icons => icons;

    /// Who is being dragged, or has been chosen before it is known for which place.
    public TeamCharacter? Moving => DragDropUnit.UnitInDrag is { } unit ? unit.CharacterInformation : this.Draft.ReplaceBefore == null
        ? this.Draft.ReplaceAfter : null;

    (TeamCharacter?, TeamCharacter?, bool) Marks => (this.Draft.ReplaceBefore, Moving, Replacing);

    bool Replacing => this.LineUpScreen?.CheckViewActive(ViewType.ReplaceList) == true;

    /// Null when the line-up has none for this place.
    protected abstract TeamCharacter? CellOf(PositionUnit unit);

    protected virtual bool IsOpen(PositionUnit unit) => true;

    public virtual void Enter() => Get<ViewMovingController>()!.Enter();
    public virtual void Exit() => Get<ViewMovingController>()!.Exit();

    protected override void OnCreated()
    {
        foreach (var unit in Object.AllInChildren<PositionUnit>(inactive: true))
        {
            var icon = icons[unit] = iconTemplate.Copy<OrderCharacterIcon>(iconParent, $"{unit.Object.Name}Icon");
            (icon.Rect.Size, icon.Rect.ScreenPosition) = (unit.Rect.Size, unit.Rect.ScreenPosition);
            icon.DragAndDropUnit!.Seat = unit.Get<Button>();
            unit.Object.GetOrAdd<DragDropUnit>().Occupant = icon.DragAndDropUnit;
            icon.Object.Active = false;
            unit.OnClick = () => OnTapPlace(unit);
            icon.Button.OnOneClick(() => OnTapCharacterIcon(icon));
            icon.DragAndDropUnit.IsAbleToDragStart = _ =>
            {
                icon.IsSelected = false;        // whoever was chosen can be dragged, too
                return true;
            };
            foreach (var place in (ReadOnlySpan<DragDropUnit>)[unit.Object.GetOrAdd<DragDropUnit>(), icon.DragAndDropUnit!])
            {
                place.RootView = Type;
                place.OnDropReceive = dragged => OnDrop(dragged, place);
                place.OnDragStart = () => LookForOthers(place.CharacterInformation);
                place.OnDragEnd = () => LookForOthers(null);
            }
            var receiver = icon.Object.GetOrAdd<DragDropUnitPointerEnterReceiver>();
            receiver.OnPointerEnter = dragged => Compare(dragged, icon);
            receiver.OnPointerExit = StopComparing;
        }
    }

    public virtual void Reload()
    {
        foreach (var (unit, icon) in icons)
        {
            unit.Init(IsOpen(unit));
            var cell = CellOf(unit);
            var place = unit.Get<DragDropUnit>()!;
            (place.EmptyUnitInformation, place.Enabled) = (cell, unit.Unlocked);
            // The keys stay at the place, whoever covers it.
            bool focused = World.Focus.Current is { } focus && (focus == place.Get<Button>() || focus == icon.Button);
            icon.Object.Active = cell?.Character != null;
            if (focused) World.Focus.Set(icon.Object.Active ? icon.Button : place.Get<Button>(), World.Focus.ByKeyboard);
            if (cell?.Character == null) continue;
            icon.HideThumbnailMask();
            icon.Set(cell);
        }
        SetCaptain(this.Draft.EditingCaptainId);
        ShowFrames();
    }

    public void OnAttentionModeChanged(AttentionParameterMode attentionMode)
    {
        foreach (var icon in icons.Values) icon.SetAttentionMode(attentionMode);
    }

    public void ShowElements(bool on)
    {
        foreach (var icon in icons.Values) icon.TellsElement = on;
    }

    protected override void OnFrame()
    {
        if (marked != Marks) ShowFrames();
    }

    // A ring lies around where somebody may go, or around the place that is to be filled. An icon that is selected can't be
    // moved, so none is during a drag.
    protected virtual void ShowFrames()
    {
        marked = Marks;
        var moving = marked.Moving;
        foreach (var (unit, icon) in icons)
        {
            var cell = CellOf(unit);
            bool wanted = moving == null && cell != null && IsChosen(cell);
            icon.IsSelected = wanted && icon.Object.Active;
            unit.SetSelected(wanted || moving != null && cell != null && unit.Unlocked && MayGo(moving, cell));
        }
    }

    /// Her place is to be filled, or she is to move.
    protected virtual bool IsChosen(TeamCharacter cell) => Replacing && cell.battingOrder == this.Draft.ReplaceBefore?.battingOrder;

    /// Whoever is there has to change places with her, if she comes from the line-up.
    protected virtual bool MayGo(TeamCharacter newcomer, TeamCharacter place) => newcomer.Character is { } girl && place.IsOpenTo(girl)
        && (newcomer.battingOrder == 0 || place.Character is not { } other || newcomer.IsOpenTo(other));

    void SetCaptain(ulong captainId)
    {
        if (captainIcon == null) return;
        var captain = icons.Values.FirstOrDefault(icon => icon.Object.Active && icon.TeamCharacterCache?.id == captainId);
        captainIcon.Active = captain != null;
        if (captain != null) captainIcon.MoveTo(captain.Object);
    }

    /// Somebody was let go on one of the places.
    protected virtual void OnDrop(DragDropUnit dragged, DragDropUnit place)
    {
        if (dragged is { RootView: ViewType.ReplaceList, CharacterInformation: { } newcomer } && place.CharacterInformation is { } cell)
        {
            this.Draft.ReplaceBeforePitcherTurn = 0;       // it belongs to the place that was wanted before
            this.LineUpScreen!.Appoint(newcomer, cell);
        }
        else Swap(() => this.Draft.SwapUnit(dragged, place));
    }

    /// Nobody is there.
    protected virtual void OnTapPlace(PositionUnit unit)
    {
        if (CellOf(unit) is { } cell && TakesChosen(cell)) ChooseFor(cell);
    }

    protected virtual void OnTapCharacterIcon(OrderCharacterIcon icon)
    {
        if (icon.TeamCharacterCache is { } member && TakesChosen(member))
            ChooseFor(this.Draft.ReplaceBefore?.id == member.id || ChangesPlaces(member) ? null : member);
    }

    /// Two who are chosen one after the other change places, or pitchers their jobs. On the bench all seats are the same, and nobody leaves
    /// the field for an empty place.
    bool ChangesPlaces(TeamCharacter member)
    {
        var draft = this.Draft;
        if (!Replacing || draft is not { ReplaceBefore: { } chosen, ReplaceAfter: null }) return false;
        if (draft.ReplaceBeforePitcherTurn > 0) return chosen.pitcherTurn > 0 && Swap(() => draft.AppointPitcherTurn(chosen, member));
        bool bench = chosen.IsBenchMember;
        if (bench && member.IsBenchMember || chosen.Character == null && (bench || !member.IsBenchMember)) return false;
        if (Swap(() => bench || member.IsBenchMember ? draft.SwapPositionAndBattingOrder(chosen, member) : draft.SwapPosition(chosen, member))) return true;
        if (chosen.id != member.id) PassingNote.Show(Localize.I.Get("ReplaceImpossible"), "InfoToast");
        return false;
    }

    /// Where that has made the team weaker, a note says so and takes it back.
    protected bool Swap(Func<bool> swap)
    {
        var draft = this.Draft;
        var (takeBack, strength) = (draft.Remember(), draft.EditingStrength.Score.TotalScore);
        if (!swap()) return false;
        PassingNote.Drop();     // it would take back this, too
        int lost = strength - draft.EditingStrength.Score.TotalScore;
        if (lost > 0) this.LineUpScreen?.Tell(Localize.I.Format("LineUpWeaker", lost), takeBack, "UndoToast");
        return true;
    }

    /// Offers those who could take this place.
    public void ChooseFor(TeamCharacter? cell, int pitcherTurn = 0)
    {
        if (this.LineUpScreen is not { } screen || screen.GetView(ViewType.ReplaceList) == null) return;
        (screen.Draft.ReplaceBefore, screen.Draft.ReplaceBeforePitcherTurn) = (cell, pitcherTurn);
        screen.ChangeView(ReplaceInformation, !Replacing);
        var compare = screen.GetView(ViewType.ReplaceCompare);
        if (cell == null) compare?.Exit();
        else if (screen.Draft.ReplaceAfter != null) compare?.Enter();
        else compare?.Reload();
    }

    /// Says so where whoever was chosen before can't play.
    bool TakesChosen(TeamCharacter place)
    {
        bool takes = IsRoomFor(this.Draft.ReplaceAfter, place);
        if (!takes)
            PassingNote.Show(Localize.I.Get(this.Draft.ReplaceAfter!.Character!.IsPitcher() ? "ReplaceFieldersOnly" : "ReplacePitchersOnly"), "InfoToast");
        return takes;
    }

    static bool IsRoomFor(TeamCharacter? newcomer, TeamCharacter place) => newcomer?.Character is not { } girl || place.IsOpenTo(girl);

    // While others are on offer, they are those who could take the place of whom the player is moving.
    void LookForOthers(TeamCharacter? dragged)
    {
        if (this.LineUpScreen is not { } screen || !Replacing) return;
        (screen.Draft.ReplaceBefore, screen.Draft.ReplaceAfter) = (dragged, dragged == null ? screen.Draft.ReplaceAfter : null);
        screen.GetView(ViewType.ReplaceList)?.Reload();
        screen.GetView(ViewType.ReplaceCompare)?.Exit();
    }

    void Compare(DragDropUnit dragged, OrderCharacterIcon icon)
    {
        if (dragged.RootView != ViewType.ReplaceList || icon.TeamCharacterCache is not { } member || !IsRoomFor(dragged.CharacterInformation, member)) return;
        this.Draft.ReplaceBefore = member;
        this.LineUpScreen?.GetView(ViewType.ReplaceCompare)?.Enter();
    }

    void StopComparing(DragDropUnit dragged)
    {
        if (dragged.RootView != ViewType.ReplaceList) return;
        if (this.Draft.ReplaceBefore != null) (this.LineUpScreen?.GetView(ViewType.ReplaceList) as IReloadsAfterDrag)?.ReloadAfterDrag();
        this.Draft.ReplaceBefore = null;
        this.LineUpScreen?.GetView(ViewType.ReplaceCompare)?.Reload();
    }
}
