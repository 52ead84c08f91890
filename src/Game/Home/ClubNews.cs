using Quorvin.Match.Data;

namespace Quorvin.Scene;

/// What the girls talk about at home after a match, or when somebody has joined. Each of them tells it once.
/// A captain whose school has lost to the club at last comes by herself.
public static class ClubNews
{
    public enum Kind { Comeback, Won, Drawn, NearlyWon, Lost, Joined, Visit, Tiring }

    /// What one of them has to say.
    public sealed record Line(Kind Kind, int Girl, string Words)
    {
        /// The same for everybody whom she says it of.
        public string Key => KeyOf(Kind, Girl);
    }

    /// Who finds words for what, by their profiles.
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

    const int Early = 5; // a starter who is tired by then is soon spent

    /// Matches in a row in which that was so.
    static readonly PerWorld<int> tiringStarts = new(() => 0);

    static readonly PerWorld<List<Line>> untold = new(() => []);

    /// The latest first.
    public static IReadOnlyList<Line> Untold => untold.Value;

    /// Takes the line with these words away, if it is one.
    public static Line? Tell(string words)
    {
        var line = untold.Value.Find(line => line.Words == words);
        if (line != null) untold.Value.Remove(line);
        return line;
    }

    /// Only the last match is talked about.
    public static void Played(Game match)
    {
        untold.Value.RemoveAll(line => line.Kind != Kind.Joined);
        var kind = match switch
        {
            { IsWin: true } => match.innings.Exists(half => half.EndSituation is { IsPlayerLosing: true }) ? Kind.Comeback : Kind.Won,
            { IsDraw: true } => Kind.Drawn,
            _ => match.rivalScore - match.playerScore == 1 ? Kind.NearlyWon : Kind.Lost,
        };
        var hero = match.IsWin ? match.Record.GetHeroineList().FirstOrDefault()?.TeamCharacter?.Character : null;
        if (hero != null || !match.IsWin) Spread(kind, hero);
        var tiring = TiringStarter(match);
        tiringStarts.Value = tiring == null ? 0 : tiringStarts.Value + 1;
        if (tiringStarts.Value > 1) Spread(Kind.Tiring, tiring);
        if (OpenScores.Settle(match) && match.rivalTeam.GetCaptain()?.PlayerCharacter?.SkinCharacter is { } captain) Invite(captain);
    }

    static Character? TiringStarter(Game match)
    {
        var faced = match.innings.Where(half => !half.isPlayerTurn && half.number <= Early).SelectMany(half => half.atBats).ToList();
        return faced.FirstOrDefault()?.Pitcher is { } starter
            && faced.FindLast(atBat => atBat.Pitcher.memberId == starter.memberId)!.Pitcher.Stamina < Match.Game.NeoUi.OrderOffer.Tired
            ? Player.Character.GetCharacterById(starter.memberId) : null;
    }

    /// Those whom the stories know have words of their own.
    static void Invite(Model.Master.Character captain)
    {
        int girl = captain.characterProfileId;
        string own = KeyOf(Kind.Visit, girl), words = Localize.I.Get(Localize.I.HasKey(own) ? own : $"HomeNewsVisit{captain.Element}");
        untold.Value.Insert(0, new(Kind.Visit, girl, $"<color=accent.700>{captain.GetCharacterProfile()?.FullName}</color>\n{words}"));
    }

    /// Of several the rarest, and nobody whom the club knows already.
    public static void Joined(IEnumerable<Character> cards)
    {
        // She may have come with several cards.
        var newcomer = cards.GroupBy(card => card.CharacterProfileId)
            .Where(girl => Player.Character.Characters.Count(card => card.CharacterProfileId == girl.Key) == girl.Count())
            .SelectMany(girl => girl).MaxBy(card => card.Rarity);
        if (newcomer == null) return;
        untold.Value.RemoveAll(line => line.Kind == Kind.Joined);
        Spread(Kind.Joined, newcomer);
    }

    static string KeyOf(Kind kind, int girl) => $"HomeNews{kind}{girl}";

    static void Spread(Kind kind, Character? about) => untold.Value.InsertRange(0, Tellers[kind].Where(girl => girl != about?.CharacterProfileId)
        .Select(girl => new Line(kind, girl, Localize.I.Format(KeyOf(kind, girl), about?.ProfileMaster?.firstName))));
}
