/*
 * Ranks in ascending order, from G as 0 to SSS as 9; their order decides comparisons.
 */
namespace Quorvin.Model.Enum;

public enum StoryRank { G, F, E, D, C, B, A, S, SS, SSS }
