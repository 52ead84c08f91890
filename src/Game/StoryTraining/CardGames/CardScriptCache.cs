namespace Quorvin.SuccessCardGame;

/// The one environment in which the scripts of the card game run.
public static class CardScriptCache
{
    const string ScriptFolder = "Scripts/SuccessScripts/";

    static readonly PerWorld<CardScripts?> Loaded = new(() => null);

    public static CardScripts Scripts => Loaded.Value ??= new(name => ResourceManager.I.LoadObject<byte[]>(ScriptFolder + name.Replace('.', '/')));

    /// Runs go on only by the rules with which they began. Empty when the scripts can't tell.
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

    /// The next game begins with fresh scripts.
    public static void Clear() => Loaded.Value = null;
}
