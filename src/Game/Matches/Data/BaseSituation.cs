using Quorvin.Match.NeoLogic.LuaData;

namespace Quorvin.Match.Data;

/// The runners on each base; 0 for none.
public sealed class BaseSituation
{
    public bool isPlayerTurn;
    public ulong firstMemberId;
    public ulong secondMemberId;
    public ulong thirdMemberId;

    public BaseSituation(bool isPlayer) => isPlayerTurn = isPlayer;

    public BaseSituation(bool isPlayer, ulong[]? ids) : this(isPlayer)
    {
        if (ids is [var first, var second, var third]) (firstMemberId, secondMemberId, thirdMemberId) = (first, second, third);
    }

    public BaseSituation(Simulator simulator)
        : this(simulator.IsPlayerTurn(), [.. simulator.currentInning.ground.Bases().Select(runner => runner?.id ?? 0)]) { }

    public BaseSituation(BaseSituation origin) : this(origin.isPlayerTurn, [origin.firstMemberId, origin.secondMemberId, origin.thirdMemberId]) { }

    public bool IsFirst => firstMemberId != 0;
    public bool IsSecond => secondMemberId != 0;
    public bool IsThird => thirdMemberId != 0;
    public bool IsFullBase => NumOfPerson == 3;
    public bool IsScoringArea => ScoringRunnerCount > 0;
    public bool IsScoringAreaTwoRunner => ScoringRunnerCount == 2;
    public int ScoringRunnerCount => (IsSecond ? 1 : 0) + (IsThird ? 1 : 0);
    public int NumOfPerson => ScoringRunnerCount + (IsFirst ? 1 : 0);

    /// One bit for each base; first base is the lowest.
    public int Taken => (IsFirst ? 1 : 0) | (IsSecond ? 2 : 0) | (IsThird ? 4 : 0);

    /// The runner nearest to home comes first.
    public List<ulong> Runners => [.. new[] { thirdMemberId, secondMemberId, firstMemberId }.Where(id => id != 0)];

    /// The lead runner who is forced to go on a ground ball.
    public ulong ForceOutAvailableTopRunnerId => !IsFirst ? 0 : !IsSecond ? firstMemberId : !IsThird ? secondMemberId : thirdMemberId;
}
