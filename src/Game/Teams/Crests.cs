using Quorvin.Characters;

namespace Quorvin.GUI;

/// The crests of schools and their emblems.
public static class Crests
{
    const int Count = 12, Own = 1;

    /// <param name="uniform">Contains the badge of the school. A school without one has a fixed crest that depends on its name.</param>
    public static Picture? Of(string schoolName, Uniform? uniform = null) => uniform != null && uniform.Badge != Uniform.Home.Badge
        ? SchoolBadge.Of(uniform)
        : OfEmblem(schoolName == Player.User.User?.schoolName ? Own : schoolName.Sum(letter => letter) % (Count - 1) + 2);

    public static Picture? OfEmblem(int groupId) => Picture.Find($"ui/items/emblem-{groupId:00}");
}
