using SkiaSharp;

namespace Quorvin.GUI;

/// Keeps a picture of what is seen, and puts the words for it into the clipboard. Nothing is sent anywhere.
public sealed class SocialShareController : Component
{
    const string FileName = "Quorvin {0:yyyy-MM-dd HH-mm-ss}.png";

    /// The words that go with the picture.
    public Func<string>? Message { get; set; }

    /// Another picture than what is seen.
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
