using Quorvin.Model;

namespace Quorvin.Scene.Order;

/// The strength of a card without anything that trust adds to it.
public class SceneEvaluationRankCalculator(ICharacter character) : EvaluationRankCalculator(character, withTrust: false);
