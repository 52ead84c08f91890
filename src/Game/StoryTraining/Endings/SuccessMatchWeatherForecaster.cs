namespace Quorvin.Success;

/// The sky over the match to come.
public sealed class SuccessMatchWeatherForecaster : Component
{
    // By the numbers of the weather. What has none shows nothing.
    static readonly string[] Signs = ["", "sun", "cloud", "rain", "", "flag", "cloud"];

    [Layout] readonly Image weatherBoard = null!;

    public void SetWeather(int weatherNumber)
    {
        weatherBoard.Picture = Signs.ElementAtOrDefault(weatherNumber) is { Length: > 0 } sign ? Picture.Find($"ui/icons/{sign}") : null;
        Object.Active = weatherBoard.Picture != null;
    }
}
