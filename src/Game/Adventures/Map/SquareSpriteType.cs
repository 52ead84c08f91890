/*
 * Numbers the square pictures; the order must match Pictures in Square.
 */
namespace Quorvin.Scene.OrivelleAdventure.Map;

public enum SquareSpriteType { Start, Scout, Reward, RewardSecond, Match, Event, Unidentified, Fin, Next, Blank }
