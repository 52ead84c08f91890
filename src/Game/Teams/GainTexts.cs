/*
 * Adds the text and the color of a gain to EvaluationRankCalculator.
 */
using System.Globalization;
using Quorvin.Scene.Order;
using SkiaSharp;

namespace Quorvin;

public static class GainTexts
{
    extension(EvaluationRankCalculator)
    {
        /// A gain in brackets, in the color for gains or losses.
        public static string ResultString(int gain)
        {
            // A negative number brings its own sign, so 12 becomes (+12), 0 becomes (+0) and -5
            // becomes (-5).
            string color = CommonUtil.ConvertToColorCode(EvaluationRankCalculator.GetGainTextColor(gain)), sign = gain >= 0 ? "+" : "";
            return $"<color={color}>({sign}{gain.ToString(CultureInfo.InvariantCulture)})</color>";
        }

        // Falls back to white when there is no setting for the color.
        public static SKColor GetGainTextColor(int gain) => TextSetting.I.GetFontColorSetting(
            gain == 0 ? TextSetting.FontColor.Gray2 : gain > 0 ? TextSetting.FontColor.Orange : TextSetting.FontColor.Blue)?.color ?? SKColors.White;
    }
}
