namespace Quorvin.GUI;

/// How much of her a thumbnail shows.
public enum CharacterImageType { Large, Small, Sd, Face }
