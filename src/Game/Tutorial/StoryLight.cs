using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Tutorial;

/// The light of a school's first two days, which the player sees within an hour: whatever her clock says, no evening is followed by its own noon.
public static class StoryLight
{
    /// Null when the clock holds.
    public static BackgroundTimeSlot? Now => Player.TutorialProgress.Data == null || TutorialData.GetTutorialFinished() ? null
        : TutorialData.GetTutorialProgressEnum() switch
        {
            < TutorialProgress.MatchPartACompleted => BackgroundTimeSlot.Daylight,
            // The names are written into the diary of that evening. At home the next day has begun.
            < TutorialProgress.MatchPartBStart_1 when SceneManager.I.CurrentScene is TutorialScene => BackgroundTimeSlot.Sunset,
            < TutorialProgress.MatchPartBCompleted => BackgroundTimeSlot.Daylight,
            _ => BackgroundTimeSlot.Sunset,
        };

    /// Of a story that doesn't know when it is told.
    public static BackgroundTimeSlot Of(BackgroundTimeSlot told) => told == BackgroundTimeSlot.Daylight ? Now ?? told : told;
}
