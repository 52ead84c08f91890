using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.Match;

/// The results of a finished match.
public sealed class MatchReport
{
    readonly LuaObject match, globals;

    internal MatchReport(LuaObject match, LuaObject globals)
    {
        (this.match, this.globals) = (match, globals);
        (PlayerScore, RivalScore) = (Match.PlayerTeam().score, Match.OpponentTeam().score);
    }

    public int PlayerScore { get; }
    public int RivalScore { get; }

    public Simulator Match => new(match);

    /// Every play, collected on first use.
    public List<MatchInning> Innings => LuaObject.To<List<MatchInning>>(match.Child("live").Call("ToSimpleTable"))!;

    public MatchInningScore InningScore => LuaObject.To<MatchInningScore>(globals.CallPlain("GetInningScore", match.Table))!;
}
