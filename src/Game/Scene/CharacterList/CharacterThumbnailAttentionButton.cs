namespace Quorvin.GUI;

/// Switches what the cards of a list tell.
public sealed class CharacterThumbnailAttentionButton : Component;
