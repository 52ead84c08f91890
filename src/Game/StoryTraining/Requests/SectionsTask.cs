/*
 * Requests the sections of one chapter, which the caller reads from Result.
 */
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Network.StoryListSuccess;

public class SectionsTask(int chapterId) : ApiTask<SectionList>(Get, $"/success_stories/{chapterId}/sections")
{
    public SectionList? Result => Answer;
}
