using Quorvin.Card;
using Quorvin.Characters;
using Quorvin.Seasons;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Scene;

/// Mahiro sees a ball come down from the sky and runs to catch it. The layout says what happens when.
public sealed class ScoutGachaIntroAnimation : PlayAudio
{
    const int RocketPercent = 40;

    /// The last one's field is cleared in winter, and doesn't suit the snow that falls then.
    static readonly string[] Places = ["school-ground", "shopping-street", "stadium"], Outfits = ["match", "practice", "track"];

    int voiced; // the one step of a draw at which she calls

    [Layout] readonly GachaColorProbability scoutColorBg = null!;
    [Layout] readonly SmallFigure mahiro = null!;
    [Layout] readonly SceneObject signRocket = null!;
    [Layout] readonly Image day = null!, dusk = null!, night = null!, height = null!, duskAbove = null!, nightAbove = null!;

    /// Where it is late already, these tell what dusk and night tell by day.
    [Layout] readonly List<SceneObject> glows = [];

    public event Action<string>? OnEvent;

    static bool IsFirst => !TutorialData.GetTutorialFinished();

    /// Where she waits this time, in the light of the hour, and what she wears. The first girls of all join where they have just played.
    public void Choose()
    {
        string place = $"ui/backgrounds/{(IsFirst ? Places[0] : Places[World.Random.Next(TimeOfYear.IsWinter ? Places.Length - 1 : Places.Length)])}";
        // The petals that fall then come from its trees.
        if (TimeOfYear.Now == Season.Spring && place.EndsWith(Places[0], StringComparison.Ordinal)) place += "-spring";
        (day.Picture, dusk.Picture, night.Picture) = (Picture.Find(place), Picture.Find($"{place}.evening"), Picture.Find($"{place}.night"));
        if (LightNow is { } light)
        {
            day.Picture = dusk.Picture = night.Picture = Picture.Find($"{place}.{light}");
            height.Picture = duskAbove.Picture = nightAbove.Picture = Picture.Find($"ui/backgrounds/sky.{light}");
        }
        foreach (var glow in glows) glow.Active = LightNow != null;
        mahiro.Outfit = Outfits[World.Random.Next(Outfits.Length)];
    }

    static string? LightNow => CardPlace.Now switch { BackgroundTimeSlot.Sunset => "evening", BackgroundTimeSlot.Night => "night", _ => null };

    public void Begin(RarityEnum contained)
    {
        voiced = World.Random.Next(1, 4);
        if (!IsFirst) scoutColorBg.Set(contained);
        signRocket.Active = contained >= RarityEnum.SSR && World.Random.Next(100) < RocketPercent;
        Object.Active = true;
    }

    // Its skies and grounds fill the screen and more, and nobody sees them again before the next draw.
    protected override void OnDisabled()
    {
        foreach (var image in Object.AllInChildren<Image>(inactive: true)) image.Picture?.LetGo();
    }

    public void Tap() => Get<Animator>()!.SetTrigger("Tap");
    public void OnTapUntilTapWait() => scoutColorBg.OnTapUntilTapWait();

    // ---- called by the animation

    public void PlayAction(string text)
    {
        scoutColorBg.OnEventAction(text);
        // Under a darker sky she has a longer way.
        if (text == "step3" && scoutColorBg.Now == GachaColorProbability.Sky.Blue || text == "step4" && scoutColorBg.Now == GachaColorProbability.Sky.Twilight)
            Get<Animator>()!.SetTrigger("ToStep");
        OnEvent?.Invoke(text);
    }

    public void Move(string motion) => mahiro.Motion = motion;

    public void PlayVoiceByStep(int step)
    {
        if (step == voiced) PlayVoiceProfile(1, $"voice_90{step}");
    }
}
