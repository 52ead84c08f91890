/*
 * Turns a rival's badge into the name of a field through a fixed table; "moon", for example, gives
 * "match-ground-temple".
 */
namespace Quorvin.Scene;

/// The surroundings of another school's home field, chosen by its badge.
public static class HomeGround
{
    const string Country = "match-ground-2";

    static readonly (string Field, string[] Badges)[] Surroundings =
    [
        ("match-ground-harbour", ["anchor", "boat", "fish", "wave", "tower", "star"]),
        ("match-ground-temple", ["bell", "cherry", "drum", "moon", "sun", "wisteria", "lion"]),
        ("match-ground-snow", ["peak", "snow", "rabbit", "feather"]),
        ("match-ground-city", ["book", "gear", "planet", "target", "top", "umbrella"]),
    ];

    /// <summary>
    /// Without a match, Find returns a default tuple whose Field is null, so an unlisted badge gets
    /// the same field as no rival.
    /// </summary>
    public static string Of(Uniform? rival) =>
        rival == null ? Country : Array.Find(Surroundings, around => around.Badges.Contains(rival.Badge)).Field ?? Country;
}
