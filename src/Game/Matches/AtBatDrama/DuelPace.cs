namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Character = Quorvin.Match.NeoLogic.LuaData.Character;

/// Decides which at-bats become duels: the most important ones, one at most in each half inning, and only few early in the match.
public sealed class DuelPace
{
    // The highest number of duels by the end of each inning. The last inning may always have one more.
    static readonly int[] Most = [1, 1, 1, 1, 1, 2, 3, 3, 4];

    const int Opening = 3;

    // How important the first duel of a match has to be. The limit falls with each half, so that almost every match has a duel,
    // but each one decides something.
    const double First = 0.08, Each = 0.0042, Least = 0.03;

    readonly List<Inning> played = [];

    public IReadOnlyList<Inning> Played => played;

    static Inning Now => new(Context.LogicCore.Simulator!.InningNumber(), Context.LogicCore.Simulator.OnTop());

    /// The at-bat is important enough, and the player has more than one useful order or has already given one. For a last out
    /// that may turn the match, one order is enough.
    public bool IsDue => IsMoment && IsWorthADuel(Context.LogicCore.CurrentInning().atBatInfo.hitter)
        && (Context.LogicCore.CurrentTacticDic.Count > 0 || OrderMenu.ForPlay() is var menu && (menu is { HasSeveral: true, IsUndecided: true }
        || IsFateful && (Moment.MayBeLast || !menu.HasChoice)));

    /// One swing may tie, win or lose the match, and there is hardly another chance. Such an at-bat is a duel even if the player
    /// can't pay for any order.
    public static bool IsFateful => Moment is { IsInLastInning: true, IsTurningPoint: true };

    static MatchMoment Moment => new(new(Context.LogicCore.Simulator!), Now.HalfIndex);

    /// The last batter has brought about this moment.
    public bool IsToBeAnnounced => IsMoment
        && new Data.GameSituation(Context.LogicCore.Simulator!).baseSituation.Runners.Contains(Context.LogicCore.CurrentInning().atBatInfo.hitter.id)
        && NeoCharacterDisplay.RegisteredNextHitter(Context.LogicCore) is { } next && IsWorthADuel(next);

    /// Pitchers get on base half as often as others, so their at-bats promise little unless the match may be decided.
    static bool IsWorthADuel(Character batter) => !batter.isPitcher || IsFateful;

    /// The last duel of this side was seen from further away, so this one is seen from close by.
    public bool ComesNear => played.Count(half => half.OnTop == Now.OnTop) % 2 == 1;

    bool IsMoment => IsMomentFor(new(Context.LogicCore.Simulator!), Now);

    public bool IsMomentFor(Data.GameSituation now, Inning half)
    {
        if (played.Contains(half) || played.Count >= MostAfter(half.InningNumber)) return false;
        // In a tie-break there are always runners, so they don't make a moment special.
        if (MatchCommon.IsTieBreak(half.InningNumber) && now is { outCount: 0, baseSituation.IsFullBase: false }) return false;
        var moment = new MatchMoment(now, half.HalfIndex);
        if (!moment.IsWithinSight) return false;
        if (half.InningNumber <= Opening) return moment.IsHuge;
        if (played.Count == 0)
            return (now.baseSituation.IsScoringArea || moment.IsInLastInning) && moment.Stakes >= Math.Max(Least, First - Each * half.HalfIndex);
        // After the first duels, a half keeps its duel for the last out or full bases, unless this at-bat is even more important.
        return moment.IsHuge || moment.IsBig && (now.outCount == MatchCommon.OutCountMax - 1 || now.baseSituation.IsFullBase);
    }

    static int MostAfter(int inning) => Most[Math.Min(inning, Most.Length) - 1] + Math.Max(0, inning - Most.Length);

    /// Marks the duel of this half as played.
    public void Play() => played.Add(Now);

    /// Restores the duels of a match that was broken off.
    public void Resume(IEnumerable<Inning> innings)
    {
        played.Clear();
        played.AddRange(innings);
    }
}
