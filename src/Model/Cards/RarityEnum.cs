/*
 * Orders the rarities from N, 0, up to UR, 4, so that adding 1 gives the next one.
 */
namespace Quorvin.Model;

public enum RarityEnum { N, R, SR, SSR, UR }
