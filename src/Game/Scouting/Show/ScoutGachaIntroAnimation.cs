using Quorvin.Card;
using Quorvin.Characters;
using Quorvin.Seasons;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Scene;

/// Mahiro sees a ball fall from the sky and runs to catch it. The layout controls the timing.
public sealed class ScoutGachaIntroAnimation : PlayAudio
{
    const int RocketPercent = 40;

    /// The last place isn't used in winter, because its cleared field doesn't suit the falling snow.
    static readonly string[] Places = ["school-ground", "shopping-street", "stadium"], Outfits = ["match", "practice", "track"];

    int voiced; // the step of a draw at which she calls out

    [Layout] readonly GachaColorProbability scoutColorBg = null!;
    [Layout] readonly SmallFigure mahiro = null!;
    [Layout] readonly SceneObject signRocket = null!;
    [Layout] readonly Image day = null!, dusk = null!, night = null!, height = null!, duskAbove = null!, nightAbove = null!;

    /// In the evening and at night, these glows replace the darkening of the sky.
    [Layout] readonly List<SceneObject> glows = [];

    public event Action<string>? OnEvent;

    static bool IsFirst => !TutorialData.GetTutorialFinished();

    /// Chooses the place, its light and her clothes. The first girls of a new player join where they have just played.
    public void Choose()
    {
        string place = $"ui/backgrounds/{(IsFirst ? Places[0] : Places[World.Random.Next(TimeOfYear.IsWinter ? Places.Length - 1 : Places.Length)])}";
        // Falling petals need cherry trees in the picture.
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

    // Releases the large pictures of skies and grounds, which aren't needed before the next draw.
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
        // Under a darker sky she runs further.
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
