/*
 * Turns SDL's key codes into the engine's keys for GameWindow, which drops Key.None on a press but
 * passes it on when a key is released.
 */
using SDL;

namespace Quorvin.Engine;

static class KeyCodes
{
    /// <summary>
    /// Digits are found by distance, so SDLK_3 gives Digit1 + 2, and Key must keep its four digits
    /// consecutive. Letters are found by name: SDLK_C gives "C", and a letter that Key doesn't name
    /// ends as None.
    /// </summary>
    public static Key Of(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_F11 => Key.F11,
        SDL_Keycode.SDLK_F12 => Key.F12,
        >= SDL_Keycode.SDLK_1 and <= SDL_Keycode.SDLK_4 => Key.Digit1 + (int)(code - SDL_Keycode.SDLK_1),
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z when Enum.TryParse<Key>($"{(char)('A' + (code - SDL_Keycode.SDLK_A))}", out var letter) => letter,
        _ => Key.None,
    };
}
