/*
 * Names the kinds of ending record; Unknown is the fallback for other text.
 */
namespace Quorvin.Model;

public enum AdventureEndingRecordType { Unknown, FirstTime, HighestGradeScore, LowestTeamGradeScore }
