/*
 * Shows a card's score and rank, recalculating the rating first so that earlier changes to the
 * card count. The score shown stops at 9999, but the rank still follows the full rating.
 */
using Quorvin.Scene.Order;

namespace Quorvin.GUI;

/// A card's rating: its score and rank.
public sealed class CharacterEvaluation : Component
{
    const int DisplayedMaxEvaluation = 9999;

    [Layout] readonly Text evaluationText = null!;
    [Layout] readonly RankMark evaluationRank = null!;

    public void Init(ICharacter character)
    {
        character.Evaluation?.ReCalculate();
        // Without a rating, the score reads 0 and the rank becomes an empty string.
        evaluationText.Value = $"{Math.Min(character.Evaluation?.EvaluationScore ?? 0, DisplayedMaxEvaluation):N0}";
        evaluationRank.Rank = $"{character.Evaluation?.EvaluationRank}";
        evaluationRank.Object.Active = true;
    }

    public void SetTextColor(int gain) => evaluationText.Color = EvaluationRankCalculator.GetGainTextColor(gain);
}
