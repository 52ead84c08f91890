namespace Quorvin.GUI;

/// The title of a screen without a back button.
public sealed class SceneTitle : Component
{
    [Layout] readonly LocalizeText title = null!;
    [Layout] readonly Text caption = null!;

    public void SetTitle(string? titleKey, params object?[] values) => Show(title, caption, titleKey, values);

    /// Japanese titles have a short English caption.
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
