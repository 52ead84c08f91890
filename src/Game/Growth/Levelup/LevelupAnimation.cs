using System.Collections;
using System.Numerics;
using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin.Scene;

/// She trains in the evening: the materials fly to her, and she jumps for joy. The result opens automatically, or after a tap.
public sealed class LevelupAnimation : Component
{
    const int MostShown = 10;
    const float JoyTime = 1.1f, PraiseTime = 0.9f, LeapTime = 1.8f, FlightTime = 0.35f;

    /// The fraction of a swing at which the bat meets the ball, or of a pitch at which the glove is stretched out.
    const float Contact = 0.6f;

    [Layout] readonly SceneObject stuff = null!, stuffs = null!, spark = null!, arrows = null!;
    [Layout] readonly SceneObject greatRing = null!, superLights = null!, limitLights = null!;
    [Layout] readonly Portrait face = null!;
    [Layout] readonly SmallFigure figure = null!;
    [Layout] readonly Text line = null!, qualityText = null!, bonus = null!;
    [Layout] readonly Button fullScreenButton = null!;
    [Layout] readonly TrainingLeap leap = null!;

    Action<LevelupResultDialog.Beginning>? skipCallback;
    Sequence? playing;
    Vector2 ground;

    /// Explains why the training has brought more than predicted.
    public string Luck { get; private set; } = "";

    protected override void OnCreated()
    {
        ground = figure.Rect.Position;
        fullScreenButton.OnOneClick(() => LeadOn(leap.Object.Active ? LevelupResultDialog.Beginning.Values : LevelupResultDialog.Beginning.End));
    }

    void LeadOn(LevelupResultDialog.Beginning beginning)
    {
        Hide();
        skipCallback?.Invoke(beginning);
    }

    /// <param name="callback">Receives the point at which the result starts, so that nothing is shown twice and skipping leads straight to the end.</param>
    public void SetSkipCallback(Action<LevelupResultDialog.Beginning> callback) => skipCallback = callback;

    /// <param name="girl">The girl before the training.</param>
    /// <param name="spared">The number of dolls that were not needed.</param>
    public void Play(Character girl, List<ICharacter> used, LevelupQuality quality, int spared, bool breaksLimit)
    {
        bonus.Value = spared > 0 ? Localize.I.Format("TrainingSpared", spared)
            : Localize.I.Format("TrainingCampaign", $"{SharedConstants.I.character.combine.succeedExpBonuses[(int)quality][1]:0.#}");
        qualityText.Value = quality == LevelupQuality.Normal ? "" : Localize.I.Get(quality == LevelupQuality.SuperSuccess ? "TrainingSuper" : "TrainingGreat");
        Luck = quality == LevelupQuality.Normal ? "" : $"{qualityText.Value}\n{bonus.Value}";
        foreach (var part in new[] { arrows, greatRing, superLights, limitLights, qualityText.Object, leap.Object }) part.Active = false;
        stuffs.DestroyChildren();
        Object.Active = true;
        string person = PersonIds.Of(girl.CharacterProfileId);
        (face.Person, figure.Person) = (person, person);
        line.Value = AudioManager.I.CardLine(girl.SkinCharacter?.soundId ?? 0, AudioManager.PracticeVoice)?.Text ?? "";
        var grown = Player.Character.GetCharacterById(girl.id) ?? girl;
        LevelupResultDialog.Draw(grown);
        playing = Run(Train(girl, grown, [.. used.Take(MostShown)], quality, breaksLimit));
    }

    public void Hide()
    {
        playing?.Stop();
        Object.Active = false;
    }

    IEnumerator Train(Character girl, Character grown, List<ICharacter> used, LevelupQuality quality, bool breaksLimit)
    {
        bool leaps = TrainingLeap.IsOne(girl, grown);
        if (leaps) leap.Prepare(girl);
        (figure.Motion, figure.Share, figure.Expression) = (girl.IsPitcherForThumbnail ? "pitch" : "swing", 0, "serious");
        stuffs.Rect.Scale = new(figure.IsMirrored ? -1 : 1, 1);
        yield return Wait.Seconds(0.35f);
        Tweens.Number(0, Contact, FlightTime, share => figure.Share = share, this);
        foreach (var piece in used)
        {
            Run(Fly(piece));
            yield return Wait.Seconds(0.07f);
        }
        yield return Wait.Seconds(0.45f);

        figure.Share = null;
        Run(Rejoice(Match.Feelings.JoysOf(girl.CharacterProfileId)));
        arrows.Active = true;
        AudioManager.I.PlaySe(Sound.LevelUp);
        if (quality != LevelupQuality.Normal) Praise(quality);
        if (breaksLimit)
        {
            yield return Wait.Seconds(quality == LevelupQuality.Normal ? 0.2f : PraiseTime);
            // A moment of its own, after the praise.
            foreach (var part in new[] { arrows, greatRing, superLights, qualityText.Object }) part.Active = false;
            (qualityText.Value, bonus.Value) = (Localize.I.Get("TrainingBreaksLimit"), (grown.Excesses - girl.Excesses).WordsFor(grown));
            qualityText.Object.Active = limitLights.Active = true;
            AudioManager.I.PlaySe(Sound.RareSkill);
            yield return Wait.Seconds(PraiseTime);
        }
        if (leaps)
        {
            if (quality != LevelupQuality.Normal && !breaksLimit) yield return Wait.Seconds(PraiseTime);
            yield return Run(leap.Play(girl, grown));
        }
        yield return Wait.Seconds(leaps ? LeapTime : JoyTime);
        LeadOn(leaps ? LevelupResultDialog.Beginning.Values : LevelupResultDialog.Beginning.Level);
    }

    // One big cheer, then small ones until the player leads on.
    IEnumerator Rejoice(string[] joys)
    {
        figure.Expression = "laugh";
        for (int i = 0; ; i++)
        {
            figure.Motion = joys[i % joys.Length];
            float height = Match.Feelings.Hops(figure.Motion) ? 70 : 16;
            figure.Rect.JumpTo(ground, i == 0 ? height : height / 4, i == 0 ? 2 : 1, i == 0 ? 0.7f : 0.3f);
            yield return Wait.Seconds(JoyTime);
        }
    }

    void Praise(LevelupQuality quality)
    {
        bool isSuper = quality == LevelupQuality.SuperSuccess;
        (greatRing.Active, superLights.Active, qualityText.Object.Active) = (!isSuper, isSuper, true);
        AudioManager.I.PlaySe(isSuper ? Sound.Roar : Sound.Star);
    }

    // The material flies in an arc, from the side that she faces, and bursts on her bat or glove.
    IEnumerator Fly(ICharacter piece)
    {
        var flying = stuff.Copy(stuffs);
        // A girl's face would look like a head that is thrown at her.
        if (piece.CharacterMaster is { } card && CardLook.Of(card).Girl == null) flying.Find<Image>("picture").Picture = card.GetCharacterListSquareSprite();
        flying.Rect.Position += new Vector2(0, World.Random.Next(-90, 90));
        AudioManager.I.PlaySe(Sound.CardDealt);
        var to = spark.Rect.Position;
        flying.Rect.RotateTo(-200, FlightTime);
        yield return flying.Rect.JumpTo(to, 110, 1, FlightTime);
        flying.Destroy();
        var burst = spark.Copy(stuffs);
        burst.Active = true;
        yield return Wait.Seconds(0.6f);
        burst.Destroy();
    }
}
