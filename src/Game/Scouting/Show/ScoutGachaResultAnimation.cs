using System.Numerics;
using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin.Scene;

/// One girl arrives: her silhouette, the girl, her line, her card. The layout controls the timing.
public sealed class ScoutGachaResultAnimation : PlayAudio
{
    const int GachaCueId = 5, BreaksOpen = 4, Passes = 5;
    const float CountTime = 0.5f;

    // The minimum size in which the pictures are drawn.
    static readonly Vector2 FigureSize = new(840, 1120), CardSize = new(350, 440);

    bool speaking;
    (Text Text, string Format, int From, int Value)[] counted = [];
    Character targetCharacter = null!;

    [Layout] readonly Shape light = null!;
    [Layout] readonly Shards shards = null!;
    [Layout] readonly Portrait silhouettePortrait = null!, eyes = null!;
    [Layout] readonly LiveFigure girl = null!;
    [Layout] readonly Image card = null!;
    [Layout] readonly RarityPlate rarityIcon = null!, honorRarity = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Text positionName = null!;
    [Layout] readonly SceneObject newIcon = null!, monologue = null!, greeting = null!;
    [Layout] readonly Text honorTitle = null!, honorName = null!, honorWords = null!;
    [Layout] readonly Text characterMonologText = null!, characterName = null!, characterSubName = null!, level = null!;
    [Layout] readonly Text[] valueLabels = [], values = [];
    [Layout] readonly RankMark[] ranks = [];

    /// Shown for a card that the player already has.
    [Layout] readonly SceneObject[] knownIcons = [];

    /// The percentage of UR cards that first look like a lower rarity.
    public int FakeProbability { get; set; } = 25;

    public event Action<string>? OnEvent;

    /// Lets worker threads draw her before she appears.
    public static void Prepare(Character character)
    {
        if (character.CharacterMaster is not { } master || !World.Current.Drawn) return;
        var shot = ShotOf(master);
        LiveFigure.Prepare(shot, FigureSize);
        CharacterStudio.Game.Picture(InShadow(shot)).Prepare(FigureSize * World.Current.PixelScale);
        CardPictures.Of(master).Prepare(CardSize * World.Current.PixelScale);
    }

    // With the face that suits her next line.
    static Shot ShotOf(Model.Master.Character master)
    {
        // Rare cards are enlarged, so short girls must not be placed lower.
        var shot = Match.Bearing.Greeting(new("") { Crop = master.Rarity >= RarityEnum.SSR ? "card-standing" : "standing" }, master);
        return LineOf(master) is { } line ? shot.Saying(AudioManager.I.CardLine(line.soundId, $"voice_{line.cueId:D3}")?.Mood) : shot;
    }

    static Model.Master.CharacterSerifInVoice? LineOf(Model.Master.Character master) =>
        Master.CharacterSerifInVoice.FirstOrDefault(row => row.soundId == master.soundId && row.cueId == GachaCueId);

    // The workers draw the silhouette in color, because doing it on screen would cost time in every frame.
    static Shot InShadow(Shot shot) => shot with { Shadow = Theme.Color("ink.navyLight/50") };

    /// <param name="likeRarity">The rarity whose entrance is played, if it isn't her own.</param>
    /// <param name="passes">Shows only her card, for a moment.</param>
    public void SetCharacter(Character character, RarityEnum? likeRarity = null, bool passes = false)
    {
        var entrance = likeRarity ?? character.Rarity;
        targetCharacter = character;
        var master = character.CharacterMaster!;
        girl.Shot = ShotOf(master);
        silhouettePortrait.Shot = InShadow(girl.Shot);
        if (entrance >= RarityEnum.SSR)
        {
            eyes.Shot = girl.Shot with { Crop = eyes.Crop };
            HeadStart.DrawPictures(eyes.Object, inactive: true);
        }
        card.Picture = CardPictures.Of(master);
        rarityIcon.Rarity = honorRarity.Rarity = character.Rarity;
        position.Position = master.MarkedPosition;
        positionName.Value = Position.GetPositionName(position.Position);
        newIcon.Active = character.isNew;
        var held = character.isNew ? null : SingleGachaResult.CardToMerge(character);
        var raised = CharacterLevelupExtensions.IsPossibleExcesses(character, held) ? held!.CharacterMaster!.CharacterExcess : null;
        foreach (var icon in knownIcons)
        {
            icon.Active = !character.isNew;
            icon.Find<Text>("label").Key = raised != null ? "TrainingBreaksLimit" : "ScoutKnown";
        }
        level.Value = held == null ? Localize.I.Format("ScoutLevel", character.Level, Math.Max(character.Level, master.GetMaxLevel(false)))
            : Localize.I.Format(raised != null ? "ScoutBreaksLimit" : "ScoutCopyUse", character.ProfileMaster?.firstName);
        characterName.Value = honorName.Value = character.ProfileMaster?.FullName ?? "";
        characterSubName.Value = honorTitle.Value = master.asKnownAs;
        light.Fill = LightOf(character.Rarity);
        SetMonologue(master, entrance);
        SetValues(master.CreateCharacter(character.Level), raised);
        Object.Active = true;
        bool disguised = character.Rarity == RarityEnum.SSR && World.Random.Next(100) < FakeProbability;
        shards.Fill = LightOf(RarityEnum.SR);
        Get<Animator>()!.SetInt("CardRarity", passes ? Passes : disguised ? BreaksOpen : (int)entrance);
    }

