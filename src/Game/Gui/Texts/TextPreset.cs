/*
 * Refresh applies the whole preset: font, size and color go to the text itself, outline and shadow
 * to a TextOutlineEX on the same object. It runs on creation and again after each change of color,
 * so it overwrites what other code has set on these properties meanwhile.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// Dresses the text beside it in a style by names.
public sealed class TextPreset : Component
{
    public enum FontStyle { Normal, Bold, Italic, BoldAndItalic }

    [Layout] readonly TextSetting.FontType fontType;
    [Layout] readonly int fontSize = 20;
    [Layout] readonly FontStyle fontStyle;
    [Layout] readonly float outlineThick;
    [Layout] readonly TextSetting.EffectColor shadowColor;
    [Layout] readonly Vector2 shadowDistance;

    [Layout] TextSetting.FontColor fontColor;
    [Layout] TextSetting.EffectColor outlineColor;

    public Text Text => Get<Text>()!;

    protected override void OnCreated() => Refresh();

    public void SetFontColor(TextSetting.FontColor color)
    {
        fontColor = color;
        Refresh();
    }

    public void SetOutlineColor(TextSetting.EffectColor color)
    {
        outlineColor = color;
        Refresh();
    }

    public bool EnableOutline() => outlineThick != 0;
    /// <summary>
    /// Compares the squared length, so a distance below 0.00001 counts as none.
    /// </summary>
    public bool EnableShadow() => shadowDistance.LengthSquared() >= 1e-10f;

    // A name that the settings lack changes nothing.
    public void Refresh()
    {
        var (text, setting) = (Text, TextSetting.I);
        // Bold selects another font of the same type, while italic is a switch on the text, so the
        // two combine freely.
        if (setting.GetFontTypeSetting(fontType) is { } type)
            text.Style = text.Style with { Font = fontStyle is FontStyle.Bold or FontStyle.BoldAndItalic ? type.boldFont : type.font };
        text.Italic = fontStyle is FontStyle.Italic or FontStyle.BoldAndItalic;
        text.FontSize = fontSize;
        if (setting.GetFontColorSetting(fontColor) is { } colour) text.Colour = colour.color;

        // Reuses the component on later calls instead of stacking a second one.
        var effect = Object.GetOrAdd<TextOutlineEX>();
        effect.OutlineThick = outlineThick;
        if (setting.GetEffectColorSetting(outlineColor) is { } outline) effect.OutlineColor = outline.color;
        effect.IsShadow = EnableShadow();
        effect.ShadowDistance = shadowDistance;
        if (setting.GetEffectColorSetting(shadowColor) is { } shadow) effect.ShadowColor = shadow.color;
        // Without outline and shadow the effect is turned off, which also removes both from the
        // text.
        effect.Enabled = EnableOutline() || EnableShadow();
    }
}
