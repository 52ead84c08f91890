/*
 * Holds when the player's side bats or, with isOffence false, when it doesn't.
 */
namespace Quorvin.Match.AtBatDrama;

public sealed class PlayerTurn(bool isOffence) : DecisionCondition
{
    public override bool Evaluation(EvaluationArgument argument) => argument.Simulator.IsPlayerTurn() == isOffence;
}
