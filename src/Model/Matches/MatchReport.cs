using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.Match;

/// What has come out of a match that was played to the end.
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

    /// Every play, put together when somebody asks.
    public List<MatchInning> Innings => LuaObject.To<List<MatchInning>>(match.Child("live").Call("ToSimpleTable"))!;

    public MatchInningScore InningScore => LuaObject.To<MatchInningScore>(globals.CallPlain("GetInningScore", match.Table))!;
}
