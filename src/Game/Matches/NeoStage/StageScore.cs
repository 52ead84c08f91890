/*
 * Holds both sides' runs at one moment, taken from a game situation.
 */
namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.Data;

public readonly record struct StageScore(int PlayerScore, int OpponentScore)
{
    public StageScore(GameSituation situation) : this(situation.playerScore, situation.rivalScore) { }
}
