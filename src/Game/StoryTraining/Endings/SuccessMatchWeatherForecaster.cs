namespace Quorvin.Success;

/// The weather of the next match.
public sealed class SuccessMatchWeatherForecaster : Component
{
    // Indexed by the number of the weather. Some have no sign.
    static readonly string[] Signs = ["", "sun", "cloud", "rain", "", "flag", "cloud"];

    [Layout] readonly Image weatherBoard = null!;

    public void SetWeather(int weatherNumber)
    {
        weatherBoard.Picture = Signs.ElementAtOrDefault(weatherNumber) is { Length: > 0 } sign ? Picture.Find($"ui/icons/{sign}") : null;
        Object.Active = weatherBoard.Picture != null;
    }
}
