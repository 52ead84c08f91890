using Quorvin.Model.OrivelleStairs;

namespace Quorvin.LocalServer;

/// What the club celebrates at home, until the end of the next day, and what it can win next.
static class Triumphs
{
    public static void Begin(Call c, Triumph.Kind kind, int number) =>
        c.Save.Mypage.triumph = new() { kind = kind, number = number, endAt = c.StartOf(c.Today + 2) };

    /// The year comes first, then the league. Null when both are won.
    public static Triumph? NextFor(Call c)
    {
        if (Master.OrivelleStairsChapter.FirstOrDefault(chapter => !chapter.IsFestival && !Stairs.FlagsOf(c, chapter.id).HasFlag(ChapterFlag.IsClear)) is { } chapter)
            return new() { kind = Triumph.Kind.Chapter, number = chapter.id };
        return c.Save.League.set.LevelMaster is { } reached && Master.LeagueMatchLevel.FirstOrDefault(level => level.level == reached.level + 1) is { } next
            ? new() { kind = Triumph.Kind.League, number = next.level } : null;
    }
}
