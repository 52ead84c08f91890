using System.Reflection;

namespace Quorvin.GUI;

/// Shows a tip that suits the screen the player comes from.
public sealed class TipsSetter : Component
{
    [Layout] readonly SceneObject textRoot = null!;
    [Layout] readonly Text tipText = null!;

    public static string? GetTipsTag(Type sceneType) => sceneType.GetCustomAttribute<TipsTag>()?.Tag;

    protected override void OnEnabled()
    {
        string? tag = SceneManager.I.History.Select(intent => GetTipsTag(intent.SceneType)).FirstOrDefault(found => found != null);
        Set(TipsManager.PickTip(tag, selectFromSentences: true));
    }

    /// Whether there was anything to show.
    public bool Set(string? tip)
    {
        tipText.Value = tip ?? "";
        return textRoot.Active = !string.IsNullOrEmpty(tip);
    }
}
