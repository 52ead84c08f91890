/*
 * Grades count up from Slump, so Zone is 5; 0 has no name.
 */
namespace Quorvin.Model.Enum;

public enum Condition { None = -1, Slump = 1, Bad, Normal, Good, Zone }
