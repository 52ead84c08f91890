using Quorvin.Characters;
using Quorvin.Dirarorev;

namespace Quorvin.Card;

/// The picture of a card: the girl, breathing and blinking, before her place.
public sealed class URNormalSituationCard : Component
{
    [Layout] readonly SimpleBGController urBackgroundImage = null!;
    [Layout] readonly LiveFigure situationImage = null!;

    Shot calm = new("");

    public float CardAlpha
    {
        get => Object.GetOrAdd<Group>().Alpha;
        set => Object.GetOrAdd<Group>().Alpha = value;
    }

    /// Lets her look and move her lips as she speaks; without a mood she is calm again.
    public void Follow(Mood? mood)
    {
        situationImage.MouthOpen = mood != null && Mouth.Open;
        situationImage.Shot = mood switch
        {
            Mood.Happy => calm with { Expression = "laugh" },
            Mood.Sad => calm with { Expression = "sad" },
            Mood.Serious => calm with { Expression = "serious" },
            Mood.Surprised => calm with { Expression = "surprised" },
            _ => calm,
        };
    }

    /// She has been spoken to, and answers with her whole body.
    public void React(Mood? mood)
    {
        var body = situationImage.Rect;
        situationImage.Object.CompleteTweens();
        if (mood == Mood.Happy) body.Laugh(body.Position);
        else if (mood == Mood.Surprised) body.Startle(body.Position);
        else body.Nod(body.Position);
    }

    public void SetCardData(Model.Master.Character card)
    {
        urBackgroundImage.Place = CardPlace.Of(card.backgroundImageId);
        if (calm.Person == "") Watch(() => TimeManager.Now.Hour, _ => FollowTheHour());
        calm = situationImage.Shot with { Person = PersonIds.Of(card.characterProfileId) };
        FollowTheHour();
    }

    /// Has her drawn before she is shown.
    public void Prepare() => LiveFigure.Prepare(calm, situationImage.Rect.Size);

    void FollowTheHour()
    {
        situationImage.Shot = calm = StageLight.On(CardPlace.Dress(calm), default, CardPlace.Now);
    }
}
