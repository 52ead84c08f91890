namespace Quorvin.GUI;

/// The keys that choose an answer in stories, from answer 1 on.
static class AnswerKeys
{
    static readonly Key[][] Keys = [[Key.Digit1, Key.A], [Key.Digit2, Key.B], [Key.Digit3, Key.C], [Key.Digit4, Key.D]];

    public static bool Pressed(int number) => Keys.ElementAtOrDefault(number - 1)?.Any(World.Current.Keys.Pressed) == true;
}
