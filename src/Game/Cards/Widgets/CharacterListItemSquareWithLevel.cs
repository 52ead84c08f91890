/*
 * Puts a level, a score and a rank below a nested card and shows at most one of them. SetCharacter
 * writes all three values, so SetAttentionMode only has to switch the objects around them. The
 * mode is kept in a field and applied again by SetCharacter, so the two can be called in either
 * order.
 */
using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.GUI;

/// A card with her level, score or rank below it.
public sealed class CharacterListItemSquareWithLevel : Component
{
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly Text level = null!;
    [Layout] readonly Text? evaluationScore;
    [Layout] readonly RankMark? evaluationRank;
    [Layout] readonly SceneObject? levelObject, evaluationObject, evaluationRankObject;
    [Layout] public readonly Button button = null!;

    AttentionParameterMode currentAttentionParameterMode;

    public CharacterListItem CharacterListItem => characterListItem;

    public void SetCharacter(Character? character)
    {
        characterListItem.Object.Active = level.Object.Active = character != null;
        if (character != null)
        {
            characterListItem.SetCharacter(character, skinOn: true);
            level.Value = character.Level < character.GetMaxLevel() ? $"{character.Level}" : Localize.I.Get("LevelMax");
        }
        // For null these interpolate to an empty text, which clears the values of the previous
        // girl.
        evaluationScore?.Value = $"{character?.Evaluation.EvaluationScore:N0}";
        evaluationRank?.Rank = $"{character?.Evaluation.EvaluationRank}";
        SetAttentionMode(currentAttentionParameterMode);
    }

    public void SetAttentionMode(AttentionParameterMode mode)
    {
        currentAttentionParameterMode = mode;
        // Excesses and SceneEvaluationScoreAndRank match none of the three, so they hide all of
        // them.
        levelObject?.Active = mode == AttentionParameterMode.Level;
        evaluationObject?.Active = mode == AttentionParameterMode.EvaluationScore;
        evaluationRankObject?.Active = mode == AttentionParameterMode.EvaluationRank;
    }
}
