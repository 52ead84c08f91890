namespace Quorvin.SuccessCardGame;

/// The one environment in which the scripts of the card game run.
public static class LuaHelper
{
    const string ScriptFolder = "Scripts/SuccessScripts/";

    static readonly PerWorld<CardScripts?> Host = new(() => null);

    public static CardScripts Script => Host.Value ??= new(name => ResourceManager.I.LoadObject<byte[]>(ScriptFolder + name.Replace('.', '/')));

    /// Runs go on only by the rules with which they began. Empty when the scripts can't tell.
    public static string GetLuaVersion()
    {
        try { return Script.Version; }
        catch (Exception e)
        {
            Log.Error($"The match scripts don't say their version: {e.Message}");
            return "";
        }
    }

    /// The next game begins with fresh scripts.
    public static void ResetScriptCache() => Host.Value = null;
}
