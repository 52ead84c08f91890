using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Game.Ui;

/// Beside the energy that is left: that it has been filled, or how much more the order needs that would help now. So nobody wonders why the
/// match doesn't stop. It goes by itself.
public sealed class EnergyNews : Component
{
    const float ShakeTime = 0.5f;

    static readonly Vector2 Shake = new(5, 0);

    [Layout] readonly Text words = null!;
    [Layout] readonly Shape plate = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly SceneObject meter = null!;

    public bool IsSeen => Object.ActiveInTree && !Get<Animator>()!.Is("Gone");

    protected override void OnCreated() => Context.Displays.EnergyNews = this;

    public void TellFilled(int before, int now) => Tell(Localize.I.Format("MatchFieldEnergyFilled", before, now), "accent.500", "ink.text");

    public void TellLack(OrderOffer offer)
    {
        int lack = offer.Order.Cost - Context.LogicCore.RemainCost;
        Tell(Localize.I.Format("MatchBenchEnergyLack", offer.Order.MasterTactic!.title, lack), "danger.fill", "white");
        meter.Rect.ShakePosition(Shake, ShakeTime);
    }

    void Tell(string news, string fill, string ink)
    {
        (words.Value, plate.Fill, words.Colour, icon.Colour) = (news, Theme.Colour(fill), Theme.Colour(ink), Theme.Colour(ink));
        Get<Animator>()!.Play("In");
    }
}
