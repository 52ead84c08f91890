/*
 * Holds stage ids only, without the stages themselves.
 */
namespace Quorvin.Model;

public class StorySection
{
    public List<int> stageIds = [];
}
