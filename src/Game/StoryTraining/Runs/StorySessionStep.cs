namespace Quorvin.Success.Data;

/// Where a run stands.
public enum StorySessionStep
{
    CardGame,

    /// The cards are played; skills and items are still to be chosen.
    SkillSelection,

    /// It was given up.
    Finished,
}
