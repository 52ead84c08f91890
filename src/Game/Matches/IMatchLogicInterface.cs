using Quorvin.Match.Data;

namespace Quorvin.Match.NeoLogic;

/// Plays a match from start data of some kind.
public interface IMatchLogicInterface<in T>
{
    void PlayBall(T responseData);
    void ProcessInning();
    void FinishInning();
    bool IsGameSet();
    void OperateTactics(int tacticsId, ulong[]? otherParams);
    List<MatchInning>? GetMatchAtBatInfoes();
    MatchInningScore? GetInningScore();
    MatchAtBat? GetLastAtBat();
    List<Tactics> GetActiveTactics();
}
