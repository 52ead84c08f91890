/*
 * Gives access to the player's training story chapters, and filters them by girl.
 */
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Model;

public partial class PlayerStoryListSuccessController : PlayerModelController<ChapterList>
{
    /// <summary>
    /// Before data is set, each read returns a new empty list.
    /// </summary>
    public List<Chapter> Chapters => Data?.chapters ?? [];

    /// Chapters in which she appears.
    public IEnumerable<Chapter> GetChaptersByProfileId(int profileId) => Chapters.Where(chapter => chapter.characterProfileIds.Contains(profileId));
}
