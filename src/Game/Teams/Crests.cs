namespace Quorvin.GUI;

/// The crests that schools and their emblems bear.
public static class Crests
{
    const int Count = 12, Own = 1;

    /// That of a school that has none of its own: always the same for a name.
    public static Picture? Of(string schoolName) =>
        OfEmblem(schoolName == Player.User.User?.schoolName ? Own : schoolName.Sum(letter => letter) % (Count - 1) + 2);

    public static Picture? OfEmblem(int groupId) => Picture.Find($"ui/items/emblem-{groupId:00}");
}
