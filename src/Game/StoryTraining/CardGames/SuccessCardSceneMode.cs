namespace Quorvin.SuccessCardGame;

/// How the card table looks: as usual, or during a special practice.
public enum SuccessCardSceneMode { Nomal = 1, Special }
