namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// Events that every broadcast would mention: a pitcher who hasn't allowed a hit yet, or a batter who is always safe.
public static class Feats
{
    const int FirstInning = 6, Hits = 3, Strikeouts = 10;

    static Data.Game Game => Context.GameData!;

    static IEnumerable<IUsableAtBat> PlaysOf(bool isPlayerTurn) =>
        Game.innings.Where(half => half.isPlayerTurn == isPlayerTurn).SelectMany(half => half.atBats);

    /// About the pitchers of that half.
    public static string? OfPitchers(Inning half)
    {
        var faced = PlaysOf(half.isPlayerTurn).ToList();
        if (half.number < FirstInning || faced.Exists(atBat => atBat.IsHit())) return null;
        return Localize.I.Format(faced.TrueForAll(atBat => atBat.IsOut()) ? "MatchFieldPerfectGame" : "MatchFieldNoHitter",
            WhoPitchedTo(half.isPlayerTurn), half.number);
    }

    /// The rivals won a match in which nobody of the player's side got a hit, or even reached base. Null otherwise.
    /// <param name="texts">The prefix of the text keys.</param>
    public static string? OfVictors(string texts = "MatchResultLost")
    {
        var turns = PlaysOf(isPlayerTurn: true).ToList();
        if (Game.IsWin || Game.IsDraw || turns.Count == 0 || turns.Exists(turn => turn.IsHit())) return null;
        return Localize.I.Format(texts + (turns.TrueForAll(turn => turn.IsOut()) ? "Perfect" : "NoHits"), WhoPitchedTo(isPlayerTurn: true));
    }

    /// The name of the pitcher, or of the school if there were several.
    static string WhoPitchedTo(bool isPlayerTurn) => PlaysOf(isPlayerTurn).Select(atBat => atBat.Pitcher)
        .DistinctBy(pitcher => pitcher.memberId).ToList() is [var only]
        ? only.LastName : (isPlayerTurn ? Game.rivalTeam : Game.playerTeam).SchoolName;

    /// About a girl's first hit for the club, or the hit that ends a no-hitter: praise for the girl of the player's side who deserves it.
    public static string? OfFirstHit(IUsableAtBat play) => IsFirstForClub(play)
        ? Localize.I.Format(play.IsHomeRun() ? "MatchFieldFirstHomer" : "MatchFieldFirstHit", play.Batter.LastName)
        : !EndsNoHitter(play) ? null
        : play.IsPlayerTurn ? Localize.I.Format("MatchFieldNoHitterBroken", play.Batter.LastName)
        : Localize.I.Format("MatchFieldNoHitterLost", WhoPitchedTo(isPlayerTurn: false));

    /// She has never played for the club before this match. Helpers on a journey aren't members, and practice matches aren't
    /// recorded, so it would be told in each of them.
    public static bool IsFirstMatchOf(ulong girl, MatchMode mode) => mode is { IsForClub: true, IsSettled: true }
        && Context.ResultStore.IsFirstMatchOf(girl) && !Context.CompetitionResultStore.HasPlayed(girl);

    static bool IsInFirstMatch(IUsableAtBat play) => play.IsPlayerTurn && IsFirstMatchOf(play.Batter.memberId, Game.Mode);

    /// The next batter bats for the club for the first time.
    public static bool IsDebut(IUsableAtBat next) => IsInFirstMatch(next)
        && !PlaysOf(isPlayerTurn: true).Any(play => play.Batter.memberId == next.Batter.memberId && !play.IsStealBase());

    /// The same for a girl who is rare enough that the player has been waiting for this moment.
    public static bool IsDebutOfStar(IUsableAtBat next) => next.Batter.PlayerCharacter?.Rarity >= RarityEnum.SSR && IsDebut(next);

    static bool IsFirstForClub(IUsableAtBat play) => play.IsHit() && IsInFirstMatch(play)
        && PlaysOf(isPlayerTurn: true).Count(atBat => atBat.IsHit() && atBat.Batter.memberId == play.Batter.memberId) == 1;

    /// A side's first hit, so late that everybody was already thinking of a no-hitter.
    static bool EndsNoHitter(IUsableAtBat play) =>
        play.InningNumber > FirstInning && play.IsHit() && PlaysOf(play.IsPlayerTurn).Count(atBat => atBat.IsHit()) == 1;

    /// Most strikeouts are ordinary outs. This one ends the half with runners on base, ends the match, or is the pitcher's tenth.
    public static bool IsBigStrikeout(IUsableAtBat strikeout) => strikeout.IsLastOut()
        || strikeout.IsEndOffense() && strikeout.BeforeGameSituation!.NumOfBaseRunner > 0
        || (strikeout.IsPlayerTurn ? Game.rivalTeam : Game.playerTeam).GetMember(strikeout.Pitcher.memberId)?.pitchingHistory
            .GetResult(strikeout.SerialNumber).numOfStrikeout == Strikeouts - 1;

    /// About the next batter.
    public static string? OfBatter(IUsableAtBat next)
    {
        var team = next.IsPlayerTurn ? Game.playerTeam : Game.rivalTeam;
        var day = team.GetMember(next.Batter.memberId)?.battingHistory.GetAtBatWithoutStealBase(int.MaxValue) ?? [];
        string name = next.Batter.LastName;
        if (day.Exists(one => one.IsSingle()) && day.Exists(one => one.IsDouble()) && day.Exists(one => one.IsTriple()) && !day.Exists(one => one.IsHomeRun()))
            return Localize.I.Format("MatchFieldCycle", name);
        return day.Count >= Hits && day.TrueForAll(one => one.IsHit()) ? Localize.I.Format("MatchFieldEveryTime", name, day.Count) : null;
    }
}
