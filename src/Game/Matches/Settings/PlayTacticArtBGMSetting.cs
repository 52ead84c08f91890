/*
 * Chooses when tactic arts change the music; an unset value means OnlyDesignated.
 */
namespace Quorvin.Scene.MatchSetting;

public enum PlayTacticArtBGMSetting { OnlyDesignated, On, Off }
