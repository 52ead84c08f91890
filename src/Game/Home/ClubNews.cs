using Quorvin.Match.Data;

namespace Quorvin.Scene;

/// News that the girls talk about at home, after a match or when somebody has joined. Each girl says her
/// news once. A captain whose school has finally lost to the club comes to visit.
public static class ClubNews
{
    public enum Kind { Comeback, Won, Drawn, NearlyWon, Lost, Joined, Visit, Tiring }

    /// One line with news.
    public sealed record Line(Kind Kind, int Girl, string Words)
    {
        /// The same for all girls of whom the line can speak.
        public string Key => KeyOf(Kind, Girl);
    }

    /// The girls who have lines for each kind of news, by profile id.
    static readonly Dictionary<Kind, int[]> Tellers = new()
    {
        [Kind.Comeback] = [6, 22, 5],
        [Kind.Won] = [3, 18, 11],
        [Kind.Drawn] = [10, 8],
        [Kind.NearlyWon] = [1, 4, 9],
        [Kind.Lost] = [7, 2, 16],
        [Kind.Joined] = [26, 16, 11],
        [Kind.Tiring] = [10, 3],
    };

    const int Early = 5; // a starter who is tired this early will soon be exhausted

    /// The number of matches in a row in which this happened.
    static readonly PerWorld<int> TiringStarts = new(() => 0);

    static readonly PerWorld<List<Line>> UntoldLines = new(() => []);

    /// News that nobody has told yet, the latest first.
    public static IReadOnlyList<Line> Untold => UntoldLines.Value;

    /// Removes and returns the news with these words, if there is any.
    public static Line? Tell(string words)
    {
        var line = UntoldLines.Value.Find(line => line.Words == words);
        if (line != null) UntoldLines.Value.Remove(line);
        return line;
    }

    /// Only the last match is news.
    public static void Played(Game match)
    {
        UntoldLines.Value.RemoveAll(line => line.Kind != Kind.Joined);
        var kind = match switch
        {
            { IsWin: true } => match.innings.Exists(half => half.EndSituation is { IsPlayerLosing: true }) ? Kind.Comeback : Kind.Won,
            { IsDraw: true } => Kind.Drawn,
            _ => match.rivalScore - match.playerScore == 1 ? Kind.NearlyWon : Kind.Lost,
        };
        var hero = match.IsWin ? match.Record.GetHeroineList().FirstOrDefault()?.TeamCharacter?.Character : null;
        if (hero != null || !match.IsWin) Spread(kind, hero);
        var tiring = TiringStarter(match);
        TiringStarts.Value = tiring == null ? 0 : TiringStarts.Value + 1;
        if (TiringStarts.Value > 1) Spread(Kind.Tiring, tiring);
        if (OpenScores.Settle(match) && match.rivalTeam.GetCaptain()?.PlayerCharacter?.SkinCharacter is { } captain) Invite(captain);
    }

    static Character? TiringStarter(Game match)
    {
        var faced = match.innings.Where(half => !half.isPlayerTurn && half.number <= Early).SelectMany(half => half.atBats).ToList();
        return faced.FirstOrDefault()?.Pitcher is { } starter
            && faced.FindLast(atBat => atBat.Pitcher.memberId == starter.memberId)!.Pitcher.Stamina < Match.Data.Pitcher.Tired
            ? Player.Character.GetCharacterById(starter.memberId) : null;
    }

    /// Girls who appear in the stories have lines of their own there.
    static void Invite(Model.Master.Character captain)
    {
        int girl = captain.characterProfileId;
        string own = KeyOf(Kind.Visit, girl), words = Localize.I.Get(Localize.I.HasKey(own) ? own : $"HomeNewsVisit{captain.Element}");
        UntoldLines.Value.Insert(0, new(Kind.Visit, girl, $"<color=accent.700>{captain.GetCharacterProfile()?.FullName}</color>\n{words}"));
    }

    /// Announces the rarest of several new girls. Girls whom the club had before are no news.
    public static void Joined(IEnumerable<Character> cards)
    {
        // She may have come with several cards.
        var newcomer = cards.GroupBy(card => card.CharacterProfileId)
            .Where(girl => Player.Character.Characters.Count(card => card.CharacterProfileId == girl.Key) == girl.Count())
            .SelectMany(girl => girl).MaxBy(card => card.Rarity);
        if (newcomer == null) return;
        UntoldLines.Value.RemoveAll(line => line.Kind == Kind.Joined);
        Spread(Kind.Joined, newcomer);
    }

    static string KeyOf(Kind kind, int girl) => $"HomeNews{kind}{girl}";

    static void Spread(Kind kind, Character? about) => UntoldLines.Value.InsertRange(0, Tellers[kind].Where(girl => girl != about?.CharacterProfileId)
        .Select(girl => new Line(kind, girl, Localize.I.Format(KeyOf(kind, girl), about?.ProfileMaster?.firstName))));
}
