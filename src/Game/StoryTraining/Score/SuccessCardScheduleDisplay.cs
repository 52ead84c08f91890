/*
 * Opens a panel with one item for each section of the story and scrolls the current one to the
 * middle. Open builds the items only if the section has changed since the last time; otherwise it
 * reuses them and just scrolls. While building, the last month and the color are handed from item
 * to item, so that a month across two sections looks like one. SuccessCardSceneTimeKeeper watches
 * whether the object is active to learn when the player has closed it.
 */
using System.Collections;
using Quorvin.Model.Master;

namespace Quorvin.SuccessCardGame.UI;

/// The schedule: the sections of the story side by side, with their months and matches.
public sealed class SuccessCardScheduleDisplay : Component
{
    const float Gap = 14, Edges = 32, WidestPanel = 1120, WidestSection = 340;

    [Layout] readonly SuccessCardSectionDisplayItem displayItem = null!;
    [Layout] readonly ScrollView scrollView = null!;
    [Layout] readonly Rect panel = null!;
    [Layout] readonly Button closeButton = null!, closeTapArea = null!;

    SuccessSection? displaySection;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        closeTapArea.OnOneClick(Close);
    }

    public void Open()
    {
        // Active first, because the scrolling below runs as a coroutine and waits for the layout.
        Object.Active = true;
        if (displaySection == null || !SuccessCardManager.I.CheckCurrentSectionById(displaySection.id)) Init();
        Run(ScrollToCurrent());
    }

    public void Close() => Object.Active = false;

    void Init()
    {
        var list = scrollView.Content!.Object;
        list.DestroyChildren();
        int lastMonth = 0;
        bool odd = false;
        var sections = Master.SuccessSection.GetByStoryId(SuccessCardManager.I.StoryId);
        // The sections of a short story share the width.
        panel.Width = Math.Min(WidestPanel, sections.Count * (WidestSection + Gap) + Edges);
        // Two sections make the panel 2 * 354 + 32 = 740 wide; four would need 1448 and get 1120.
        // An item is never narrower than its template, so a long story overflows and scrolls.
        float width = Math.Max(displayItem.Rect.Width, scrollView.Rect.Width / sections.Count - Gap);
        foreach (var section in sections)
        {
            bool now = SuccessCardManager.I.CheckCurrentSectionById(section.id);
            if (now) displaySection = section;
            var item = displayItem.Object.Copy<SuccessCardSectionDisplayItem>(list);
            item.Rect.Width = width;
            item.Init(section, now, lastMonth, ref odd);
            // A section without months passes on the month before it.
            lastMonth = section.Months.LastOrDefault()?.month ?? lastMonth;
        }
    }

    // Waits for the layout.
    IEnumerator ScrollToCurrent()
    {
        yield return Wait.EndOfFrame;
        if (scrollView.Content!.Object.Children.FirstOrDefault(item => item.Get<SuccessCardSectionDisplayItem>()!.Now) is not { } current) yield break;
        var (content, window) = (scrollView.Content, ((Rect?)scrollView.Viewport ?? scrollView.Rect).Width);
        // With 5 items in a content of 2000 and a window of 1000, the third item, 386 wide, has
        // its middle at 2 * 400 + 193 = 993. The content moves to -493; the clamp keeps it from
        // leaving a gap at either end.
        float middle = current.SiblingIndex * content.Width / content.Object.Children.Count + current.Rect.Width / 2;
        content.Position = content.Position with { X = -Math.Clamp(middle - window / 2, 0, Math.Max(0, content.Width - window)) };
    }
}
