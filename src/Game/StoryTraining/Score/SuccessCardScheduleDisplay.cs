using System.Collections;
using Quorvin.GUI;
using Quorvin.Model.Master;

namespace Quorvin.SuccessCardGame.UI;

/// The sections of the story with their months and matches, side by side.
public sealed class SuccessCardScheduleDisplay : Component
{
    [Layout] readonly SuccessCardSectionDisplayItem displayItem = null!;
    [Layout] readonly ScrollView scrollView = null!;
    [Layout] readonly Button closeButton = null!, closeTapArea = null!;

    SuccessSection? displaySection;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        closeTapArea.OnOneClick(Close);
    }

    public void Open()
    {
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
        bool odd = true;
        foreach (var section in Master.SuccessSection.GetByStoryId(SuccessCardManager.I.StoryId))
        {
            bool now = SuccessCardManager.I.CheckCurrentSectionById(section.id);
            if (now) displaySection = section;
            displayItem.Object.Copy<SuccessCardSectionDisplayItem>(list).Init(section, now, lastMonth, ref odd);
            lastMonth = section.Months.LastOrDefault()?.month ?? lastMonth;
        }
    }

    // When all of them have their places.
    IEnumerator ScrollToCurrent()
    {
        yield return Wait.EndOfFrame;
        if (scrollView.Content!.Object.Children.FirstOrDefault(item => item.Get<SuccessCardSectionDisplayItem>()!.Now) is not { } current) yield break;
        var (content, window) = (scrollView.Content, ((Rect?)scrollView.Viewport ?? scrollView.Rect).Width);
        float middle = current.SiblingIndex * content.Width / content.Object.Children.Count + current.Rect.Width / 2;
        content.Position = content.Position with { X = -Math.Clamp(middle - window / 2, 0, Math.Max(0, content.Width - window)) };
    }
}
