namespace Quorvin.Manager;

public sealed class SuccessDeckAutoCompositionTempData
{
    static readonly PerWorld<SuccessDeckAutoCompositionTempData> Shared = new(() => new());

    public bool doSuccessDeckAutoComposition, moonComposition, isPracticeParticipantSkill;
    public Model.Master.SuccessPointExchange? selectedSuccessPointExchange;
    public Character? selectedCharacter;
    public Model.Master.Skill? selectedSkill;

    public static SuccessDeckAutoCompositionTempData I => Shared.Value;

    public void Clear()
    {
        doSuccessDeckAutoComposition = moonComposition = isPracticeParticipantSkill = false;
        (selectedSuccessPointExchange, selectedCharacter, selectedSkill) = (null, null, null);
    }
}
