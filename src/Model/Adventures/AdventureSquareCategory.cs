/*
 * Names the kinds of square; PlayerAdventureSquare parses them from text, ignoring case.
 */
namespace Quorvin.Model;

public enum AdventureSquareCategory { Unknown, Start, Event, Match, Scout, Reward, Clear }
