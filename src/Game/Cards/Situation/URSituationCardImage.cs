using System.Collections;
using Quorvin.Characters;
using Quorvin.Dirarorev;
using Quorvin.TownMap;

namespace Quorvin.Card;

/// The animated girl of a card: she breathes, blinks, looks around and speaks. The rarest ones greet the player first, and the air around them glitters.
public sealed class URSituationCardImage : Component
{
    const float GreetingTime = 2.2f;

    [Layout] readonly LiveFigure graphic = null!;
    [Layout] readonly Particles? cardParticle;

    Shot calm = new("");
    Mood? mood;
    Sequence? greeting;
    bool greets;
    Model.Master.Character? card;
    URSituationCardLayoutParam place = new();

    /// Her pose depends on the time of day.
    [Layout] public bool FollowsTheHour { get; set; }

    public void LoadGraphicFromLayout(int imageID, SituationCardViewType viewType)
    {
        if (Master.Character.Get(imageID) is not { } shown || shown.IsMaterial())
        {
            Log.Error($"There is no layout CardLayout/card_{imageID:D7}_layout");
            return;
        }
        if (card?.characterProfileId != shown.characterProfileId) graphic.Leave();
        card = shown;
        Stand(CardLayouts.Of(imageID)?.InChildren<URSituationSpineLayout>()?.GetParam(viewType) ?? new());
        var kind = shown.Rarity == RarityEnum.UR ? ParticleKind.Parse($"card-{shown.Element}".ToLowerInvariant()) : null;
        cardParticle?.Kind = kind;
        cardParticle?.Object.Active = kind != null;
        ResetAnimation();
    }

    void Stand(URSituationCardLayoutParam next)
    {
        graphic.Rect.Position += next.OffsetPosition - place.OffsetPosition;
        graphic.Rect.Scale = next.Scale;
        if (cardParticle?.Rect is { } air)
            (air.Position, air.Scale) = (air.Position + next.ParticleOffsetPosition - place.ParticleOffsetPosition, next.ParticleScale);
        place = next;
    }

    protected override void OnCreated() => Watch(() => CharacterAllocator.TimeAtHome, _ => Dress());

    protected override void OnEnabled() => ResetAnimation();

    /// Plays her greeting again.
    public void ResetAnimation()
    {
        greets = card?.Rarity == RarityEnum.UR;
        Dress();
        greeting?.Stop();
        if (greets && Running) greeting = Run(Greet());
    }

    IEnumerator Greet()
    {
        while (!graphic.IsThere) yield return null;
        yield return Wait.Seconds(GreetingTime);
        greets = false;
        Dress();
    }

    void Dress()
    {
        if (card == null) return;
        var shot = new Shot(PersonIds.Of(card.characterProfileId)) { Outfit = CardLook.Of(card).Girl?.Outfit, Pose = "rest" };
        if (FollowsTheHour) shot = StageLight.On(CardPlace.Dress(shot), default, CardPlace.Now);
        calm = !greets ? shot : shot with { Pose = "wave", Expression = "laugh" };
        Look();
    }

    void Look() => graphic.Shot = calm.Saying(mood);

    /// Moves her lips and shows her mood while she speaks. Without a mood she is calm again.
    public void Follow(Mood? mood)
    {
        graphic.MouthOpen = mood != null && Mouth.Open;
        if (this.mood == mood) return;
        this.mood = mood;
        Look();
    }

    /// She reacts to the player's words with her whole body.
    public void React(Mood? mood)
    {
        var body = graphic.Rect;
        graphic.Object.CompleteTweens();
        if (mood == Mood.Happy) body.Laugh(body.Position);
        else if (mood == Mood.Surprised) body.Startle(body.Position);
        else body.Nod(body.Position);
    }

    /// Draws her in advance.
    public void Prepare() => LiveFigure.Prepare(calm, graphic.Rect.Size);
}
