namespace Quorvin.GUI;

/// The crests of schools that have none of their own: always the same for a name.
public static class Crests
{
    const int Count = 12, Own = 1;

    public static Picture? Of(string schoolName) => At(schoolName == Player.User.User?.schoolName ? Own : schoolName.Sum(letter => letter) % (Count - 1) + 2);

    static Picture? At(int number) => Picture.Find($"ui/items/emblem-{number:00}");
}
