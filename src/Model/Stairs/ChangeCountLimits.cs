/*
 * Holds counters for wins and recoveries; RecoverChapterPlayCount carries them beside the user.
 */
namespace Quorvin.Model;

public class ChangeCountLimits
{
    public int remainingWinCount;
    public int remainingRecoverCount;
    public int chapterRecoverRequireStarCount;
    public int chapterRecoverWinCount;
    public uint total;
    public uint today;
}
