/*
 * Chooses how often tactic art animations play; an unset value means OncePerDay.
 */
namespace Quorvin.Scene.MatchSetting;

public enum PlayTacticArtAnimeSetting { OncePerDay, On, Off }
