namespace Quorvin.Success.Data;

/// The current step of a run.
public enum StorySessionStep
{
    CardGame,

    /// The card game is over; the player still has to choose skills and items.
    SkillSelection,

    /// The run was given up.
    Finished,
}
