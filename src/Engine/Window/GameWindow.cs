using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quorvin.Engine;

/// Shows the world in the largest 16:9 box that fits into its window, and passes on the player's input.
public sealed unsafe partial class GameWindow : IDisposable
{
    const int IconSize = 128, LeastWidth = 480, LeastHeight = 270;

    // The pause between two frames while the window is hidden, to save processor time.
    const uint MillisecondsHidden = 50;

    readonly World world;
    readonly SDL_Window* window;
    readonly WindowScreen screen;
    readonly Renderer renderer;
    readonly MemoryWatch memory = new();
    readonly Dictionary<SDL_SystemCursor, nint> cursors = [];
    SDL_SystemCursor cursor;
    SKMatrix unit;          // from the reference screen to the window's pixels
    Component? typing;      // the field that the system's input method writes to
    bool exposed;
    volatile bool closed;   // volatile, because signals of the system arrive on their own thread

    /// <param name="waitForScreen">If false, the frame time doesn't include the wait for the display, to measure it.</param>
    public GameWindow(string title, World world, bool waitForScreen = true)
    {
        this.world = world;
        XErrors.Survive();
        SessionBus.DontStart();
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition");
        SDL_SetHint(SDL_HINT_VIDEO_X11_NODIRECTCOLOR, "1");     // on some displays the window would stay black, with wrong colors
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");     // otherwise the screen would never turn off while the game is open
        SDL_SetAppMetadata(title, null, null);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw NoScreenException.Display(SDL_GetError() ?? "no video");
        var (width, height) = WindowPlace.Size();
        window = SDL_CreateWindow(title, width, height, GlScreen.Ask() | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null) throw NoScreenException.OpenGl(SDL_GetError() ?? "no window");
        SDL_SetWindowMinimumSize(window, Math.Min(LeastWidth, width), Math.Min(LeastHeight, height));       // a smaller window would be unreadable
        WindowPlace.Restore(window);
        screen = WindowScreen.Of(window, waitForScreen);
        renderer = screen.NewRenderer();
        world.LastFrame = renderer.LastFrame;
        Clipboard.Read = () => SDL_GetClipboardText() ?? "";
        Clipboard.Write = text => SDL_SetClipboardText(text);
        Fit();
        Greet();
    }

    /// The time of the last frame in milliseconds, without the wait for the next one.
    public double FrameTime { get; private set; }

    public event Action? FrameDone;

    internal static SKImage? DrawIcon() => Picture.Find("ui/app")?.ImageFor(new(IconSize));

