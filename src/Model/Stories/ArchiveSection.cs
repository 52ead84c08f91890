/*
 * Describes one section of a training story; its numeric state decides whether it is unlocked,
 * with 0 for Revealed and 1 for Readable.
 */
namespace Quorvin.Model.StoryListSuccess;

public partial class Section
{
    public enum State { Revealed, Readable }

    public int sectionNumber;
    public string title = "";
    public int level;
    public int state;
    public int episodeId;

    public bool IsUnlocked() => state == (int)State.Readable;
}
