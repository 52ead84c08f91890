/*
 * Wraps a list of StoryListSuccess sections, not of Quorvin.Model.Section.
 */
namespace Quorvin.Model.StoryListSuccess;

public class SectionList
{
    public List<Section> sections = [];
}
