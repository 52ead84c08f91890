/*
 * Names the kinds of contest battle; table texts are matched with these names, so renaming one
 * breaks its rows.
 */
namespace Quorvin.Model.Master;

public enum TeamContestBattleType { YouthRankUp, Act, GetItem, TotalHomerun, StageClear, StageMatchGrade, Unknown }
