using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The club's current celebration, which lasts until the end of the next day, and its next goal.
static class Triumphs
{
    public static void Begin(Call c, Triumph.Kind kind, int number) =>
        c.Save.Mypage.triumph = new() { kind = kind, number = number, endAt = c.StartOf(c.Today + 2) };

    /// The next chapter has begun in the meantime.
    public static void EndChapter(Call c)
    {
        if (c.Save.Mypage.triumph is { kind: Triumph.Kind.Chapter }) c.Save.Mypage.triumph = null;
    }

    /// The league until it is completed, unless there is an important opponent on the steps. Null when everything is won.
    public static Goal? NextFor(Call c, List<Aim> aims)
    {
        bool waits = aims.Find(aim => aim.kind is Aim.Kind.Promotion or Aim.Kind.Showdown) is { kind: Aim.Kind.Showdown };
        var league = !waits && c.Save.League.set.leagueMatchSetId != 0 ? new LeagueBook(c).Goal : null;
        return league ?? (Stairs.Next(c) is { id: var chapter } ? EndOf(c, chapter) : null);
    }

    /// The opponent at the end of a chapter.
    public static Goal EndOf(Call c, int chapter)
    {
        var games = Master.OrivelleStairsGameStage.Where(stage => stage.chapterId == chapter && !stage.isBonus).ToList();
        var last = games.MaxBy(stage => stage.id)!;
        bool IsWon(OrivelleStairsGameStage stage) => c.Save.Stair.IsCleared(stage.id);
        List<OrivelleStairsGameStage> left = [.. games.Where(stage => !IsWon(stage)).OrderBy(stage => stage.id)];
        var first = left.FirstOrDefault() ?? last;
        var (rival, next) = (Fixtures.SchoolOf(c.Content, last), Fixtures.SchoolOf(c.Content, first));
        var (wins, newcomers) = ScoutingAhead(c.Save.User.Star, new ScoutBook(c).PriceOfWelcome is > 0 and var price ? price : Gacha.GemsForTen, left);
        return new()
        {
            chapter = chapter, place = $"match/{chapter}", school = rival.name, schoolSuffix = rival.suffix, captain = rival.captain, uniform = rival.Uniform,
            next = new() { school = next.name, schoolSuffix = next.suffix, captain = next.captain, uniform = next.Uniform },
            won = games.Count(IsWon), games = games.Count,
            gems = GemsOf(last), strength = c.Save.Stair.stages.GetValueOrDefault(first.id)?.metStrength ?? 0,
            winsToScout = wins, newcomers = newcomers,
        };
    }

    /// How many of these games have to be won until the gems are enough for ten new girls, or until one brings a ticket. Once there are
    /// enough, this stays the next goal until the player has used them.
    static (int Wins, int Newcomers) ScoutingAhead(int gems, int price, List<OrivelleStairsGameStage> games)
    {
        if (gems >= price) return (0, 10);
        foreach (var (i, game) in games.Index())
        {
            gems += GemsOf(game);
            if (gems >= price) return (i + 1, 10);
            if (Stages.FirstWinRewards(game.id).Any(row => row.giftableType == Goal.Ticket)) return (i + 1, 1);
        }
        return default;
    }

    static int GemsOf(OrivelleStairsGameStage game) =>
        Stages.FirstWinRewards(game.id).Where(row => row.giftableType == Goal.Gem).Sum(row => row.quantity);
}
