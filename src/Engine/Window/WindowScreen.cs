using SDL;
using SkiaSharp;

namespace Quorvin.Engine;

/// The surface of a window.
abstract unsafe class WindowScreen : IDisposable
{
    public SKSizeI Size { get; protected set; }
    public abstract SKCanvas Canvas { get; }

    /// Uses the graphics card if there is one. Without it, OpenGL would only emulate one, and much more slowly than drawing
    /// without it.
    public static WindowScreen Of(SDL_Window* window, bool waitForScreen)
    {
        GlScreen? gl = null;
        try { if (GlScreen.HasCard) gl = new(window, waitForScreen); }
        catch (NoScreenException e) { Log.Warning(e.Message); }     // for example on virtual machines and remote desktops
        if (gl is not { IsSoftware: false } && PlainScreen.Of(window, gl) is { } plain) return plain;
        gl ??= new(window, waitForScreen);      // the exception says what is missing
        gl.Begin();
        return gl;
    }

    public abstract Renderer NewRenderer();

    /// Called when the window's size has changed.
    public abstract void Resize();

    /// Displays the drawing in the window.
    /// <param name="places">The areas that have changed.</param>
    /// <returns>False if the content was lost and everything has to be redrawn.</returns>
    public abstract bool Show(List<SKRectI> places);

    public abstract void Dispose();
}
