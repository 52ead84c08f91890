using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Tutorial;

/// The time of day during a school's first game and the following evening. When the player has entered the club, the real time applies.
public static class StoryLight
{
    /// Null when the real time applies.
    public static BackgroundTimeSlot? Now => Player.TutorialProgress.Data == null || TutorialData.GetTutorialFinished() ? null
        : TutorialData.GetTutorialProgressEnum() switch
        {
            < TutorialProgress.MatchPartACompleted => BackgroundTimeSlot.Daylight,
            // The player enters the names in a diary that evening.
            <= TutorialProgress.TutorialGatcha when SceneManager.I.CurrentScene is TutorialScene => BackgroundTimeSlot.Sunset,
            _ => null,
        };

    /// For a story without its own time of day. On the first evening it follows a match.
    public static BackgroundTimeSlot Of(BackgroundTimeSlot told) =>
        told == BackgroundTimeSlot.Daylight && Player.TutorialProgress.Data != null && !TutorialData.GetTutorialFinished() ? Card.CardPlace.Now : told;
}
