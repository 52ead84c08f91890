/*
 * Chooses between two forms of the tide break animation; unset means Light.
 */
namespace Quorvin.Scene.MatchSetting;

public enum PlayTideBreakAnimeSetting { Light, Full }
