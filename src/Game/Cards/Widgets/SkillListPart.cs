/*
 * Shows a girl's combined skill rank and her slots; Init and SetSkills switch between nobody and a
 * girl, whom the button's dialog then uses.
 */
namespace Quorvin.GUI;

/// An overview of a girl's learned skills. The button shows those that she can learn.
public sealed class SkillListPart : Component
{
    /// <summary>
    /// The number of slots to show while there is no girl whose SkillSlots could be read.
    /// </summary>
    const int PlacesOfNobody = 6;

    [Layout] readonly RankMark skillGradeImage = null!;
    [Layout] readonly SkillIndicatorList skillIndicatorList = null!;
    [Layout] readonly ToggleButton skillButton = null!;

    ICharacter? selectingCharacter;

    protected override void OnCreated()
    {
        // Id 0 means that the card isn't the player's own. The girl is read at the click, so the
        // button must be off without one.
        skillButton.CheckButtonOn.OnOneClick(() => LearnableSkillsDialog.Open(new(selectingCharacter!, IsOwnCharacter: selectingCharacter!.Id != 0)));
        Init();
    }

    /// Shows no girl.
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
