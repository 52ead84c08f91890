namespace Quorvin.SuccessCardGame;

/// The look of the card table: normal, or during a special practice.
public enum SuccessCardSceneMode { Nomal = 1, Special }
