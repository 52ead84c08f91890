namespace Quorvin.Model;

/// The events that take turns, in their order.
public enum WeeklyEvent { Ranking, Collecting, Scarecrow, Contest }
