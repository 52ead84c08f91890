using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quorvin.Engine;

/// A window without a graphics card: the processor draws into memory, and only what has changed is copied from there.
sealed unsafe class PlainScreen : WindowScreen
{
    readonly SDL_Window* window;
    SKSurface surface = null!;
    SDL_Surface* pixels;

    PlainScreen(SDL_Window* window)
    {
        this.window = window;
        Resize();
    }

    /// Null where the system shows such windows by OpenGL as well. Else it takes the place of that.
    public static PlainScreen? Of(SDL_Window* window, GlScreen gl)
    {
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        if (SDL_GetWindowSurface(window) == null) return null;
        gl.Dispose();
        return new(window);
    }

    public override SKCanvas Canvas => surface.Canvas;
    public override Renderer NewRenderer() => new(NewSurface, software: true);

    static SKSurface NewSurface(SKSizeI size) => SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888));

    public override void Resize()
    {
        Free();
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        Size = new(Math.Max(1, width), Math.Max(1, height));
        surface = NewSurface(Size);
        using var drawn = surface.PeekPixels();
        pixels = SDL_CreateSurfaceFrom(Size.Width, Size.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, drawn.GetPixels(), drawn.RowBytes);
    }

    public override void Show(List<SKRectI> places)
    {
        var shown = SDL_GetWindowSurface(window);
        if (shown == null) return;
        var changed = stackalloc SDL_Rect[places.Count];
        for (int i = 0; i < places.Count; i++)
        {
            var place = places[i];
            changed[i] = new() { x = place.Left, y = place.Top, w = place.Width, h = place.Height };
            SDL_BlitSurface(pixels, &changed[i], shown, &changed[i]);
        }
        SDL_UpdateWindowSurfaceRects(window, changed, places.Count);
    }

    void Free()
    {
        if (pixels == null) return;
        SDL_DestroySurface(pixels);
        surface.Dispose();
    }

    public override void Dispose()
    {
        Free();
        SDL_DestroyWindowSurface(window);
    }
}
