using SDL;
using SkiaSharp;

namespace Quorvin.Engine;

/// What a window is drawn on.
abstract unsafe class WindowScreen : IDisposable
{
    public SKSizeI Size { get; protected set; }
    public abstract SKCanvas Canvas { get; }

    /// The graphics card where there is one. Without, OpenGL would only imitate it, and much more slowly than this can draw.
    public static WindowScreen Of(SDL_Window* window, bool waitForScreen)
    {
        GlScreen? gl = null;
        try { if (GlScreen.HasCard) gl = new(window, waitForScreen); }
        catch (NoScreenException e) { Log.Warning(e.Message); }     // as on virtual machines, and from afar
        if (gl is not { IsSoftware: false } && PlainScreen.Of(window, gl) is { } plain) return plain;
        gl ??= new(window, waitForScreen);      // which says what is missing
        gl.Begin();
        return gl;
    }

    public abstract Renderer NewRenderer();

    /// After the window's size has changed.
    public abstract void Resize();

    /// Brings what was drawn into the window.
    /// <param name="places">Where something has changed.</param>
    /// <returns>False when it was lost, and all has to be drawn again.</returns>
    public abstract bool Show(List<SKRectI> places);

    public abstract void Dispose();
}
