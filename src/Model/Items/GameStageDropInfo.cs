/*
 * Points by ids to a stage that drops an item; ItemObtainingRouteBuilder resolves them to the
 * chapter and stage objects.
 */
namespace Quorvin.Model;

public class GameStageDropInfo
{
    public bool isMain;
    public uint chapterId;
    public uint gameStageId;
    public int dropRank;
}
