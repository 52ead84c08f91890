namespace Quorvin.TownMap;

/// The times of a school day.
public enum TimePeriod { Morning, LunchBreak, BeforePractice, InPractice, AfterPractice, AfterSchool }
