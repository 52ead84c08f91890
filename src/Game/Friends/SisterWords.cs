using System.Globalization;

namespace Quorvin;

/// What the leader of another school says.
public static class SisterWords
{
    public enum Occasion { Asks, Accepts, Practice }

    /// Nothing of a school that has no words.
    public static string? Of(Friendship school, Occasion occasion) =>
        WrittenLines.Find($"sister_{occasion.ToString().ToLowerInvariant()}", "character", school.id.ToString(CultureInfo.InvariantCulture)) is { } words
            ? Localize.I.Format("SisterSchoolSaid", school.name, words) : null;

    public static string Above(string text, Friendship school, Occasion occasion) => Of(school, occasion) is { } words ? $"{words}\n\n{text}" : text;
    public static string Below(string text, Friendship school, Occasion occasion) => Of(school, occasion) is { } words ? $"{text}\n\n{words}" : text;
}
