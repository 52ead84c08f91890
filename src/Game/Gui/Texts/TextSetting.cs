using SkiaSharp;

namespace Quorvin.GUI;

/// The fonts and colours of the texts by their names, as "UI/TextSetting" sets them.
public sealed class TextSetting : Component
{
    public enum FontType { Default }

    public enum FontColor
    {
        White, Pink, Black, Gray1, Gray2, Red, Orange, Blue, Yellow, DisableButtonBlue, DisableButton, Yellow2, HallOfFameSkillColor,
    }

    public enum EffectColor
    {
        White, Pink1, Pink2, Black, Gray1, Gray2, Gray3, Red, Blue, Orange1, Orange2, LightBlue, DisableBlue, DisableOrange, DisableOutline,
        HeavenSkillOutline, HallOfFameSkillOutline,
    }

    public sealed class FontTypeSetting
    {
        [Layout] public FontType fontType;

        /// Names of the theme's fonts.
        [Layout] public string font = "text", boldFont = "label";
    }

    public sealed class FontColorSetting
    {
        [Layout] public FontColor fontColor;
        [Layout] public SKColor color = SKColors.White;
    }

    public sealed class EffectColorSetting
    {
        [Layout] public EffectColor effectColor;
        [Layout] public SKColor color = SKColors.White;
    }

    [Layout] readonly List<FontTypeSetting> fontTypes = [];
    [Layout] readonly List<FontColorSetting> fontColors = [];
    [Layout] readonly List<EffectColorSetting> effectColors = [];

    public static TextSetting I => Layouts.Get("UI/TextSetting").Get<TextSetting>()!;
    public FontColorSetting? GetFontColorSetting(FontColor fontColor) => fontColors.Find(setting => setting.fontColor == fontColor);

    /// For a part of a text: <color=...>
    public string CodeOf(FontColor fontColor) => CommonUtil.ConvertToColorCode(GetFontColorSetting(fontColor)!.color);
}
