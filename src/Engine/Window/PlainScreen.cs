using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quorvin.Engine;

/// A window without a graphics card: the processor draws directly into its memory, and only changed parts are displayed again.
sealed unsafe class PlainScreen : WindowScreen
{
    const SDL_PixelFormat Format = SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888;

    readonly SDL_Window* window;
    SKSurface surface = null!;
    SDL_Surface* shown, pixels;     // the same surface, unless the screen has fewer colors

    PlainScreen(SDL_Window* window)
    {
        this.window = window;
        Resize();
    }

    /// Null if the system uses OpenGL for such windows, too. Otherwise it replaces OpenGL.
    public static PlainScreen? Of(SDL_Window* window, GlScreen? gl)
    {
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        if (SDL_GetWindowSurface(window) == null) return null;
        gl?.Dispose();
        return new(window);
    }

    public override SKCanvas Canvas => surface.Canvas;
    public override Renderer NewRenderer() => new(NewSurface, software: true);

    static SKImageInfo InfoFor(SKSizeI size) => new(size.Width, size.Height, SKColorType.Bgra8888);
    static SKSurface NewSurface(SKSizeI size) => Pixels.NewSurface(InfoFor(size));

    public override void Resize()
    {
        Free();
        shown = SDL_GetWindowSurface(window);
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        Size = new(Math.Max(1, width), Math.Max(1, height));
        pixels = shown != null && shown->format == Format ? shown : SDL_CreateSurface(Size.Width, Size.Height, Format);
        surface = SKSurface.Create(InfoFor(Size), pixels->pixels, pixels->pitch);
    }

    public override bool Show(List<SKRectI> places)
    {
        var changed = stackalloc SDL_Rect[places.Count];
        for (int i = 0; i < places.Count; i++)
        {
            var place = places[i];
            changed[i] = new() { x = place.Left, y = place.Top, w = place.Width, h = place.Height };
            if (pixels != shown) SDL_BlitSurface(pixels, &changed[i], shown, &changed[i]);
        }
        if (SDL_UpdateWindowSurfaceRects(window, changed, places.Count)) return true;
        Resize();       // the system has released the window's memory
        return false;
    }

    void Free()
    {
        surface?.Dispose();
        if (pixels != shown) SDL_DestroySurface(pixels);
    }

    public override void Dispose()
    {
        Free();
        SDL_DestroyWindowSurface(window);
    }
}
