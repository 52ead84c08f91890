using Quorvin.Model.Master;
using Quorvin.SuccessCardGame;

namespace Quorvin.Model;

/// A practice card, as defined in its table or in a running game.
public interface ISuccessPlanningCard
{
    const int ActionCardGroupId = 128, BombCardGroupId = 256, TrialCardGroupId = 512;

    int Id { get; }
    string? Title { get; }
    string? Description { get; }
    int CardGroupOrigin { get; }
    int Rarity { get; }
    int Level { get; }
    int MaxLifetime { get; }
    int ImageId { get; }

    /// The uniform of the girl in a special practice, if she is from another school.
    Uniform? Uniform { get; }

    SuccessPlanningCard.CardRootCategory RootCategory { get; }
    SuccessPlanningCard.CardTypeCategory TypeCategory { get; }

    /// It was bought or added during the run.
    bool AdditionalCard { get; }

    int CurrentLifetime { get; }
    SuccessCardScore Price { get; }
    IReadOnlyList<SuccessPlanningCardEffect> Effects { get; }
    IReadOnlyList<SuccessPlanningCardCondition> Conditions { get; }

    /// The colors with which it can be combined.
    List<int> CardGroups => SuccessPlanningCard.GetBatchPlayGroups(CardGroupOrigin);

    /// It has an immediate effect and brings no points.
    bool ActionCard => CardGroupOrigin == ActionCardGroupId;

    /// Homework.
    bool BombCard => CardGroupOrigin == BombCardGroupId;

    /// A task.
    bool TrialCard => CardGroupOrigin == TrialCardGroupId;

    /// The description, with the remaining days.
    static string? WithDays(string? description, int days) => description?.Replace("{0}", $"{days}");

    bool SpecialPracticeCard => TypeCategory == SuccessPlanningCard.CardTypeCategory.Special;
    bool TrainingCard => !ActionCard && !BombCard && !TrialCard && !SpecialPracticeCard;

    IEnumerable<SuccessPlanningCardEffect> PositiveEffects => Effects.Where(effect => effect.positive);
    IEnumerable<SuccessPlanningCardEffect> NegativeEffects => Effects.Where(effect => !effect.positive);

    int PowerPoint => ValueOf(SuccessCardEffectEnum.GetPointPower);
    int SpeedPoint => ValueOf(SuccessCardEffectEnum.GetPointSpeed);
    int TechniquePoint => ValueOf(SuccessCardEffectEnum.GetPointTechnique);
    SuccessCardScore Points => new(PowerPoint, SpeedPoint, TechniquePoint);

    /// How much it raises a partner's gauge.
    int Intimacy => PowerPoint + SpeedPoint + TechniquePoint is > 0 and var total ? Manager.Master.SuccessIntimacyCurve.GetByTotalPoint(total) : 0;

    /// If there are several, the first one counts.
    int ValueOf(SuccessCardEffectEnum effect) => PositiveEffects.FirstOrDefault(row => row.Effect == effect)?.value ?? 0;
}
