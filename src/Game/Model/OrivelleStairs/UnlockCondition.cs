/*
 * Names the chapter, stage and youth rank that an unlock may depend on.
 */
namespace Quorvin.Model.OrivelleStairs;

public partial class UnlockCondition
{
    public uint chapterId;
    public string chapterName = "";
    public string stageName = "";
    public string youthRank = "";

    public enum UnlockConditionType { None, OnlyYouthRank, OnlyChapterStage, YouthRankAndChapterStage }
}
