namespace Quorvin.Manager;

/// A skill that a girl is to learn in a training run. The screen on which it was chosen saves it here for the one on which the line-up is built.
public sealed class SuccessDeckAutoCompositionTempData
{
    static readonly PerWorld<SuccessDeckAutoCompositionTempData> Shared = new(() => new());

    /// The other girls are chosen to suit her. Otherwise only her own place changes.
    public bool doSuccessDeckAutoComposition { get; private set; }

    public bool moonComposition { get; private set; }

    /// The skill is for a visitor, not for a member of the club.
    public bool isPracticeParticipantSkill { get; private set; }

    public Model.Master.SuccessPointExchange? selectedSuccessPointExchange { get; private set; }
    public Character? selectedCharacter { get; private set; }
    public Model.Master.Skill? selectedSkill { get; private set; }

    public static SuccessDeckAutoCompositionTempData I => Shared.Value;

    /// <param name="girl">Null for a visitor.</param>
    public void Set(UserSuccessStory story, Model.Master.Skill skill, Character? girl, bool composes)
    {
        (selectedSkill, selectedCharacter, isPracticeParticipantSkill) = (skill, girl, girl == null);
        selectedSuccessPointExchange = Master.SuccessPointExchange.Find(story.storyId, skill.id);
        moonComposition = story.recommendElements.HasFlag(UserSuccessStory.ElementBitRecommend.Moon);
        doSuccessDeckAutoComposition = composes;
    }

    public void Clear()
    {
        doSuccessDeckAutoComposition = moonComposition = isPracticeParticipantSkill = false;
        (selectedSuccessPointExchange, selectedCharacter, selectedSkill) = (null, null, null);
    }
}
