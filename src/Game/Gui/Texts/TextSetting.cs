using SkiaSharp;

namespace Quorvin.GUI;

/// The text colors by name, as defined in "UI/TextSetting".
public sealed class TextSetting : Component
{
    public enum FontColor
    {
        White, Pink, Black, Gray1, Gray2, Red, Orange, Blue, Yellow, DisableButtonBlue, DisableButton, Yellow2, HallOfFameSkillColor,
    }

    public sealed class FontColorSetting
    {
        [Layout] public FontColor fontColor;
        [Layout] public SKColor color = SKColors.White;
    }

    [Layout] readonly List<FontColorSetting> fontColors = [];

    public static TextSetting I => Layouts.Get("UI/TextSetting").Get<TextSetting>()!;
    public FontColorSetting? GetFontColorSetting(FontColor fontColor) => fontColors.Find(setting => setting.fontColor == fontColor);

    /// For coloring a part of a text: <color=...>
    public string CodeOf(FontColor fontColor) => CommonUtil.ConvertToColorCode(GetFontColorSetting(fontColor)!.color);
}
