using Quorvin.Scene.OrderFormation.Logic;
using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.Scene.OrderFormation.UI;

/// A view with a place for each of its cells of the line-up. Icons can be dragged between them, and
/// a tap lists candidates. Derived classes define which cell a place shows.
public abstract class PlacesView : Component, IOrderFormationView, IAttentionModeUpdated
{
    static readonly ViewInformation ReplaceInformation =
        new(ViewType.ReplaceList, ViewType.Formation, ViewType.BenchMemberSideBar) { HeaderTitleKey = "OrderSelectTitle" };

    readonly Dictionary<PositionUnit, OrderCharacterIcon> icons = [];
    (TeamCharacter? Target, TeamCharacter? Moving, bool Replacing) marked;

    [Layout] readonly SceneObject iconTemplate = null!;

    /// Lies above all places, so that none of them covers an icon.
    [Layout] readonly SceneObject iconParent = null!;

    /// In views with rows, the rows have the captain's mark.
    [Layout] readonly SceneObject? captainIcon;

    protected abstract ViewType Type { get; }

    protected IReadOnlyDictionary<PositionUnit, OrderCharacterIcon> Icons => icons;

    /// The girl who is being dragged, or who was selected first, before a place.
    public TeamCharacter? Moving => DragDropUnit.UnitInDrag is { } unit ? unit.CharacterInformation : this.Draft.ReplaceBefore == null
        ? this.Draft.ReplaceAfter : null;

    (TeamCharacter?, TeamCharacter?, bool) Marks => (this.Draft.ReplaceBefore, Moving, Replacing);

    bool Replacing => this.LineUpScreen?.CheckViewActive(ViewType.ReplaceList) == true;

    /// Null when the line-up has no cell for this place.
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
                icon.IsSelected = false;        // a selected girl can be dragged, too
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
            // The keyboard focus stays on the place, no matter who is there.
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

    // Marks the places to which a girl can be moved, or the place to fill. A selected icon can't be dragged, so none is selected during a drag.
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

    /// Her place is to be filled, or she is to be moved.
    protected virtual bool IsChosen(TeamCharacter cell) => Replacing && cell.battingOrder == this.Draft.ReplaceBefore?.battingOrder;

    /// If the place is taken, and the new girl is from the line-up, both have to be able to change places.
    protected virtual bool MayGo(TeamCharacter newcomer, TeamCharacter place) => newcomer.Character is { } girl && place.IsOpenTo(girl)
        && (newcomer.battingOrder == 0 || place.Character is not { } other || newcomer.IsOpenTo(other));

    void SetCaptain(ulong captainId)
    {
        if (captainIcon == null) return;
        var captain = icons.Values.FirstOrDefault(icon => icon.Object.Active && icon.TeamCharacterCache?.id == captainId);
        captainIcon.Active = captain != null;
        if (captain != null) captainIcon.MoveTo(captain.Object);
    }

    /// Called when a girl was dropped on one of the places.
    protected virtual void OnDrop(DragDropUnit dragged, DragDropUnit place)
    {
        if (dragged is { RootView: ViewType.ReplaceList, CharacterInformation: { } newcomer } && place.CharacterInformation is { } cell)
        {
            this.Draft.ReplaceBeforePitcherTurn = 0;       // it belonged to the previous place
            this.LineUpScreen!.Appoint(newcomer, cell);
        }
        else Swap(() => this.Draft.SwapUnit(dragged, place));
    }

    /// Called for an empty place.
    protected virtual void OnTapPlace(PositionUnit unit)
    {
        if (CellOf(unit) is { } cell && TakesChosen(cell)) ChooseFor(cell);
    }

    protected virtual void OnTapCharacterIcon(OrderCharacterIcon icon)
    {
        if (icon.TeamCharacterCache is { } member && TakesChosen(member))
            ChooseFor(this.Draft.ReplaceBefore?.id == member.id || ChangesPlaces(member) ? null : member);
    }

    /// Selecting two girls one after the other exchanges their places, or for pitchers their roles. On
    /// the bench all seats are equal, and a starter can't be moved to an empty seat.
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

    /// If the team gets weaker, a note says so and offers to undo it.
    protected bool Swap(Func<bool> swap)
    {
        var draft = this.Draft;
        var (takeBack, strength) = (draft.Remember(), draft.EditingStrength.Score.TotalScore);
        if (!swap()) return false;
        PassingNote.Drop();     // it would undo this change, too
        int lost = strength - draft.EditingStrength.Score.TotalScore;
        if (lost > 0) this.LineUpScreen?.Tell(Localize.I.Format("LineUpWeaker", lost), takeBack, "UndoToast");
        return true;
    }

    /// Lists the candidates for this place.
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

    /// Shows a message if the selected girl can't play there.
    bool TakesChosen(TeamCharacter place)
    {
        bool takes = IsRoomFor(this.Draft.ReplaceAfter, place);
        if (!takes)
            PassingNote.Show(Localize.I.Get(this.Draft.ReplaceAfter!.Character!.IsPitcher() ? "ReplaceFieldersOnly" : "ReplacePitchersOnly"), "InfoToast");
        return takes;
    }

    static bool IsRoomFor(TeamCharacter? newcomer, TeamCharacter place) => newcomer?.Character is not { } girl || place.IsOpenTo(girl);

    // While the list of candidates is open, it shows those who could replace the dragged girl.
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
