/*
 * Cuts the candidates into rows for a pooled list and scrolls it while a girl is dragged. Show
 * stores the rows, and the pool asks for them by index through OnShow. The arrows only set
 * ScrollUp; the Scroll loop follows it and ends once it is null.
 */
using System.Collections;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// The list of candidates. It scrolls while a girl is held over one of its arrows.
public sealed class ReplaceListBase : Component
{
    /// <summary>
    /// Step is a share of the whole way, so the list takes 20 steps or about two seconds from end
    /// to end.
    /// </summary>
    const float Step = 0.05f, StepSeconds = 0.1f;

    List<ReplaceListCharacterInfo[]> rows = [];

    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly DragDropUnitPointerEnterReceiver upArrow = null!, downArrow = null!;
    [Layout] readonly SceneObject emptyObject = null!;
    [Layout] readonly int characterCountPerRow = 1;

    /// Null while it doesn't scroll.
    public bool? ScrollUp { get; private set; }

    /// <summary>
    /// 1 is the top of the list and 0 the bottom.
    /// </summary>
    float Place
    {
        get => scrollListPool.ScrollRectVerticalNormalizedPosition;
        set => scrollListPool.ScrollRectVerticalNormalizedPosition = value;
    }

    protected override void OnCreated()
    {
        scrollListPool.OnShow += (index, row) => row.Get<OrderCharacterIconRow>()!.Show(rows[index]);
        foreach (var (arrow, up) in ((DragDropUnitPointerEnterReceiver, bool)[])[(upArrow, true), (downArrow, false)])
        {
            arrow.OnPointerEnter = dragged =>
            {
                if (dragged.ComesFromOrder) ScrollTo(up);
            };
            arrow.OnPointerExit = _ => ScrollUp = null;
            arrow.OnDrop = () => ScrollUp = null;
        }
    }

    // The arrows are visible only during a drag.
    protected override void OnFrame()
    {
        bool needed = this.Draft.ReplaceBefore != null && DragDropUnit.UnitInDrag is { ComesFromOrder: true } && scrollListPool.Scrollable;
        upArrow.Object.Active = needed && Place < 1;
        downArrow.Object.Active = needed && Place > 0;
        if (!needed) ScrollUp = null;
    }

    public void Show(List<ReplaceListCharacterInfo> entries)
    {
        // Seven entries with three per row give rows of 3, 3 and 1. They must be set before
        // SetItemCount, since OnShow reads them.
        rows = [.. entries.Chunk(characterCountPerRow)];
        scrollListPool.SetItemCount(rows.Count);
        // The entry for removing has no girl, so a list with only that one counts as empty.
        emptyObject.Active = !entries.Exists(entry => entry.TeamCharacter != null);
    }

    void ScrollTo(bool up)
    {
        // A running loop reads ScrollUp in each round and turns by itself.
        bool running = ScrollUp != null;
        ScrollUp = up;
        if (!running) Run(Scroll());
    }

    IEnumerator Scroll()
    {
        while (ScrollUp is { } up)
        {
            Place = Math.Clamp(Place + (up ? Step : -Step), 0, 1);
            if (Place is <= 0 or >= 1) ScrollUp = null;
            else yield return Wait.Seconds(StepSeconds);
        }
    }
}
