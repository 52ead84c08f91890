using Quorvin.Model;

namespace Quorvin.Scene.Order;

/// The strength of a card without the bonuses from trust.
public class SceneEvaluationRankCalculator(ICharacter character) : EvaluationRankCalculator(character, withTrust: false);
