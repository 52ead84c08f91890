/*
 * Turns clicks, drags and drops on a row of the list into changes of the shared draft. OnCreated
 * wires the handlers once, and Show later refills the same cells with other girls, so the handlers
 * ask an icon for its girl when they run. The choice lives in Draft.ReplaceAfter: the handlers
 * write it, the comparison reads it, and OnFrame marks the card that matches it.
 */
using System.Numerics;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// A row of candidates. The first row also has the cell that removes the current girl.
public sealed class OrderCharacterIconRow : Component
{
    /// Steeper drags scroll the list, and so do all drags of a girl who can't be moved.
    const float ScrollRange = 0.8f;

    [Layout] readonly List<OrderCharacterIcon> icons = [];
    [Layout] readonly DragDropUnit dismiss = null!;

    ScrollView List => field ??= Object.InParents<ScrollView>()!;

    IOrderFormationView? Compare => this.LineUpScreen?.GetView(ViewType.ReplaceCompare);

    protected override void OnCreated()
    {
        BindDismiss();
        foreach (var icon in icons) Bind(icon);
        Watch(() => AttentionParameterModeSetting.SharedAttentionParameterMode, mode => icons.ForEach(icon => icon.SetAttentionMode(mode)));
    }

    protected override void OnFrame()
    {
        // OnDragStart has unmarked the dragged card and made her the choice, so marking again here
        // would undo that.
        if (DragDropUnit.UnitInDrag != null) return;
        var chosen = this.Draft.ReplaceAfter;
        foreach (var icon in icons) icon.IsSelected = icon.Object.Active && chosen?.id == icon.TeamCharacterCache?.id;
    }

    public void Show(ReplaceListCharacterInfo[] row)
    {
        // A row needs at least one entry, because row[0] is read. With the removing cell in front,
        // [none, A, B] puts A and B into the first two icons and hides the rest.
        dismiss.Object.Active = row[0].TeamCharacter == null;
        var entries = row.AsSpan(dismiss.Object.Active ? 1 : 0);
        foreach (var (i, icon) in icons.Index())
        {
            icon.DragAndDropUnit!.ForceReset();     // she may be dragged while the list scrolls
            icon.Object.Parent!.Active = i < entries.Length;
            if (i >= entries.Length) continue;
            icon.Set(entries[i].TeamCharacter!);
            icon.ShowStrength(entries[i].TeamCharacter!, this.Draft.GainBy(entries[i].TeamCharacter!));
            icon.ShowCustomMask(entries[i].MaskType);
            icon.IsSelected = false;
        }
    }

    void BindDismiss()
    {
        dismiss.ForceFixed = true;
        dismiss.RootView = ViewType.ReplaceList;
        dismiss.Get<Button>().OnOneClick(() =>
        {
            if (this.Draft.ReplaceBefore is { Character: not null } target) Dismiss(target);
        });
        dismiss.OnDropReceive = dragged =>
        {
            if (dragged is { ComesFromOrder: true, CharacterInformation: { } member }) Dismiss(member);
        };
        // Hovering here compares her with the same place left empty: battingOrder and position are
        // kept, but no girl is set.
        OnHover(dismiss, () => this.Draft.ReplaceBefore is { } target ? new() { battingOrder = target.battingOrder, position = target.position } : null);
    }

    void Dismiss(TeamCharacter member)
    {
        DragDropUnit.UnitInDrag?.ForceReset();
        // Read before the dismissal, which may pass the captaincy on; NewCaptainSince needs the
        // earlier id to notice.
        ulong captain = this.Draft.EditingCaptainId;
        if (!this.Draft.DismissAsMember(member)) return;
        Compare?.Exit();
        if (this.Draft.NewCaptainSince(captain) is { } words) PassingNote.Show(words, "InfoToast");
    }

    void Bind(OrderCharacterIcon icon)
    {
        var unit = icon.DragAndDropUnit!;
        unit.RootView = ViewType.ReplaceList;
        unit.Seat = icon.Object.Parent!.Get<Button>();
        unit.IsAbleToDragStart = e =>
        {
            // A drag 10 across and 5 up has a vertical share of 0.45 and moves the girl; 5 across
            // and 10 up gives 0.89 and scrolls. Without any movement the share is NaN, which fails
            // the test and scrolls too.
            if (unit.Movable && MathF.Abs(Vector2.Normalize(e.Position - e.PressPosition).Y) <= ScrollRange) return true;
            e.Dragged = List.Object;
            return false;
        };
        unit.OnDragStart = () =>
        {
            List.StopMovement();
            icon.IsSelected = false;
            this.Draft.ReplaceAfter = icon.TeamCharacterCache;
            Compare?.Exit();        // it may cover the field
        };
        unit.OnDragEnd = () =>
        {
            this.LineUpScreen?.Draft.ReplaceAfter = null;       // the list may be closing together with the screen
            Compare?.Exit();
        };
        unit.OnDropReceive = dragged =>
        {
            if (dragged is { ComesFromOrder: true, CharacterInformation: { } member } && icon.TeamCharacterCache is { } newcomer)
                this.LineUpScreen!.Appoint(newcomer, member);
        };
        OnHover(unit, () => icon.TeamCharacterCache);
        icon.Button.OnOneClick(() => Choose(icon.TeamCharacterCache!));
    }

    // A girl who is held over a place is compared with the one who is there.
    void OnHover(DragDropUnit unit, Func<TeamCharacter?> other)
    {
        var receiver = unit.Object.GetOrAdd<DragDropUnitPointerEnterReceiver>();
        receiver.OnPointerEnter = dragged =>
        {
            // A dragged candidate is herself ReplaceAfter, so the cards she passes must not
            // overwrite it.
            if (!dragged.ComesFromOrder || this.Draft.ReplaceBefore == null) return;
            this.Draft.ReplaceAfter = other();
            Compare?.Enter();
        };
        receiver.OnPointerExit = dragged =>
        {
            if (!dragged.ComesFromOrder) return;
            this.Draft.ReplaceAfter = null;
            // Only refreshed, not closed, so that it stays open on the way to the next card; the
            // comparison closes itself if no choice follows within its patience.
            Compare?.Reload();
        };
    }

    void Choose(TeamCharacter newcomer)
    {
        if (this.Draft.ReplaceBefore is { } target && !target.IsOpenTo(newcomer.Character!)) return;
        // A second click on the chosen girl takes the choice back.
        bool again = this.Draft.ReplaceAfter?.id == newcomer.id;
        this.Draft.ReplaceAfter = again ? null : newcomer;
        if (again) Compare?.Exit();
        else Compare?.Enter();
    }
}
