namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchResult;

/// How a half went, in a line about whoever made it so. Of those that have scored she is the one whose play has turned the match, or has helped most to win it.
public static class HalfResult
{
    const int ManyStrikeouts = 2;

    /// "Top 4: Nami got out of it! Runner on third, 2 strikeouts".
    public static Notice Of(Inning half) => Of(half, half.atBats);

    /// <param name="plays">Those of the half that are to be told.</param>
    public static Notice Of(Inning half, IReadOnlyList<IUsableAtBat> plays)
    {
        // With its name it would sound as if the half were over. Once it is, all of it counts, as on the board, and everybody names the same girl.
        bool isOver = half.atBats[^1].IsEndOffense();
        var (key, hero, figures) = StoryOf(half.IsPlayerTurn, isOver ? half.atBats : plays);
        string words = Localize.I.Format($"MatchHalf{key}", [hero?.LastName ?? "", .. figures]);
        return new(isOver ? Localize.I.Format("MatchFieldBrief", NameOf(half), words) : words, hero);
    }

    /// What has been played unseen: its runs, and the play that has decided about them. Null without any.
    /// <param name="seen">Those among them that were shown. Their runs count, but nobody is told of them again.</param>
    public static Notice? Of(IReadOnlyList<(Inning Half, IUsableAtBat Play)> unseen, IReadOnlySet<IUsableAtBat>? seen = null)
    {
        var scored = unseen.Where(one => one.Play.IsOffenceScored()).ToArray();
        var news = Array.FindAll(scored, one => seen?.Contains(one.Play) != true);
        if (news.Length == 0) return null;
        if (scored.All(one => one.Half == scored[0].Half)) return Of(scored[0].Half, [.. scored.Select(one => one.Play)]) with { IsNews = true };
        int RunsOf(bool isOwn) => scored.Where(one => one.Half.IsPlayerTurn == isOwn).Sum(one => one.Play.Point());
        var best = BestOf(news.Select(one => one.Play));
        return new(Localize.I.Format("MatchFieldHalvesRuns", RunsOf(true), RunsOf(false)),
            HeroOf(best), best.IsHomeRun() || best.IsTurn() && best.IsHit()
                ? Localize.I.Format("MatchFieldBrief", NameOf(scored.First(one => one.Play == best).Half), DeedOf(best)) : "") { IsNews = true };
    }

    public static string ScoreOf(GameSituation now) =>
        Localize.I.Format($"MatchFieldScore{(now.IsDrawing ? "Level" : now.IsPlayerWinning ? "Ahead" : "Behind")}", now.playerScore, now.rivalScore);

    /// "Nami scores".
    public static string HomeBy(IUsableAtBat play) => play.Point() > 1 ? Localize.I.Format("MatchFieldComeHome", play.Point())
        : Localize.I.Format("MatchFieldComesHome", ScorerOf(play));

    public static string ScorerOf(IUsableAtBat play) =>
        (play.IsPlayerTurn ? Context.GameData!.playerTeam : Context.GameData!.rivalTeam).GetMember(play.Scorers().First())
            ?.PlayerCharacter?.ProfileMaster?.lastName ?? "";

    /// How the runners have got on base, the one nearest to home first: "Nami: single · Yui: walk".
    public static string OfRunners(GameSituation now, Inning half) => string.Join(" · ", now.baseSituation.Runners
        .Select(runner => half.atBats.LastOrDefault(play => play.Batter.memberId == runner && !play.IsStealBase())).OfType<IUsableAtBat>()
        .Select(play => Localize.I.Format("MatchHalfReached", play.Batter.LastName, Localize.I.Get($"MatchHalfReached{WayOnOf(play)}"))));

    static string WayOnOf(IUsableAtBat play) => play.IsTriple() ? "Triple" : play.IsDouble() ? "Double" : play.IsHit() ? "Single"
        : play.IsWalk() ? "Walk" : play.IsError() ? "Error" : "Other";

