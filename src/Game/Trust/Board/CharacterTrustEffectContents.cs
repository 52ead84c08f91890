/*
 * Fills and colours one line of text about an effect. Levels and effects are appended, so a line
 * can join several of them, and words already there stay.
 */
using SkiaSharp;

namespace Quorvin.Scene;

/// A line that tells what a step of trust adds.
public sealed class CharacterTrustEffectContents : Component
{
    public enum TextColor { Pink, Gray }
    public enum BackGroundColor { Pink, Blue }
    /// <summary>
    /// The names are part of the text keys: Meet leads to "TrustMeetTextTemplate", so a renamed
    /// member needs a renamed key.
    /// </summary>
    public enum ParameterType { Meet, Power, Agility, Defence, BallSpeed, Accuracy, Stamina }

    [Layout] readonly Text effectText = null!;
    [Layout] readonly Visual backGround = null!;

    public void SetBackGroundColor(BackGroundColor color) => backGround.Colour = SKColor.Parse(color == BackGroundColor.Blue ? "#D9E5E7" : "#DFDDDD");
    public void SetEffectTextColor(TextColor color) => effectText.Colour = SKColor.Parse(color == TextColor.Gray ? "#B1B1B1" : "#ED368C");
    public void SetLevelToEffectText(int level) => effectText.Value += Localize.I.Format("TrustLevelTextTemplate", level);
    public void SetEffectText(ParameterType type, int point) => effectText.Value += Localize.I.Format($"Trust{type}TextTemplate", point);
}
