/*
 * Copies a template for each mark and places it in proportion to its value. The maximum has to be
 * set first, since later changes don't move existing marks.
 */
namespace Quorvin.GUI;

/// Puts labelled marks along a bar.
public sealed class ProgreesBarPopupController : Component
{
    [Layout] readonly SceneObject popUpItemTemplate = null!;
    [Layout] readonly Rect barTexture = null!;
    [Layout] readonly float margin;
    [Layout] int maxValue;

    public void SetMaxValue(int setValue) => maxValue = setValue;

    public void SetPopUpItem(int positionValue, string? popupText)
    {
        var mark = popUpItemTemplate.Copy(Object);
        float width = barTexture.Width;
        // Counted from the middle: with width 200 and maximum 10, value 5 lands at the margin.
        mark.Rect.Position = new(margin - width / 2 + (maxValue == 0 ? 0 : width * positionValue / maxValue), 0);
        if (popupText == null || mark.Get<ProgressBarPopupStoryItem>() is not { } item) return;
        item.SetData(popupText);
        mark.Active = true;
    }
}
