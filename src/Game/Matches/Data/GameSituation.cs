/*
 * Holds the outs, scores and runners of one moment and answers questions about them. The scores
 * are stored as player and rival; isPlayerTurn decides which of them the offence and defence
 * properties read, so it must match the side at bat. The chance properties compare the run
 * difference with the runners on base. Inning measures runs and chooses scenes from these
 * snapshots, and MatchMoment can be built from one.
 */
using Quorvin.Match.NeoLogic.LuaData;

namespace Quorvin.Match.Data;

/// The state of a match between two at-bats, as seen from the player's side and from the side at bat.
public sealed class GameSituation
{
    /// <summary>
    /// None has to stay the zero value, because GetReturnRunnerPosition gets it as the default when
    /// nobody fits.
    /// </summary>
    public enum RunnerPosition { None, Batter, First, Second, Third }

    public int outCount;
    public int playerScore;
    public int rivalScore;
    public bool isPlayerTurn;
    public bool isIntentionalWalk; // the last play was an intentional walk
    public BaseSituation baseSituation;

    public GameSituation(bool isPlayer) => (isPlayerTurn, baseSituation) = (isPlayer, new(isPlayer));

    /// <summary>
    /// The source counts by offence and defence, so the scores are swapped when the rival bats:
    /// offence 3 and defence 1 become playerScore 1 and rivalScore 3. isIntentionalWalk stays false
    /// here.
    /// </summary>
    public GameSituation(bool isPlayer, MatchGameSituation situation)
    {
        (isPlayerTurn, outCount, baseSituation) = (isPlayer, situation.outCount, new(isPlayer, situation.baseSituation));
        (playerScore, rivalScore) = isPlayer ? (situation.offenceScore, situation.defenseScore) : (situation.defenseScore, situation.offenceScore);
    }

    public GameSituation(Simulator simulator)
    {
        var inning = simulator.currentInning;
        (outCount, isPlayerTurn, isIntentionalWalk) = (inning.Out(), simulator.IsPlayerTurn(), inning.atBatInfo.intentionalWalkFlag);
        (playerScore, rivalScore) = (simulator.PlayerTeam().score, simulator.OpponentTeam().score);
        baseSituation = new(simulator);
    }

    /// <summary>
    /// Every field has to be named here; a new one that is left out would silently have its default
    /// value in copies.
    /// </summary>
    public GameSituation(GameSituation origin)
    {
        (outCount, playerScore, rivalScore) = (origin.outCount, origin.playerScore, origin.rivalScore);
        (isPlayerTurn, isIntentionalWalk, baseSituation) = (origin.isPlayerTurn, origin.isIntentionalWalk, new(origin.baseSituation));
    }

    public int OffenceScore => isPlayerTurn ? playerScore : rivalScore;
    public int DefenseScore => isPlayerTurn ? rivalScore : playerScore;
    /// <summary>
    /// Has no sign, so a check of who is ahead has to go with it wherever the direction matters.
    /// </summary>
    public int PointDiff => Math.Abs(playerScore - rivalScore);
    public int NumOfBaseRunner => baseSituation.NumOfPerson;

    public bool IsOffenceWinning => OffenceScore > DefenseScore;
    public bool IsOffenceLosing => OffenceScore < DefenseScore;
    public bool IsPlayerWinning => playerScore > rivalScore;
    public bool IsPlayerLosing => playerScore < rivalScore;
    public bool IsDrawing => playerScore == rivalScore;

    public bool IsPointDifferenceWithIn(int point) => PointDiff <= point;

    public bool IsScoringAreaRunnerAndTieScore => IsDrawing && baseSituation.IsScoringArea;
    public bool IsPlayerWinningScoringRunner => IsPlayerWinning && baseSituation.IsScoringArea;
    public bool IsScoringRunnerPreemptive => playerScore + rivalScore == 0 && baseSituation.IsScoringArea;

    /// A home run would tie the game.
    public bool IsOffenceEqualChance => IsOffenceLosing && PointDiff == NumOfBaseRunner + 1;

    /// A home run would take the lead.
    public bool IsOffenceReversalChance => IsOffenceLosing && PointDiff <= NumOfBaseRunner;

    /// <summary>
    /// The batter's own run isn't counted: with a ScoringRunnerCount of 2, one run behind is a
    /// reversal and two runs behind a tie.
    /// </summary>
    public bool IsOffenceScoringRunnerReversal => IsOffenceLosing && PointDiff < baseSituation.ScoringRunnerCount;
    public bool IsOffenceScoringRunnerTie => IsOffenceLosing && PointDiff == baseSituation.ScoringRunnerCount;

    /// The side at bat would lead if all runners scored.
    public bool IsLeadOfRunnerExisting => !IsOffenceWinning && PointDiff < NumOfBaseRunner;

    /// The runner whose run would tie the game if the side is this many runs behind.
    public RunnerPosition GetReturnToTieRunnerPosition(int behindScore, bool isTargetOnlyScoringPosition) =>
        GetReturnRunnerPosition(behindScore - 1, isTargetOnlyScoringPosition);

    /// <summary>
    /// Lists the runners in the order in which they would score, the batter last. With runners on
    /// first and third and all bases allowed, two runs behind means index 1, which is First; three
    /// behind gives Batter, and four None. Zero runs behind means index -1, which gives None as
    /// well.
    /// </summary>
    RunnerPosition GetReturnRunnerPosition(int index, bool isTargetOnlyScoring)
    {
        List<RunnerPosition> order = [];
        if (baseSituation.IsThird) order.Add(RunnerPosition.Third);
        if (baseSituation.IsSecond) order.Add(RunnerPosition.Second);
        if (!isTargetOnlyScoring && baseSituation.IsFirst) order.Add(RunnerPosition.First);
        if (!isTargetOnlyScoring) order.Add(RunnerPosition.Batter);
        return order.ElementAtOrDefault(index);
    }
}
