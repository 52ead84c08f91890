/*
 * Reduces a weather code from the shared constants to one of four skies, which selects both the
 * icon and the localized text.
 */
namespace Quorvin.Scene;

/// The weather as an icon and a word, with its effect on the match.
public sealed class MatchConfirmationWeather : Component
{
    public enum CompressedWeather { Sunny, Rainy, Windy, SlightlyCloudy }

    /// <summary>
    /// Indexed by CompressedWeather, so both must keep the same order.
    /// </summary>
    static readonly string[] Icons = ["sun", "rain", "flag", "cloud"];

    [Layout] readonly Image icon = null!;
    [Layout] readonly Text label = null!;

    public void Set(int weather)
    {
        var codes = SharedConstants.I.match.weathers;
        // A code that matches none of these three counts as Sunny.
        var sky = weather == codes.slightlyCloudy ? CompressedWeather.SlightlyCloudy
            : weather == codes.stormy ? CompressedWeather.Windy
            : weather == codes.rainy ? CompressedWeather.Rainy
            : CompressedWeather.Sunny;
        icon.Picture = Picture.Find($"ui/icons/{Icons[(int)sky]}");
        string word = $"MatchWeather{sky}", effect = $"{word}Effect";
        // Prefers the text with the effect, such as MatchWeatherRainyEffect, and falls back to
        // MatchWeatherRainy.
        label.Value = Localize.I.Get(Localize.I.HasKey(effect) ? effect : word);
    }
}
