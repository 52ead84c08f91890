namespace Quorvin.Card;

/// The part of a card to draw. Stories draw the girl and her place separately. Her silhouette leaves
/// out objects that would blur its outline; at dawn it begins to show her colors.
public enum CardPart { Whole, Place, Girl, Shadow, Dawn }
