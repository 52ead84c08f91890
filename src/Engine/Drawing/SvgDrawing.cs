using SkiaSharp;

namespace Quorvin.Engine;

/// The drawing in an SVG file of the content.
sealed class SvgDrawing(string path, byte[] file, Func<byte[], SKPicture> read)
{
    const int Large = 8 << 10;

    byte[]? unread = file;
    SKPicture? drawing;

    public SKPicture Value
    {
        get
        {
            lock (read)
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
        lock (read)
            if (drawing?.ApproximateBytesUsed > Large) drawing = null;
    }
}
