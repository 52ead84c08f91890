using System.Globalization;

namespace Quorvin;

/// A short path by which banners and notices name a place in the game, such as "gacha/12".
public sealed class ViewPath(string path, bool isCurrentTitle)
{
    readonly string[] segments = path.Split('/');

    public string Place => segments[0];

    public string? Word(int index) => segments.ElementAtOrDefault(index);

    /// The player comes from the title and is not logged in yet.
    public bool IsCurrentTitle => isCurrentTitle;

    /// Null when there is no such number.
    public int? Int(int index) => int.TryParse(Word(index), CultureInfo.InvariantCulture, out int number) ? number : null;

    /// The profile of somebody who can be in the club. Null behind a wrong number, so that nobody is lost there.
    public int? Girl() => Int(1) is { } id && Master.CharacterProfile.Get(id)?.IsPlayableByCategory() == true ? id : null;
}
