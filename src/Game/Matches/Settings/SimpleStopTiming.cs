/*
 * Chooses which situations stop a match; an unset value means NoStop.
 */
namespace Quorvin.Scene.MatchSetting;

public enum SimpleStopTiming { NoStop, AtPinch, AtPinchOrChance, AtRunnerExistsScoringPositionFielding, Customize }
