namespace Quorvin.GUI;

/// The title of a screen that has no way back.
public sealed class SceneTitle : Component
{
    [Layout] readonly LocalizeText title = null!;
    [Layout] readonly Text caption = null!;

    public void SetTitle(string? titleKey, params object?[] values) => Show(title, caption, titleKey, values);

    /// A short English word stands beside Japanese titles.
    public static void Show(LocalizeText title, Text caption, string? titleKey, params object?[] values)
    {
        if (titleKey == null) return;
        title.SetParameter(values);
        title.SetKey(titleKey);
        string captionKey = $"{titleKey}Caption";
        caption.Object.Active = Localize.I.IsJapanese && Localize.I.HasKey(captionKey);
        if (caption.Object.Active) caption.Value = Localize.I.Format(captionKey, values);
    }
}
