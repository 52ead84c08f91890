/*
 * Holds chapter ids only, without the chapters themselves.
 */
namespace Quorvin.Model;

public class StoryChapter
{
    public List<int> chapterIds = [];
}
