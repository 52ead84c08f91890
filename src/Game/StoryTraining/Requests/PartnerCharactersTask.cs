using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Network.StoryListSuccess;

/// The girls who appear in a training story.
public class PartnerCharactersTask(int chapterId) : ApiTask<PartnerCharacterList>(Get, $"/success_stories/{chapterId}/partner_characters")
{
    public PartnerCharacterList? Result => Answer;
}
