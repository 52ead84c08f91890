namespace Quorvin.Model;

public enum AdventureEndingRecordType { UnKnown, FirstTime, HighestGradeScore, LowestTeamGradeScore }
