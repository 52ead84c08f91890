namespace Quorvin.GUI;

/// What somebody has learned, at a glance. The button shows what she could learn.
public sealed class SkillListPart : Component
{
    const int PlacesOfNobody = 6;

    [Layout] readonly RankMark skillGradeImage = null!;
    [Layout] readonly SkillIndicatorList skillIndicatorList = null!;
    [Layout] readonly ToggleButton skillButton = null!;

    ICharacter? selectingCharacter;

    protected override void OnCreated()
    {
        skillButton.CheckButtonOn.OnOneClick(() => LearnableSkillsDialog.Open(new(selectingCharacter!, IsOwnCharacter: selectingCharacter!.Id != 0)));
        Init();
    }

    /// Nobody is chosen.
    public void Init()
    {
        selectingCharacter = null;
        skillGradeImage.Rank = "";
        skillIndicatorList.SetSkills([], PlacesOfNobody);
        skillButton.SetState(false);
    }

    public void SetSkills(ICharacter character)
    {
        selectingCharacter = character;
        skillGradeImage.Rank = character.AvailableSkills.GetSkillRank();
        skillIndicatorList.SetSkills([.. character.AvailableSkills.Masters()], character.SkillSlots);
        skillButton.SetState(true);
    }
}