    static (string Key, PlayerBase? Hero, object[] Figures) StoryOf(bool isOwn, IReadOnlyList<IUsableAtBat> plays)
    {
        var last = plays[^1];
        int runs = plays.Sum(play => play.Point());
        if (runs > 0)
        {
            if (!isOwn && last.IsDoublePlay() && last.IsEndOffense() && !last.IsOffenceScored()) return ("LostThenDoublePlay", last.Pitcher, [runs]);
            var best = BestOf(plays);
            return ((isOwn ? "Scored" : "Lost") + (best.IsError() ? "ByError" : ""), HeroOf(best),
                [runs, HomersIn(plays, runs) ?? DeedOf(best, isAll: best.Point() == runs)]);
        }
        int strikeouts = plays.Count(atBat => atBat.IsStrikeOut()), onBase = (isOwn ? [last] : plays).Max(play => play.AfterGameSituation.baseSituation.Taken);
        var pitcher = last.Pitcher;
        bool isAlone = plays.All(atBat => atBat.Pitcher.memberId == pitcher.memberId), isInOrder = isAlone && plays.All(atBat => atBat.IsOut());
        // Those for whom she has batted: a double play takes one of them.
        if (isOwn)
            return onBase > 0 ? ("Left", last.Batter, [RunnersOn(last.IsStealBase() ? onBase : last.Before().baseSituation.Taken)])
                : (isInOrder ? "Silent" : "Quiet", pitcher, []);
        // One on first was a chance, but is no danger.
        return onBase > 1 ? (strikeouts >= ManyStrikeouts ? "EscapedAlone" : "Escaped", last.Pitcher, [RunnersOn(onBase), strikeouts])
            : (isAlone && strikeouts == MatchCommon.OutCountMax ? isInOrder ? "StruckOut" : "ThreeStrikeouts" : isInOrder ? "InOrder" : "Kept", pitcher, []);
    }

    /// None with an out, if anything else has scored: late the last one that has brought the lead, else one that has tied it. Before that
    /// the one with most runs.
    public static IUsableAtBat BestOf(IEnumerable<IUsableAtBat> plays) => plays.Where(play => play.IsOffenceScored()).Index()
        .MaxBy(one => (!one.Item.IsOut(), one.Item.InningNumber >= MatchCommon.LateInning ? 0 : one.Item.Point(),
            one.Item.IsTurn(), one.Item.IsTurn() && one.Item.AfterGameSituation.IsOffenceWinning ? one.Index : -1, one.Item.ChanceGained())).Item;

    /// An error isn't the batter's, and whose it is needn't be said. Nobody is proud of a double play, whoever comes home on it.
    static PlayerBase? HeroOf(IUsableAtBat play) => play.IsError() || play.IsDoublePlay() ? null : play.Batter;

    /// "Homers: Nami, Yui", where several have brought all the runs.
    static string? HomersIn(IEnumerable<IUsableAtBat> plays, int runs)
    {
        IUsableAtBat[] homers = [.. plays.Where(play => play.IsHomeRun())];
        return homers.Length > 1 && homers.Sum(play => play.Point()) == runs
            ? Localize.I.Format("MatchHalfHomers", Localize.I.List([.. homers.Select(play => play.Batter.LastName).Distinct()])) : null;
    }

    /// "Nami's go-ahead double".
    /// <param name="isAll">Otherwise it has brought only some of the runs that are told with it.</param>
    static string DeedOf(IUsableAtBat play, bool isAll = true) =>
        play.IsHit() || play.IsWalk() ? Localize.I.Format(isAll ? "MatchHalfDeed" : "MatchHalfDeedAmong", play.Batter.LastName, Deed.NameOf(play))
        : play.IsDoublePlay() ? Localize.I.Format("MatchHalfDoublePlay", HomeBy(play))
        : Localize.I.Format("MatchHalfPlay", play.Batter.LastName);

    /// "Runners on first and third".
    static string RunnersOn(int taken) => Localize.I.Get($"MatchHalfOnBase{taken}");

    static string NameOf(Inning half) => Localize.I.Format(half.IsTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", half.number);
}
