namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchResult;

/// Sums up a half in one line about the girl who decided it. If the team has scored, that is the one whose play turned the match
/// or helped most to win it.
public static class HalfResult
{
    const int ManyStrikeouts = 2;

    /// For example "Top 4: Nami got out of it! Runner on third, 2 strikeouts".
    public static Notice Of(Inning half) => Of(half, half.atBats);

    /// <param name="plays">The plays of the half to sum up.</param>
    public static Notice Of(Inning half, IReadOnlyList<IUsableAtBat> plays)
    {
        // Naming the half would sound as if it were over. Once it is over, all its plays count, so that every display names the
        // same girl.
        bool isOver = half.atBats[^1].IsEndOffense();
        var (key, hero, figures) = StoryOf(half.IsPlayerTurn, isOver ? half.atBats : plays);
        string words = Localize.I.Format($"MatchHalf{key}", [hero?.LastName ?? "", .. figures]);
        return new(isOver ? Localize.I.Format("MatchFieldBrief", NameOf(half), words) : words, hero);
    }

    /// Sums up the plays that weren't shown: their runs, and the deciding play. Null without runs.
    /// <param name="seen">Plays among them that the player has just seen. Their runs count, but they aren't named again.</param>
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

    /// For example "Nami scores".
    public static string HomeBy(IUsableAtBat play) => play.Point() > 1 ? Localize.I.Format("MatchFieldComeHome", play.Point())
        : Localize.I.Format("MatchFieldComesHome", ScorerOf(play));

    public static string ScorerOf(IUsableAtBat play) =>
        (play.IsPlayerTurn ? Context.GameData!.playerTeam : Context.GameData!.rivalTeam).GetMember(play.Scorers().First())
            ?.PlayerCharacter?.ProfileMaster?.lastName ?? "";

    /// How the runners have reached base, the one closest to home first: "Nami: single · Yui: walk".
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
        // The runners she had when she came to bat, because a double play removes one of them.
        if (isOwn)
        {
            int left = last.IsStealBase() ? onBase : last.Before().baseSituation.Taken;
            return onBase > 0 ? (left > 1 ? "LeftClose" : "Left", last.Batter, [RunnersOn(left)]) : (isInOrder ? "Silent" : "Quiet", pitcher, []);
        }
        // A runner on first is a chance for us, but not yet a danger.
        return onBase > 1 ? (isAlone && strikeouts >= ManyStrikeouts ? "EscapedAlone" : "Escaped", last.Pitcher, [RunnersOn(onBase), strikeouts])
            : (isAlone && strikeouts == MatchCommon.OutCountMax ? isInOrder ? "StruckOut" : "ThreeStrikeouts" : isInOrder ? "InOrder" : "Kept", pitcher, []);
    }

    /// The most important play. Late in the match, it is the last one that took the lead, or else one that tied the match; before
    /// that, the one with the most runs. Outs only count if no other play has scored.
    public static IUsableAtBat BestOf(IEnumerable<IUsableAtBat> plays) => plays.Where(play => play.IsOffenceScored()).Index()
        .MaxBy(one => (!one.Item.IsOut(), one.Item.InningNumber >= MatchCommon.LateInning ? 0 : one.Item.Point(),
            one.Item.IsTurn(), one.Item.IsTurn() && one.Item.AfterGameSituation.IsOffenceWinning ? one.Index : -1, one.Item.ChanceGained())).Item;

    /// An error is no merit of the batter's, and we don't name the fielder. A double play isn't a success either, even if a run
    /// scores.
    static PlayerBase? HeroOf(IUsableAtBat play) => play.IsError() || play.IsDoublePlay() ? null : play.Batter;

    /// For example "Homers: Nami, Yui", if home runs by several players have brought all runs.
    static string? HomersIn(IEnumerable<IUsableAtBat> plays, int runs)
    {
        IUsableAtBat[] homers = [.. plays.Where(play => play.IsHomeRun())];
        return homers.Length > 1 && homers.Sum(play => play.Point()) == runs
            ? Localize.I.Format("MatchHalfHomers", Localize.I.List([.. homers.Select(play => play.Batter.LastName).Distinct()])) : null;
    }

    /// For example "Nami's go-ahead double".
    /// <param name="isAll">False if it has only brought some of the runs in the same text.</param>
    static string DeedOf(IUsableAtBat play, bool isAll = true) =>
        play.IsHit() || play.IsWalk() ? Localize.I.Format(isAll ? "MatchHalfDeed" : "MatchHalfDeedAmong", play.Batter.LastName, Deed.NameOf(play))
        : play.IsDoublePlay() ? Localize.I.Format("MatchHalfDoublePlay", HomeBy(play))
        : Localize.I.Format("MatchHalfPlay", play.Batter.LastName);

    /// For example "Runners on first and third".
    static string RunnersOn(int taken) => Localize.I.Get($"MatchHalfOnBase{taken}");

    static string NameOf(Inning half) => Localize.I.Format(half.IsTop ? "MatchCutinInningTop" : "MatchCutinInningBottom", half.number);
}
