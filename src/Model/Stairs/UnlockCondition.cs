/*
 * Classifies what unlocks a chapter and words it as localized text. ConditionType reduces the
 * strings to one case, and Message picks the format for that case.
 */
namespace Quorvin.Model.OrivelleStairs;

public class UnlockCondition
{
    public uint chapterId;
    public string chapterName = "";
    public string stageName = "";
    /// <summary>
    /// Text, unlike the number in StageUnlockCondition: only an empty string means no rank, so "0"
    /// would count as one.
    /// </summary>
    public string youthRank = "";

    public enum UnlockConditionType { None, OnlyYouthRank, OnlyChapterStage, YouthRankAndChapterStage }

    /// <summary>
    /// Chapter and stage count only as a pair: a chapterName without a stageName, with a youthRank,
    /// gives OnlyYouthRank.
    /// </summary>
    public UnlockConditionType ConditionType => (chapterName != "" && stageName != "", youthRank != "") switch
    {
        (true, true) => UnlockConditionType.YouthRankAndChapterStage,
        (true, false) => UnlockConditionType.OnlyChapterStage,
        (false, true) => UnlockConditionType.OnlyYouthRank,
        _ => UnlockConditionType.None,
    };

    /// The condition as text; empty when it is unknown.
    public string Message => ConditionType switch
    {
        UnlockConditionType.YouthRankAndChapterStage => Localize.I.Format("ChapterUnlockConditionBoth", chapterName, stageName, youthRank),
        UnlockConditionType.OnlyYouthRank => Localize.I.Format("ChapterUnlockConditionYouthRank", youthRank),
        UnlockConditionType.OnlyChapterStage => Localize.I.Format("ChapterUnlockConditionStage", chapterName, stageName),
        _ => "",
    };
}
