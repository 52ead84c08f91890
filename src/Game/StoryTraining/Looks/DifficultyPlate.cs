/*
 * Shows a difficulty as a label on a colored shape; the text key contains the name of the enum
 * value, so renaming one needs a matching text.
 */
namespace Quorvin.Success;

/// The difficulty of a story, each in a different color.
public sealed class DifficultyPlate : Component
{
    [Layout] readonly Text label = null!;

    public void Show(UserSuccessStory.Difficulty difficulty)
    {
        label.Value = Localize.I.Get($"StoryTrainingDifficulty{difficulty}");
        Get<Shape>()!.Fill = Theme.Color(difficulty switch
        {
            UserSuccessStory.Difficulty.Hard => "danger.fill",
            UserSuccessStory.Difficulty.Normal => "grass.700",
            _ => "sky.700",
        });
    }
}
