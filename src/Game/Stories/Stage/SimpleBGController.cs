using Quorvin.Seasons;
using SkiaSharp;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Dirarorev;

/// A place with its pictures for day, sunset and night. Without a picture for the evening, the one for the day is tinted.
public sealed class SimpleBGController : Component
{
    const float FrameStep = 1 / 30f;

    [Layout] readonly Image spriteRenderer = null!;
    [Layout] readonly Shape light = null!;

    /// Lamps that are on from sunset.
    [Layout] readonly Image? lamps;

    /// Shows the current season.
    [Layout] readonly bool followsYear;

    Tween? currentTween;
    BackgroundTimeSlot currentTimeSlot;

    /// A file name in art/ui/backgrounds.
    [Layout] public string Place
    {
        get;
        set
        {
            field = value;
            if (Created && currentTimeSlot != BackgroundTimeSlot.Unknown) Show();
        }
    } = "";

    /// In stories, the school ground is cleared of snow.
    [Layout] public bool Cleared
    {
        get;
        set
        {
            field = value;
            if (Created && currentTimeSlot != BackgroundTimeSlot.Unknown) Show();
        }
    }

    /// The season of the current story, also for scenes that several stories share.
    public Season? Season
    {
        get;
        set
        {
            field = value;
            if (Created && currentTimeSlot != BackgroundTimeSlot.Unknown) Show();
        }
    }

    /// False until the time of day is set.
    public bool Initialized { get; set; }

    // The light also applies to people who are part of the place.
    protected override void OnCreated()
    {
        light.Object.SiblingIndex = int.MaxValue;
        lamps?.Object.SiblingIndex = int.MaxValue;
    }

    protected override void OnEnabled()
    {
        if (!Initialized && currentTimeSlot == BackgroundTimeSlot.Unknown) SetTimeSlot(BackgroundTimeSlot.Daylight);
        Initialized = true;
        StageLight.Now = currentTimeSlot;
    }

    public void SetTimeSlot(BackgroundTimeSlot timeSlot)
    {
        if (timeSlot == currentTimeSlot) return;
        currentTimeSlot = timeSlot;
        Show();
        if (Running) StageLight.Now = timeSlot;
    }

    void Show()
    {
        string time = NameOf(currentTimeSlot);
        string place = followsYear ? PlacePictures.Of(Place, Cleared, Season) : Place;
        var own = time == "" ? null : Picture.Find($"ui/backgrounds/{place}.{time}");
        spriteRenderer.Picture = own ?? Picture.Find($"ui/backgrounds/{place}");
        light.Object.Active = own == null && time != "";
        if (light.Object.Active) light.Fill = LightOf(currentTimeSlot, onSnow: place.EndsWith("-winter", StringComparison.Ordinal));
        lamps?.Object.Active = time != "";
    }

    static string NameOf(BackgroundTimeSlot time) => time switch { BackgroundTimeSlot.Sunset => "evening", BackgroundTimeSlot.Night => "night", _ => "" };

    /// The tint over the picture of the day. The design defines a place, a color and an opacity for each step.
    /// <param name="onSnow">In the warm light of other evenings, snow would look like cherry blossom.</param>
    public static Fill LightOf(BackgroundTimeSlot time, bool onSnow = false)
    {
        if (NameOf(time) is not { Length: > 0 } name) return new([SKColors.Transparent]);
        var light = (onSnow ? Theme.Find($"timeOfDay.{name}OnSnow") : null) ?? Theme.Find($"timeOfDay.{name}")!.Value;
        return new([.. light.EnumerateArray().Select(step => Theme.Color(step[1].GetString()!).Faded(step[2].GetSingle()))]);
    }

    /// <param name="fadeRate">0.05 fades in 20 frames.</param>
    public void FadeIn(float fadeRate) => Fade(SKColors.Black, SKColors.White, fadeRate);
    public void FadeOut(float fadeRate) => Fade(SKColors.White, SKColors.Black, fadeRate);

    void Fade(SKColor from, SKColor to, float fadeRate)
    {
        StopTween();
        Tint(from);
        currentTween = Tweens.To(Object, () => from, Tint, to, fadeRate > 0 ? FrameStep / fadeRate : 0, DramaColor.Mix).Ease(Ease.Linear);
    }

    void Tint(SKColor color)
    {
        spriteRenderer.Color = color;
        lamps?.Color = color;
    }

    public void StopTween() => currentTween?.Kill();
}
