/*
 * Selects which check CharacterStatusFilterCondition runs and which text it shows.
 */
namespace Quorvin.Dialog.CharacterSort;

public enum FilterConditionType { EvaluationScore, Status, HasSkill, AttributeType, HeavenSkill, GoldSkill }
