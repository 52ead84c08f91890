/*
 * Builds the table from the attributes of its tag. Show works out widths, height and alignment
 * once, then AddRow copies a row and its cells from the prefabs, pairing texts, colors and
 * alignments by position.
 */
using SkiaSharp;

namespace Quorvin.QKL;

/// A table of a notice.
public sealed class QKLTable : Component
{
    const float DefaultRowWidth = 100, DefaultRowHeight = 46;

    [Layout] readonly Shape lineImage = null!;
    [Layout] readonly SceneObject qklRowPrefab = null!, qklCellPrefab = null!, rarityPlate = null!;
    [Layout] readonly TextStyle headingStyle = null!, figureStyle = null!;

    public void Show(QKLTag tag)
    {
        var (texts, colors, aligns) = (tag.Rows("rowtext"), tag.Rows("rowcolor"), tag.Rows("rowtextalign"));
        int columns = texts.Count == 0 ? 0 : texts.Max(row => row.Length);
        // The widths also set the number of columns: with '80,120' a third text in a row is left
        // out, and a missing one leaves an empty cell.
        float[] widths = tag["rowwidth"] is { } given ? [.. given.Split(',').Select(QKLBase.Number)] : [.. Enumerable.Repeat(DefaultRowWidth, columns)];
        float height = tag["rowheight"] is { } wanted && QKLBase.Number(wanted) is > 0 and var number ? number : DefaultRowHeight;
        if (tag["linecolor"] is { } line) lineImage.Fill = Color(line);
        Get<LayoutGroup>()!.Align = new(QKLBase.AlignOf(tag["tablealign"]) switch { Across.Center => 0.5f, Across.Right => 1, _ => 0 }, 0);
        // Rows are paired by their order in the tag, not by their number: a lone rowcolor3 colors
        // the first row.
        for (int i = 0; i < texts.Count; i++) AddRow(texts[i], widths, height, colors.ElementAtOrDefault(i), aligns.ElementAtOrDefault(i));
    }

    // A row with a single color is a heading.
    void AddRow(string[] texts, float[] widths, float height, string[]? colors, string[]? aligns)
    {
        var row = qklRowPrefab.Copy(lineImage.Object);
        // It takes at least two equal colors other than white: 'red,red' in hex makes a heading,
        // while one entry only colors the first cell.
        bool heads = colors is { Length: > 1 } && colors.Distinct().Count() == 1 && Color(colors[0]) != SKColors.White;
        for (int i = 0; i < widths.Length; i++)
        {
            var cell = qklCellPrefab.Copy(row);
            var size = cell.Get<LayoutElement>()!;
            (size.MinWidth, size.MinHeight) = (widths[i], height);
            if (colors?.ElementAtOrDefault(i) is { } color) cell.Get<Shape>()!.Fill = Color(color);
            var label = cell.InChildren<Text>()!;
            label.Value = UiTextHelper.ReplaceMasterText(texts.ElementAtOrDefault(i) ?? "");
            label.Align = QKLBase.AlignOf(aligns?.ElementAtOrDefault(i));
            // TryParse also accepts digits, so comparing the name with the text keeps a plain
            // number from becoming a plate.
            if (heads && Enum.TryParse<RarityEnum>(label.Value, out var rarity) && $"{rarity}" == label.Value)
            {
                rarityPlate.Copy<RarityPlate>(cell).Rarity = rarity;
                label.Value = "";
            }
            // Must follow the cell's own color above, which the heading's gradient replaces.
            if (heads) (label.Style, label.Color, cell.Get<Shape>()!.Fill) = (headingStyle, SKColors.White, Fill.Parse("gradient.bar"));
            else if (label.Align != Across.Left && label.Value.All(letter => !char.IsLetter(letter))) label.Style = figureStyle;
        }
    }

    /// <summary>
    /// Unreadable text gives a transparent color instead of an error.
    /// </summary>
    static SKColor Color(string text) => SKColor.TryParse(text, out var color) ? color : SKColors.Transparent;
}
