/*
 * Orders the ranks from G = 1 to SSS = 10, so that a grade number can be cast directly.
 */
namespace Quorvin.Model.Enum;

public enum AdventureRank { G = 1, F, E, D, C, B, A, S, SS, SSS }