    // Shows the game's icon in the title bar, and in the window until there is something else.
    void Greet()
    {
        if (DrawIcon() is not { } icon) return;
        screen.Canvas.Clear(Theme.Color("ink.navy"));
        var (left, top) = ((screen.Size.Width - icon.Width) / 2, (screen.Size.Height - icon.Height) / 2);
        screen.Canvas.DrawImage(icon, left, top, new SKSamplingOptions(SKFilterMode.Nearest));
        screen.Show([SKRectI.Create(screen.Size)]);
        using var pixels = icon.PeekPixels();
        var format = pixels.ColorType == SKColorType.Bgra8888 ? SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 : SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888;
        var surface = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, format, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    // Uses whole pixels, so that everything stays sharp.
    void Fit()
    {
        var (w, h) = (screen.Size.Width, screen.Size.Height);
        float scale = world.PixelScale = Math.Min(w / Screen.Width, h / Screen.Height);
        var (left, top) = (MathF.Round((w - Screen.Width * scale) / 2), MathF.Round((h - Screen.Height * scale) / 2));
        unit = SKMatrix.CreateScaleTranslation(scale, scale, left, top);
        world.View = SKRect.Create(-left / scale, -top / scale, w / scale, h / scale);
        exposed = true;
    }

    /// Runs the game until <see cref="Close"/> or the player closes the window.
    public void Run()
    {
        var clock = Stopwatch.StartNew();
        double last = 0, due = 0;
        while (!closed && !world.Leaving)
        {
            double begin = clock.Elapsed.TotalMilliseconds;
            SDL_Event e;
            while (SDL_PollEvent(&e)) Handle(e);
            world.Step((float)(begin - last) / 1000, Draw);
            last = begin;
            FollowFocus();
            FollowPointer();
            FrameTime = clock.Elapsed.TotalMilliseconds - begin;
            FrameDone?.Invoke();
            memory.Look(world.RealTime);
            // Slightly faster than requested, so that the display sets the pace if it synchronizes drawing.
            due = Math.Max(due + 970.0 / world.FrameRate, clock.Elapsed.TotalMilliseconds - 5);
            if (due > clock.Elapsed.TotalMilliseconds) SDL_DelayPrecise((ulong)((due - clock.Elapsed.TotalMilliseconds) * 1e6));
            if (IsHidden) SDL_Delay(MillisecondsHidden);
        }
        world.Quit();
    }

    public void Close() => closed = true;

    /// Shows a message if the program has no console. This uses the system directly, because SDL may be what is missing.
    public static void Tell(string title, string words)
    {
        const uint Information = 0x40;
        if (OperatingSystem.IsWindows()) ShowMessage(0, words, title, Information);
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowMessage(nint owner, string words, string title, uint kind);

    bool IsHidden => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) != 0;

    void Draw()
    {
        if (IsHidden) return;
        if (!exposed && world.StillUntil > world.RealTime)
        {
            foreach (var item in world.DrawList.Items) item.Prepare();
            return;
        }
        exposed = renderer.Draw(screen.Canvas, screen.Size, unit, world, exposed) && !screen.Show(renderer.Changed);
    }

    // The system's input method is only on while a text field has the focus, and shows its suggestions beside it.
    void FollowFocus()
    {
        var field = world.Focus.Typing as Component;
        if (typing == field) return;
        typing = field;
        SDL_StopTextInput(window);
        if (field == null) return;
        var (size, density) = (field.Rect.Size, SDL_GetWindowPixelDensity(window));
        var corner = Screen.Flip(field.Rect.ToScreen(new Vector2(0, size.Y) - size * field.Rect.Pivot));
        var box = unit.MapRect(SKRect.Create(corner.X, corner.Y, size.X, size.Y));
        int Points(float pixels) => (int)(pixels / density);
        var area = new SDL_Rect { x = Points(box.Left), y = Points(box.Top), w = Points(box.Width), h = Points(box.Height) };
        SDL_SetTextInputArea(window, &area, 0);
        SDL_StartTextInput(window);
    }

    // Shows a hand over everything that can be pressed.
    void FollowPointer()
    {
        var widget = world.Pointer.Over?.InParents<Selectable>();
        if (widget is { Enabled: false }) widget = widget.Object.Components.OfType<Selectable>().Last();    // another widget has replaced it
        var over = widget is { CanUse: true }
            ? widget is ITyping ? SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT : SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER
            : SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT;
        if (over == cursor) return;
        cursor = over;
        if (!cursors.TryGetValue(over, out nint shape)) cursors[over] = shape = (nint)SDL_CreateSystemCursor(over);
        SDL_SetCursor((SDL_Cursor*)shape);
    }

    Vector2 ToGame(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(window);
        var point = unit.Invert().MapPoint(x * density, y * density);
        return Screen.Flip(new(point.X, point.Y));
    }

    void Handle(in SDL_Event e)
    {
        var input = world.Input;
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT: Close(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                screen.Resize();
                Fit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED or SDL_EventType.SDL_EVENT_WINDOW_RESIZED: WindowPlace.Remember(window); break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED: exposed = true; break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: world.Pause(true); break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: world.Pause(false); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: input.LoseFocus(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when !world.Pointer.Down: input.Move(new(-1)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION: input.Move(ToGame(e.motion.x, e.motion.y)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                input.Move(ToGame(e.button.x, e.button.y));
                if (e.button.down) input.Press((SDL_GetModState() & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
                else input.Lift();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: input.Turn(e.wheel.y, e.wheel.x); break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: input.Type(e.text.GetText() ?? ""); break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING: input.Compose(e.edit.GetText() ?? ""); break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN: Press(e.key); break;
            case SDL_EventType.SDL_EVENT_KEY_UP: input.LiftKey(KeyCodes.Of(e.key.key)); break;
        }
    }

    void Press(in SDL_KeyboardEvent e)
    {
        var key = KeyCodes.Of(e.key);
        bool Held(SDL_Keymod keys, in SDL_KeyboardEvent e) => (e.mod & keys) != 0;
        if (key == Key.F11 || key == Key.Enter && Held(SDL_Keymod.SDL_KMOD_ALT, e))
        {
            if (!e.repeat) SDL_SetWindowFullscreen(window, (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) == 0);
        }
        else if (key != Key.None) world.Input.PressKey(key, Held(SDL_Keymod.SDL_KMOD_SHIFT, e), Held(SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI, e));
    }

    public void Dispose()
    {
        renderer.Dispose();
        screen.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }
}
