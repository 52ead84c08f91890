namespace Quorvin.SuccessCardGame.UI;

/// What the special practice is about.
public sealed class SpecialPracticeInformation : Component
{
    [Layout] readonly Text rank = null!, practiceTitle = null!, practiceDescription = null!;
    [Layout] readonly Shape practiceTitleBase = null!;
    [Layout] readonly Image practiceType = null!;

    public void SetInformation(ISpecialPractice practice)
    {
        rank.Value = $"{practice.Level}";
        practiceTitle.Value = practice.Title;
        practiceDescription.Value = practice.Description;
        practiceTitleBase.Fill = SuccessCardResources.GroupColour(practice.CardGroup);
        practiceType.Picture = SuccessCardResources.GetGroupIcon(practice.CardGroup);
    }
}
