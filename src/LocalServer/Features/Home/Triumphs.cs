namespace Quorvin.LocalServer;

/// What the club celebrates at home, until the end of the next day.
static class Triumphs
{
    public static void Begin(Call c, Triumph.Kind kind, int number) =>
        c.Save.Mypage.triumph = new() { kind = kind, number = number, endAt = c.StartOf(c.Today + 2) };
}
