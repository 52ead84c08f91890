namespace Quorvin.Manager;

public sealed class SuccessDeckAutoCompositionTempData
{
    public bool doSuccessDeckAutoComposition, moonComposition, isPracticeParticipantSkill;
    public Model.Master.SuccessPointExchange? selectedSuccessPointExchange;
    public Character? selectedCharacter;
    public Model.Master.Skill? selectedSkill;

    public void Clear()
    {
        doSuccessDeckAutoComposition = moonComposition = isPracticeParticipantSkill = false;
        (selectedSuccessPointExchange, selectedCharacter, selectedSkill) = (null, null, null);
    }
}
