using System.Numerics;

namespace Quorvin.Dirarorev;

/// A speech balloon whose frame grows with its text, with a tail that points at the speaker. The frame
/// follows an invisible copy of the whole text, so that it doesn't change during typing.
public sealed class FlexTextWindowWithTail : Component
{
    [Layout] readonly Text flexText = null!, mainText = null!;
    [Layout] readonly List<SceneObject> tailImages = [];

    public Text MainText => mainText;
    public Text FlexText => flexText;

    public void SetText(string text) => flexText.Value = mainText.Value = text;
    public void SetFontSize(int size) => flexText.FontSize = mainText.FontSize = size;
    public void SetFontLineSpacing(float spacing) => flexText.LineSpacing = mainText.LineSpacing = spacing;
    public void SetFontOutlineWithColor(Line? outline) => mainText.Outline = outline;

    public void SetFontColor(string color)
    {
        CommandCommon.SetColorAfterAll(flexText.Object, "00000000", CommandCommon.TargetType.Text);
        CommandCommon.SetColorAfterAll(mainText.Object, color, CommandCommon.TargetType.Text);
    }

    public void SetAlignment(string name)
    {
        var (down, across) = String2TextAnchor(name);
        (flexText.Vertical, flexText.Align) = (mainText.Vertical, mainText.Align) = (down, across);
    }

    static (Down, Across) String2TextAnchor(string name) => name switch
    {
        "UpperCenter" => (Down.Top, Across.Center),
        "UpperRight" => (Down.Top, Across.Right),
        "MiddleLeft" => (Down.Middle, Across.Left),
        "MiddleCenter" => (Down.Middle, Across.Center),
        "MiddleRight" => (Down.Middle, Across.Right),
        "LowerLeft" => (Down.Bottom, Across.Left),
        "LowerCenter" => (Down.Bottom, Across.Center),
        "LowerRight" => (Down.Bottom, Across.Right),
        _ => (Down.Top, Across.Left),
    };

    /// Starts at 1; 0 is none.
    public void SetTail(int number)
    {
        if (number == 0) ResetTails();
        else if (number > 0 && number <= tailImages.Count) tailImages[number - 1].Active = true;
    }

    public void ResetTails() => tailImages.ForEach(tail => tail.Active = false);
    public void SetPosition(float x, float y) => Rect.Position = new Vector2(x, y);

    protected override void OnCreated()
    {
        SetText("New Text");
        ResetTails();
    }

    // The frame has its final size only after the layout.
    protected override void OnLateFrame() => mainText.Rect.Size = flexText.Rect.Size;
}
