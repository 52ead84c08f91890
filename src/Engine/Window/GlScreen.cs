using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quorvin.Engine;

/// The OpenGL side of a window: Skia draws on it, and then it is displayed.
sealed unsafe class GlScreen : WindowScreen
{
    const uint Rgba8 = 0x8058, RendererName = 0x1F01;
    static readonly string[] SoftwareNames = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Basic Render"];

    readonly SDL_Window* window;
    readonly SDL_GLContextState* gl;
    GRContext gpu = null!;
    SKSurface surface = null!;

    /// Without a graphics card, loading OpenGL just to find that out would also load a compiler of 50 MB.
    public static bool HasCard { get; } = !OperatingSystem.IsLinux() || Array.Exists(["/dev/dri", "/dev/nvidiactl", "/dev/dxg"], Path.Exists);

    /// The flags that a window needs when it is created.
    public static SDL_WindowFlags Ask()
    {
        if (!HasCard) return 0;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);        // macOS only offers a core context from 3.2 on
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);                 // Skia uses it for clipping.
        return SDL_WindowFlags.SDL_WINDOW_OPENGL;
    }

    public GlScreen(SDL_Window* window, bool waitForScreen)
    {
        this.window = window;
        gl = SDL_GL_CreateContext(window);
        if (gl == null) throw NoScreenException.OpenGl(SDL_GetError() ?? "no context");
        SDL_GL_SetSwapInterval(waitForScreen ? 1 : 0);
        var name = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        IsSoftware = Marshal.PtrToStringUTF8(name(RendererName)) is { } renderer && SoftwareNames.Any(renderer.Contains);
    }

    /// OpenGL runs without a graphics card.
    public bool IsSoftware { get; }
    public override SKCanvas Canvas => surface.Canvas;
    public override Renderer NewRenderer() => new(NewSurface);

    /// Called when it is certain that this screen will be used.
    public void Begin()
    {
        // GLX answers egl* names with stubs that crash Skia, so they are hidden from it.
        using var api = GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        gpu = GRContext.CreateGl(api) ?? throw NoScreenException.OpenGl("the driver is too old");
        Resize();
    }

    public override void Resize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        Size = new(Math.Max(1, width), Math.Max(1, height));
        surface?.Dispose();
        using var target = new GRBackendRenderTarget(Size.Width, Size.Height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(gpu, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    // Surfaces that are too large for the card, or no longer fit on it, use the computer's memory.
    SKSurface NewSurface(SKSizeI size)
    {
        var info = new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888);
        return SKSurface.Create(gpu, budgeted: true, info) ?? SKSurface.Create(info);
    }

    public override bool Show(List<SKRectI> places)
    {
        gpu.Flush(submit: true);
        return SDL_GL_SwapWindow(window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        gpu?.Dispose();
        SDL_GL_DestroyContext(gl);
    }
}
