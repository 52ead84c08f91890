namespace Quorvin.SuccessCardGame;

/// The shared environment in which the scripts of the card game run.
public static class CardScriptCache
{
    const string ScriptFolder = "Scripts/SuccessScripts/";

    static readonly PerWorld<CardScripts?> Loaded = new(() => null);

    public static CardScripts Scripts => Loaded.Value ??= new(name => ResourceManager.I.LoadObject<byte[]>(ScriptFolder + name.Replace('.', '/')));

    /// A run continues only with the rules with which it began. Empty when the scripts have no version.
    public static string Version
    {
        get
        {
            try { return Scripts.Version; }
            catch (Exception e)
            {
                Log.Error($"The scripts of the card game don't say their version: {e.Message}");
                return "";
            }
        }
    }

    /// Makes the next game load its scripts again.
    public static void Clear() => Loaded.Value = null;
}
