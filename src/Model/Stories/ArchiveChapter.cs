/*
 * Holds a training story's chapter with the profile ids by which PlayerStoryListSuccessController
 * finds it.
 */
namespace Quorvin.Model.StoryListSuccess;

public class Chapter
{
    public int id;
    public string title = "";
    public List<int> characterProfileIds = [];
}
