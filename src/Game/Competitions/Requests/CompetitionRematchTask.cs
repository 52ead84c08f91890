namespace Quorvin.Network.Competition;

/// Asks for other opponents, for club budget.
public class CompetitionRematchTask(int competitionId, int classId, bool challenge) : CompetitionMatchTask(competitionId, classId, challenge, Put, "/rematch");
