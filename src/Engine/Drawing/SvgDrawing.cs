using SkiaSharp;

namespace Quorvin.Engine;

/// The drawing in an SVG file of the content.
sealed class SvgDrawing(string path, byte[] file, Func<byte[], SKPicture> read)
{
    const int Large = 8 << 10;

    readonly Lock reading = new();
    byte[]? unread = file;
    SKPicture? drawing;

    public SKPicture Value
    {
        get
        {
            lock (reading)
            {
                drawing ??= read(unread ?? ContentFiles.Read(path) ?? []);
                unread = null;
                return drawing;
            }
        }
    }

    /// Backgrounds take almost all of the memory, and reading one again only takes a few milliseconds.
    public void ReleaseIfLarge()
    {
        lock (reading)
            if (drawing?.ApproximateBytesUsed > Large) drawing = null;
    }
}
