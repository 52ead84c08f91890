/*
 * Maps a row of team_contest_battles and turns its raw texts into a type, targets and localized
 * wording. The type decides how the three targets are read, so the other properties check it
 * before they parse anything. Stage battles lead from the stage to its chapter, while item battles
 * name the chapter directly. Nothing is cached: each read parses the texts and searches the tables
 * again. Targets that can't be resolved become null.
 */
namespace Quorvin.Model.Master;

[MasterTable("team_contest_battles")]
public class TeamContestBattle : MasterRecord
{
    const string TypePrefix = "TeamContest::Battle::Type::";

    public int teamContestId;
    public string type = "";
    public int point;
    public int sharePoint;
    public int youthRankLowerLimit;
    public int youthRankUpperLimit;
    public int aggregateUserCount;
    public string target1 = ""; // the stage, or the chapter in which the item is found
    public string target2 = ""; // the type of the item
    public string target3 = ""; // the id of the item
    public string startAt = "";
    public int orderNumber;

    /// <summary>
    /// Reads the text as a name of the enum behind the prefix: "TeamContest::Battle::Type::GetItem"
    /// gives GetItem. Text that isn't known gives Unknown.
    /// </summary>
    public TeamContestBattleType Type
    {
        get
        {
            var known = EnumNames.Read(type, TypePrefix, TeamContestBattleType.Unknown);
            // Most properties here ask for the type, often repeatedly, so the warning is limited
            // to once.
            if (known == TeamContestBattleType.Unknown) Log.WarningOnce($"There is no contest of the type '{type}'");
            return known;
        }
    }

    public IReadOnlyList<TeamContestBattleReward> BattleRewards => Manager.Master.TeamContestBattleReward.GetByBattleId(id);

    /// <summary>
    /// The type is checked first because target1 of an item battle holds a chapter id, which could
    /// also be the id of some stage.
    /// </summary>
    public OrivelleStairsGameStage? Stage => InStage && int.TryParse(target1, out int stage) ? Manager.Master.OrivelleStairsGameStage.Get(stage) : null;

    /// <summary>
    /// Null for battles that have neither a stage nor an item, and if target1 isn't a number.
    /// </summary>
    public OrivelleStairsChapter? Chapter =>
        Stage is { } stage ? Manager.Master.OrivelleStairsChapter.Get(stage.chapterId)
        : Type == TeamContestBattleType.GetItem && int.TryParse(target1, out int chapter) ? Manager.Master.OrivelleStairsChapter.Get(chapter)
        : null;

    /// <summary>
    /// Only target3 has to be a number here; the item's type comes from target2.
    /// </summary>
    public Item? TargetItem => Type == TeamContestBattleType.GetItem && int.TryParse(target3, out int item)
        ? new() { ItemType = Item.GetItemType(target2), ItemId = item }
        : null;

    /// Empty for an unknown kind of battle.
    public string Title => Type switch
    {
        TeamContestBattleType.YouthRankUp => Localize.I.Get("TeamContestBattleTitleYouthRank"),
        TeamContestBattleType.Act => Localize.I.Get("TeamContestBattleTitleAct"),
        TeamContestBattleType.GetItem => Localize.I.Get("TeamContestBattleTitleGetItem"),
        TeamContestBattleType.TotalHomerun => Localize.I.Get("TeamContestBattleTitleHomerun"),
        TeamContestBattleType.StageClear => Localize.I.Get("TeamContestBattleTitleStageClear"),
        TeamContestBattleType.StageMatchGrade => Localize.I.Get("TeamContestBattleTitleMatchGrade"),
        _ => "",
    };

    /// <summary>
    /// The item battle names the item and the chapter number, the part before the dash: "1" for
    /// stages titled "1-5". If either is missing, null goes into the format.
    /// </summary>
    public string Description => Type switch
    {
        TeamContestBattleType.YouthRankUp => Localize.I.Get("TeamContestBattleDescriptionYouthRank"),
        TeamContestBattleType.Act => Localize.I.Get("TeamContestBattleDescriptionAct"),
        TeamContestBattleType.GetItem => Localize.I.Format("TeamContestBattleDescriptionGetItem", TargetItem?.MasterItem().title, ChapterNumber),
        TeamContestBattleType.TotalHomerun => InThisStage("TeamContestBattleDescriptionHomerun"),
        TeamContestBattleType.StageClear => InThisStage("TeamContestBattleDescriptionStageClear"),
        TeamContestBattleType.StageMatchGrade => InThisStage("TeamContestBattleDescriptionStageMatchGrade"),
        _ => "",
    };

    // As in the titles of its games: "1-5".
    string? ChapterNumber => Manager.Master.OrivelleStairsGameStage.FirstOrDefault(stage => stage.chapterId == Chapter?.id)?.titlePrefix.Split('-')[0];

    /// <summary>
    /// A new type whose target1 is a stage must be added here, or its Stage and Chapter stay null.
    /// </summary>
    bool InStage => Type is TeamContestBattleType.TotalHomerun or TeamContestBattleType.StageClear or TeamContestBattleType.StageMatchGrade;

    /// <summary>
    /// Without a stage, the text is still formatted, with an empty title.
    /// </summary>
    string InThisStage(string key) => Localize.I.Format(key, Stage?.titlePrefix ?? "");
}
