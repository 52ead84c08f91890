/*
 * Looks up what another school's captain says on an occasion and joins it to other text. Above and
 * Below both rely on Of and return their text unchanged when it finds nothing.
 */
using System.Globalization;

namespace Quorvin;

/// The lines of another school's captain.
public static class SisterWords
{
    /// <summary>
    /// The lower-case member name is part of the lookup key, Asks becoming "sister_asks", so
    /// renaming a member changes which lines are found.
    /// </summary>
    public enum Occasion { Asks, Accepts, Practice }

    /// Null when the school has no lines.
    public static string? Of(Friendship school, Occasion occasion) =>
        WrittenLines.Find($"sister_{occasion.ToString().ToLowerInvariant()}", "character", school.id.ToString(CultureInfo.InvariantCulture)) is { } words
            ? Localize.I.Format("SisterSchoolSaid", school.name, words) : null;

    public static string Above(string text, Friendship school, Occasion occasion) => Of(school, occasion) is { } words ? $"{words}\n\n{text}" : text;
    public static string Below(string text, Friendship school, Occasion occasion) => Of(school, occasion) is { } words ? $"{text}\n\n{words}" : text;
}
