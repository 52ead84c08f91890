using Quorvin.Characters;

namespace Quorvin.GUI;

/// The crests that schools and their emblems bear.
public static class Crests
{
    const int Count = 12, Own = 1;

    /// <param name="uniform">With the badge of the school. One that has none always gets the same crest for its name.</param>
    public static Picture? Of(string schoolName, Uniform? uniform = null) => uniform != null && uniform.Badge != Uniform.Home.Badge
        ? SchoolBadge.Of(uniform)
        : OfEmblem(schoolName == Player.User.User?.schoolName ? Own : schoolName.Sum(letter => letter) % (Count - 1) + 2);

    public static Picture? OfEmblem(int groupId) => Picture.Find($"ui/items/emblem-{groupId:00}");
}
