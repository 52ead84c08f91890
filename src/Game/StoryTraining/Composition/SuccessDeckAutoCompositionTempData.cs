namespace Quorvin.Manager;

/// A skill that somebody wants to learn in a training story. The screen on which it was chosen leaves it here, and the one on which the
/// line-up is put together takes it.
public sealed class SuccessDeckAutoCompositionTempData
{
    static readonly PerWorld<SuccessDeckAutoCompositionTempData> Shared = new(() => new());

    /// The others are chosen to suit her. Otherwise the line-up stays as it is but for her place.
    public bool doSuccessDeckAutoComposition { get; private set; }

    public bool moonComposition { get; private set; }

    /// A visitor is to learn it, and nobody of the club.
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
