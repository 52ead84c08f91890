/*
 * Colours the layers of a background for a time of day and fades them from and to black. TimeValue
 * and SetTimeSlot repaint at once through ChangeLight, while FadeIn and FadeOut store a step
 * function that OnFrame calls once per frame with a growing share. Tint records the last colour of
 * each layer in current, and ChangeBlack reads it, so the layers must have been painted before a
 * fade begins; OnCreated sees to that.
 */
using System.Numerics;
using Quorvin.Dirarorev;
using SkiaSharp;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin;

/// A place in layers, each with its own colours for day, sunset and night. An object belongs to the layer that it is named after.
public sealed class DirarorevBgTimeslot : Component, IBGController
{
    const float LightsFrom = 0.49f;
    const string Lights = "EffectNightLight", Ground = "EffectBackground";

    /// <summary>
    /// Black is also fully transparent, so mixing towards it takes away opacity together with
    /// colour.
    /// </summary>
    static readonly Vector4 Black = Vector4.Zero, Lamps = new(0.8f, 0.8f, 1, 1);

    static readonly Dictionary<string, (Vector4 Day, Vector4 Sunset, Vector4 Moon)> Colours = new()
    {
        ["EffectSky"] = Plain(1, 1, 1), ["EffectCloud"] = Plain(1, 1, 1), [Ground] = Plain(1, 1, 1), ["EffectBackgroundFront"] = Plain(1, 1, 1),
        ["EffectShadow"] = Plain(0.8f, 0.6f, 0.2f), ["EffectLuminous"] = Plain(0.8f, 1, 1),
    };

    readonly Dictionary<string, Vector4> current = [];
    /// <summary>
    /// faded is the share for the next frame: a ratio of 0.25 gives 0, 0.25, 0.5, 0.75 and 1.
    /// </summary>
    float timeValue, fadeRatio, faded;
    Action<float>? fade;

    /// <summary>
    /// The arguments are only the opacities; the hue for each time is the same in every layer.
    /// </summary>
    static (Vector4, Vector4, Vector4) Plain(float day, float sunset, float moon) =>
        (new(1, 1, 1, day), new(0.8f, 0.5f, 0.3f, sunset), new(0.3f, 0.3f, 0.5f, moon));

    /// 0 is the day, 0.5 the sunset and 1 the night.
    public float TimeValue
    {
        get => timeValue;
        set
        {
            if (timeValue == value) return;
            timeValue = value;
            ChangeLight(value);
        }
    }

    protected override void OnCreated() => ChangeLight(timeValue);
    protected override void OnEnabled() => LightStage();

    /// <summary>
    /// Night begins only at 1, so a time of 0.75 still counts as sunset.
    /// </summary>
    void LightStage() =>
        StageLight.Now = timeValue < 0.5f ? BackgroundTimeSlot.Daylight : timeValue < 1 ? BackgroundTimeSlot.Sunset : BackgroundTimeSlot.Night;

    public void SetTimeSlot(BackgroundTimeSlot timeSlot)
    {
        // A running fade would paint over the new colours in the next frame.
        fade = null;
        timeValue = timeSlot switch
        {
            BackgroundTimeSlot.Daylight => 0,
            BackgroundTimeSlot.Sunset => 0.5f,
            BackgroundTimeSlot.Night => 1,
            _ => timeValue,
        };
        ChangeLight(timeValue);
    }

    public void FadeIn(float ratio)
    {
        // The first step waits for OnFrame, and until then the full picture would be visible.
        ChangeBlack(1);
        Begin(ChangeFadeIn, ratio);
    }

    public void FadeOut(float ratio) => Begin(ChangeBlack, ratio);

    // Without a step it would never end.
    void Begin(Action<float> change, float ratio) => (fade, fadeRatio, faded) = (change, ratio > 0 ? ratio : 1, 0);

    // The sum of the steps passes 1 before the last of them: a fade ends a little short of its colour.
    protected override void OnFrame()
    {
        if (Running) LightStage();
        if (fade == null) return;
        fade(faded);
        if ((faded += fadeRatio) > 1) fade = null;
    }

    void ChangeLight(float time)
    {
        // At 0.25, part is 0.5 and its square puts the layers a quarter of the way to sunset. At
        // 0.75 they are halfway from sunset to night.
        float part = 2 * time;
        foreach (var (layer, (day, sunset, moon)) in Colours)
            Tint(layer, time < 0.5f ? Vector4.Lerp(day, sunset, part * part) : Vector4.Lerp(sunset, moon, Math.Min(part - 1, 1)));
        // The opacity of the lights is the time itself, 0.5 at sunset and 1 at night.
        Light(time >= LightsFrom ? Vector4.Lerp(Colours[Ground].Sunset, Lamps, Math.Clamp(part - 1, 0, 1)) with { W = time } : null);
    }

    void ChangeFadeIn(float share)
    {
        foreach (var (layer, (day, sunset, moon)) in Colours)
        {
            var target = timeValue == 0 ? day : timeValue <= 0.5f ? sunset : moon;
            Tint(layer, layer == Ground
                ? Vector4.Lerp(Black, target, share * share) with { W = Math.Min((share + 0.3f) * 2, 1) }
                : Vector4.Lerp(Black, target, share));
        }
        // The lights stay dark for the first half of the fade; at a share of 0.75, lit is 0.5.
        float lit = Math.Max(2 * share - 1, 0);
        Light(timeValue >= 0.5f ? Vector4.Lerp(Black, Lamps, lit) with { W = lit } : null);
    }

    // Each step begins with the colours of the last one: it gets dark faster and faster.
    void ChangeBlack(float share)
    {
        // The opacity of the ground depends on the share alone: full up to a third, 0.75 at a half
        // and 0 at the end.
        foreach (string layer in Colours.Keys)
            Tint(layer, layer switch
            {
                Ground => Vector4.Lerp(current[layer], Black, share) with { W = Math.Min((1 - share) * 1.5f, 1) },
                "EffectSky" or "EffectCloud" => Vector4.Lerp(current[layer], Black, share * share),
                _ => Vector4.Lerp(current[layer], Black, share),
            });
        Light(null);
    }

    void Tint(string layer, Vector4 colour)
    {
        current[layer] = colour;
        foreach (var visual in In(layer)) visual.Colour = Colour(colour);
    }

    void Light(Vector4? colour)
    {
        foreach (var visual in In(Lights))
        {
            visual.Enabled = colour != null;
            if (colour is { } lit) visual.Colour = Colour(lit);
        }
    }

    /// <summary>
    /// Inactive objects are included, so a layer that is switched on later already has its colour.
    /// </summary>
    IEnumerable<Visual> In(string layer) => Object.AllInChildren<Visual>(inactive: true).Where(visual => visual.Object.Name == layer);

    static SKColor Colour(Vector4 colour) => (SKColor)new SKColorF(colour.X, colour.Y, colour.Z, colour.W);
}