    // The same color as on the plate with her rarity.
    static Fill LightOf(RarityEnum rarity) => Fill.Parse(rarity switch
    {
        RarityEnum.N => "#E2E8F0,#8596AF",
        RarityEnum.R => "#A9E8C0,#35AE6E",
        RarityEnum.SR => "#8FCBFF,#1F6FD6",
        _ => "#FFE27A,#F2A30A",
    });

    void SetMonologue(Model.Master.Character master, RarityEnum entrance)
    {
        var line = entrance < RarityEnum.SR ? null : LineOf(master);
        monologue.Active = greeting.Active = line != null;
        characterMonologText.Value = honorWords.Value = line?.serif ?? "";
        var voice = Get<PlayCharacterVoice>()!;
        (voice.CueId, voice.SoundId) = line == null ? (-1, -1) : (line.cueId, line.soundId);
    }

    /// <param name="raised">What a limit break with this card is worth. Shown instead of her values, which the club knows.</param>
    void SetValues(Character character, Model.Master.CharacterExcess? raised)
    {
        (string Key, int Value)[] shown = character.IsPitcher() && character.PitcherStatus is { } pitcher
            ? [("BallSpeed", raised?.ballSpeed ?? pitcher.ballSpeed), ("Accuracy", raised?.accuracy ?? pitcher.accuracy),
                ("Stamina", raised?.stamina ?? pitcher.stamina)]
            : character.FielderStatus is { } fielder
            ? [("Meet", raised?.meet ?? fielder.meet), ("Power", raised?.power ?? fielder.power), ("Agility", raised?.agility ?? fielder.agility),
                ("Defence", raised?.defence ?? fielder.defence)] : [];
        string sign = raised != null ? "+" : "";
        foreach (var (i, value) in values.Index())
        {
            value.Object.Parent!.Active = i < shown.Length;
            valueLabels[i].Value = i < shown.Length ? Localize.I.Get(shown[i].Key) : "";
            // A pitch speed has a unit instead of a rank, as in a match.
            ranks[i].Object.Active = raised == null && i < shown.Length && shown[i].Key != "BallSpeed";
            if (i < shown.Length) ranks[i].Rank = $"{StatusRanks.Of(shown[i].Value)}";
        }
        // A speed isn't counted up, because lower values would look like a very slow pitch.
        counted = [.. shown.Select((one, i) =>
            one.Key == "BallSpeed" ? (values[i], sign + Localize.I.Get("BallSpeedFormat"), one.Value, one.Value)
                : (values[i], sign + "{0:N0}", 0, one.Value))];
    }

    /// UR girls speak after they have appeared.
    public bool HasArrived => Get<Animator>()!.Is("SSR.Greet");

    /// Skips the animation. False when it can't be skipped: an SSR until she has appeared, and a new SR.
    public bool Tap()
    {
        if (targetCharacter.Rarity >= RarityEnum.SSR ? !HasArrived : targetCharacter is { Rarity: RarityEnum.SR, isNew: true }) return false;
        Get<Animator>()!.SetTrigger("Skip");
        return true;
    }

    public void ShowCard() => Get<Animator>()!.Play("CharaAppear.CardAppear");

    protected override void OnFrame() => girl.MouthOpen = speaking && (int)(World.Time * 7) % 2 == 0;

    // ---- called by the animation

    public void PlayAction(string text) => OnEvent?.Invoke(text);

    public void ShowEyes(bool on) => (eyes.Object.Active, girl.Object.Active) = (on, !on);

    public void Speak(bool on) => speaking = on && monologue.Active;

    public void PlayRarity() =>
        PlaySE(targetCharacter.Rarity switch { >= RarityEnum.SSR => Sound.BestReveal, RarityEnum.SR => Sound.RareReveal, _ => Sound.Reveal });

    public void CountUp()
    {
        foreach (var (text, format, from, value) in counted)
            Tweens.Number(from, value, CountTime, now => text.Value = string.Format(format, MathF.Round(now)), text);
    }
}
