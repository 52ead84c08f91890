namespace Quorvin.GUI;

/// Which part of the girl a thumbnail shows.
public enum CharacterImageType { Large, Small, Sd, Face }
