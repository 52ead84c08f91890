using SkiaSharp;

namespace Quorvin.GUI;

/// Saves a picture of the screen, and copies a text for it to the clipboard. Nothing is sent.
public sealed class SocialShareController : Component
{
    const string FileName = "Quorvin {0:yyyy-MM-dd HH-mm-ss}.png";

    /// The text for the picture.
    public Func<string>? Message { get; set; }

    /// Replaces the picture of the screen.
    public Func<SKImage>? Picture { get; set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(Share);

    static string Folder => Environment.GetFolderPath(Environment.SpecialFolder.MyPictures) is { Length: > 0 } pictures ? pictures : DataFolder.Root;

    void Share()
    {
        Clipboard.Write(Message?.Invoke() ?? "");
        string file = Path.Combine(Folder, string.Format(FileName, TimeManager.Now)), words, kind;
        try
        {
            using var picture = Picture?.Invoke() ?? Renderer.Snapshot(World);
            using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
            WholeFile.Write(file, png.AsSpan());
            (words, kind) = (Localize.I.Format(Folder == DataFolder.Root ? "ShareSavedWithGame" : "ShareSaved", Path.GetFileName(file)), "Toast");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file}: {e.Message}");
            (words, kind) = (Localize.I.Get("ShareFailed"), "WarningToast");
        }
        PassingNote.Show(words, kind);
    }
}
