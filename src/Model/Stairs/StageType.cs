/*
 * Separates matches from stories; ChapterDetail takes only matches for its recommendations.
 */
namespace Quorvin.Model.OrivelleStairs;

public enum StageType { Match, Story }
