using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Tutorial;

/// The light of a school's first game and of the evening after it. From her first step into the club on, the player's clock holds.
public static class StoryLight
{
    /// Null when the clock holds.
    public static BackgroundTimeSlot? Now => Player.TutorialProgress.Data == null || TutorialData.GetTutorialFinished() ? null
        : TutorialData.GetTutorialProgressEnum() switch
        {
            < TutorialProgress.MatchPartACompleted => BackgroundTimeSlot.Daylight,
            // The names are written into the diary of that evening.
            <= TutorialProgress.TutorialGatcha when SceneManager.I.CurrentScene is TutorialScene => BackgroundTimeSlot.Sunset,
            _ => null,
        };

    /// Of a story that doesn't know when it is told. On the first evening it follows a match.
    public static BackgroundTimeSlot Of(BackgroundTimeSlot told) =>
        told == BackgroundTimeSlot.Daylight && Player.TutorialProgress.Data != null && !TutorialData.GetTutorialFinished() ? Card.CardPlace.Now : told;
}
