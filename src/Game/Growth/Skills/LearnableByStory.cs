namespace Quorvin.GUI;

/// The stories in which a skill can be learned, or what is missing for it.
public sealed class LearnableByStory : Component
{
    const int Named = 2;

    [Layout] readonly Text caption = null!, storyDescription = null!;
    [Layout] readonly SceneObject storyOtherObject = null!;

    /// Shown while no skill is selected.
    public void ShowGuide() => Show("Story", Localize.I.Get("CharacterSkillAcquisitionLearnSkillListDialogGuideStory"));

    public void ShowStories(int skillId)
    {
        // One story can be played at several levels.
        string[] titles = [.. Player.SuccessStory.Teaching(skillId).Select(story => story.title).Distinct()];
        Show("Story", titles.Length == 0
            ? Localize.I.Get("CharacterSkillAcquisitionLearnSkillListDialogGuideStoryAfter")
            : string.Join("\n", titles.Take(Named)));
        storyOtherObject.Active = titles.Length > Named;
    }

    /// <param name="atStrongest">Shows the reason as a neutral hint, not as a problem.</param>
    public void ShowReason(string reason, bool atStrongest = false)
    {
        Show(atStrongest ? "Condition" : "ConditionNotEnough", reason);
        storyDescription.Color = Theme.Color("danger.text");
    }

    void Show(string captionKey, string text)
    {
        caption.Value = Localize.I.Get($"CharacterSkillAcquisitionLearnSkillListDialogCaption{captionKey}");
        (storyDescription.Value, storyDescription.Color) = (text, Theme.Color("ink.textSoft"));
        storyOtherObject.Active = false;
    }
}
