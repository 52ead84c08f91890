/*
 * Names the stages in their order, starting at 1, so 0 is none of them.
 */
namespace Quorvin.Model;

public enum CompetitionRankingType { Local = 1, Area, National }
