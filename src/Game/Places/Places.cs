namespace Quorvin;

/// All places of the game. Each feature adds its own before the first screen:
/// <code>
/// [StartUp(StartUp.BeforeFirstScene)]
/// static void Enter() => Places.Add(new("gacha", path => ScoutTopScene.ChangeScene(new(path.Int(1)))));
/// </code>
/// Then a <see cref="Door"/> can lead there by name, and so can links in news, banners and missions.
public static class Places
{
    static readonly PerWorld<Dictionary<string, Place>> Known = new(() => []);

    public static IEnumerable<Place> All => Known.Value.Values;

    public static IEnumerable<ApiTask> AskedAtHome => All.SelectMany(place => place.AskedAtHome());

    public static void Add(Place place) => Known.Value[place.Name] = place;

    public static Place? Find(string name) => Known.Value.GetValueOrDefault(name);

    public static Place? FindOpen(string name) => WhyClosed(name) == null ? Find(name) : null;

    /// Null when the place is open.
    public static ClosedPlace? WhyClosed(string name) => Find(name) is { } place ? ClosedPlace.Find(place) : null;
}
