/*
 * Joins a partner's fixed data with her progress in the run. Implementers supply the model, level
 * and counts; the default members look up the texts and requirements for the current level in the
 * model, so they change when Level does. They are reached through the interface type.
 */
using Quorvin.Model;

namespace Quorvin.SuccessCardGame;

/// A partner in a training run, with her special practice.
public interface ISpecialPractice
{
    PartnerCharacterEncounter Model { get; }
    int Intimacy { get; }
    int RemainingTurnCount { get; }
    int Level { get; }

    /// The remaining days of the special practice.
    int SpecialTurnCount { get; }

    int PowerClearCount { get; }
    int TechniqueClearCount { get; }
    int SpeedClearCount { get; }
    TagStatus Tag { get; }

    string Name => Model.Name;
    string Title => Model.GetTitle(Level);
    string Description => Model.GetDescription(Level);
    int CardGroup => Model.planningCardGroup;
    int RequireIntimacy => Model.RequireIntimacy(Level);
    int RequirePowerPoint => Model.PointPower(Level);
    int RequireTechniquePoint => Model.PointTechnique(Level);
    int RequireSpeedPoint => Model.PointSpeed(Level);
    /// <summary>
    /// Points beyond the requirement count as 0 missing: 12 of 10 gives 0, not -2. The score takes
    /// speed before technique.
    /// </summary>
    SuccessCardScore Missing => new(Math.Max(0, RequirePowerPoint - PowerClearCount), Math.Max(0, RequireSpeedPoint - SpeedClearCount),
        Math.Max(0, RequireTechniquePoint - TechniqueClearCount));
    int WinEpisodeId => Model.WinEpisodeId(Level);
    int ImageId => Model.ImageId(Level);
    /// <summary>
    /// The level has to pass the last one: with a MaxLevel of 3, this is true from 4.
    /// </summary>
    bool AllClear => Level > Model.MaxLevel;
    bool IntimacyMax => Intimacy >= RequireIntimacy;
}
