namespace Quorvin.Model;

/// The weekly events, in the order in which they take turns.
public enum WeeklyEvent { Ranking, Collecting, Scarecrow, Contest }
