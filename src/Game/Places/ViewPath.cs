using System.Globalization;

namespace Quorvin;

/// A short path to a place in the game, such as "gacha/12". Used by banners and notices.
public sealed class ViewPath(string path, bool isCurrentTitle)
{
    readonly string[] segments = path.Split('/');

    public string Place => segments[0];

    public string? Word(int index) => segments.ElementAtOrDefault(index);

    /// The player is at the title and not logged in yet.
    public bool IsCurrentTitle => isCurrentTitle;

    /// Null when the path has no such number.
    public int? Int(int index) => int.TryParse(Word(index), CultureInfo.InvariantCulture, out int number) ? number : null;

    /// The profile id of a girl who can be in the club. Null for any other number, so that a wrong link still works.
    public int? Girl() => Int(1) is { } id && Master.CharacterProfile.Get(id)?.IsPlayableByCategory() == true ? id : null;
}
