using SDL;
using static SDL.SDL3;

namespace Quorvin.Engine;

/// The position and size of the window when the player last closed it.
static unsafe class WindowPlace
{
    const string Key = "WindowPlace";

    static SDL_Rect? Remembered
    {
        get
        {
            var numbers = Preferences.GetString(Key).Split(' ');
            return numbers.Length == 4 && Array.TrueForAll(numbers, n => int.TryParse(n, out _))
                ? new SDL_Rect { x = int.Parse(numbers[0]), y = int.Parse(numbers[1]), w = int.Parse(numbers[2]), h = int.Parse(numbers[3]) }
                : null;
        }
    }

    /// At the first start, the window is as large as the design's screen, or as much of that as fits.
    public static (int Width, int Height) Size()
    {
        SDL_Rect room;
        // The screen may have become smaller since.
        if (Remembered is { w: > 0, h: > 0 } last)
            return SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(&last), &room) ? (Math.Min(last.w, room.w), Math.Min(last.h, room.h)) : (last.w, last.h);
        var display = SDL_GetPrimaryDisplay();
        float scale = Math.Max(1, SDL_GetDisplayContentScale(display));
        if (SDL_GetDisplayUsableBounds(display, &room))
        {
            float most = Math.Min(room.w / Screen.Width, room.h / Screen.Height);
            if (scale > most) scale = 0.95f * most;
        }
        return ((int)(Screen.Width * scale), (int)(Screen.Height * scale));
    }

    /// Moves the window to where it is completely visible: it may have been partly off the screen, or the display may be gone.
    public static void Restore(SDL_Window* window)
    {
        if (Remembered is not { } last) return;
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(&last), &room)) return;
        int w, h, top = 0;
        SDL_GetWindowSize(window, &w, &h);
        SDL_GetWindowBordersSize(window, &top, null, null, null);
        SDL_SetWindowPosition(window, Within(last.x, room.x, room.w - w), Within(last.y, room.y + top, room.h - top - h));
    }

    static int Within(int wanted, int first, int spare) => Math.Clamp(wanted, first, first + Math.Max(0, spare));

    /// Not in full screen, so that the player can return to the window's size.
    public static void Remember(SDL_Window* window)
    {
        const SDL_WindowFlags Elsewhere = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED;
        if ((SDL_GetWindowFlags(window) & Elsewhere) != 0) return;
        int x, y, w, h;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &w, &h);
        Preferences.SetString(Key, $"{x} {y} {w} {h}");
    }
}
