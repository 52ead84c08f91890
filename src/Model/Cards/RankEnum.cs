/*
 * Orders the grades from G, 0, up to S, 7, the range that PotentialRank keeps to.
 */
namespace Quorvin.Model;

public enum RankEnum { G, F, E, D, C, B, A, S }
