/*
 * Show fills the list with one pooled element per glossary word, fits the dialog's height to them
 * and scrolls to the tapped word. The order matters: both height and scroll position come from
 * sizes that the layout rebuild has just brought up to date.
 */
namespace Quorvin.GUI;

/// Explains the glossary words of a text, the tapped one at the top.
public sealed class TextGuideDialog : DialogBase<TextGuideDialog, TextGuideDialog.Argument>
{
    public sealed class Argument
    {
        public List<Model.Master.TextGuide> dataList = [];
        public int targetIndex = -1;
        public Camera? targetCamera;
    }

    readonly List<TextGuideDialogElement> elementPool = [];
    float tallest;

    [Layout] readonly SceneObject elementOrigin = null!;
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated()
    {
        tallest = Rect.Height;
        closeButton.OnOneClick(Close);
    }

    public override void Show(Argument argument)
    {
        if (argument.targetCamera.Alive()) Canvas.Camera = argument.targetCamera;
        elementPool.Fill(argument.dataList, () => elementOrigin.Copy<TextGuideDialogElement>(scrollRect.Content!.Object),
            (element, data) => element.Show(data));
        World.Arranger.Rebuild(scrollRect.Content!.Object);
        // Height minus viewport is the fixed frame around the list. With 600, 400 and a content of
        // 250 the dialog becomes 450 high, and never more than its height at creation.
        Rect.Height = Math.Min(tallest, Rect.Height - scrollRect.Viewport!.Height + scrollRect.Content.Height);
        Scroll(argument.targetIndex);
    }

    void Scroll(int targetIdx)
    {
        if (targetIdx < 0 || targetIdx >= elementPool.Count) return;
        scrollRect.StopMovement();
        var (content, entry) = (scrollRect.Content!, elementPool[targetIdx].Rect);
        float above = -entry.Position.Y - entry.Height * (1 - entry.Pivot.Y);
        float room = Math.Max(0, content.Height - (scrollRect.Viewport ?? scrollRect.Rect).Height);
        // 1 is the top. With 300 units above the entry and 600 of hidden content this gives 0.5.
        scrollRect.NormalizedPosition = new(0, room > 0 ? 1 - Math.Clamp(above / room, 0, 1) : 1);
    }
}
