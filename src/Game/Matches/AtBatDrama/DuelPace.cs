namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

/// Which at-bats are duels: those that weigh most, at most one in each half inning, and few before the end of a match counts on them.
public sealed class DuelPace
{
    // How many a match has had at most after each inning. Its last one always has room for another.
    static readonly int[] Most = [1, 1, 1, 1, 1, 2, 3, 3, 4];

    const int Opening = 3;

    // What has to hang on the first of a match. It gets less with each half, so that hardly any match goes without, but a duel always decides something.
    const double First = 0.08, Each = 0.0042, Least = 0.03;

    readonly List<Inning> played = [];

    public IReadOnlyList<Inning> Played => played;

    static Inning Now => new(Context.LogicCore.Simulator!.InningNumber(), Context.LogicCore.Simulator.OnTop());

    /// The skipper decides this at-bat, and has more than one way to turn it, or has begun to. At the last out that may turn a match one will do.
    public bool IsDue => IsMoment
        && (Context.LogicCore.CurrentTacticDic.Count > 0 || OrderMenu.ForPlay() is var menu && (menu is { HasSeveral: true, IsUndecided: true }
        || IsFateful && (Moment.MayBeLast || !menu.HasChoice)));

    /// One swing may tie the match, win or lose it, and there is hardly another chance. Nobody lets that run by, even if she can pay nothing.
    public static bool IsFateful => Moment is { IsInLastInning: true, IsTurningPoint: true };

    static MatchMoment Moment => new(new(Context.LogicCore.Simulator!), Now.HalfIndex);

    /// The one who has batted last has brought it about.
    public bool IsToBeAnnounced => IsMoment
        && new Data.GameSituation(Context.LogicCore.Simulator!).baseSituation.Runners.Contains(Context.LogicCore.CurrentInning().atBatInfo.hitter.id);

    /// The last one of this side was seen from further away.
    public bool ComesNear => played.Count(half => half.OnTop == Now.OnTop) % 2 == 1;

    bool IsMoment => IsMomentFor(new(Context.LogicCore.Simulator!), Now);

    /// Whether the at-bat weighs enough.
    public bool IsMomentFor(Data.GameSituation now, Inning half)
    {
        if (played.Contains(half) || played.Count >= MostAfter(half.InningNumber)) return false;
        // In a tie-break somebody is on base anyway, and what is made of it counts.
        if (MatchCommon.IsTieBreak(half.InningNumber) && now is { outCount: 0, baseSituation.IsFullBase: false }) return false;
        var moment = new MatchMoment(now, half.HalfIndex);
        if (half.InningNumber <= Opening) return moment.IsHuge;
        if (played.Count == 0)
            return (now.baseSituation.IsScoringArea || moment.IsInLastInning) && moment.Stakes >= Math.Max(Least, First - Each * half.HalfIndex);
        // Afterwards a half waits for its last out or full bases, unless even more hangs on this at-bat.
        return moment.IsHuge || moment.IsBig && (now.outCount == MatchCommon.OutCountMax - 1 || now.baseSituation.IsFullBase);
    }

    static int MostAfter(int inning) => Most[Math.Min(inning, Most.Length) - 1] + Math.Max(0, inning - Most.Length);

    /// This half has had its duel.
    public void Play() => played.Add(Now);

    /// Goes on with a match that was broken off.
    public void Resume(IEnumerable<Inning> innings)
    {
        played.Clear();
        played.AddRange(innings);
    }
}
