namespace Quorvin.Match;

/// The tactics that the player has learned but not yet seen on a card. A match shows them as soon as they help.
public static class NewTactics
{
    public static bool Has(int tactic) => Preferences.HasKey(KeyOf(tactic));

    public static void Set(int tactic, bool isNew) => Preferences.SetFlag(KeyOf(tactic), isNew);

    static string KeyOf(int tactic) => $"NewTactic{tactic}";
}
