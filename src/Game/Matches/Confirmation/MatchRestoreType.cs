/*
 * Separates three kinds of match from None, the default value.
 */
namespace Quorvin.Scene.MatchConfirmation;

public enum MatchRestoreType { None, NormalMatch, CompetitionMatch, AdventureMatch }
