using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Game.Ui;

/// Beside the energy that is left: that it has been filled, or that it doesn't suffice for what would help now. So nobody wonders why the
/// match doesn't stop. It goes by itself.
public sealed class EnergyNews : Component
{
    [Layout] readonly Text words = null!;
    [Layout] readonly Shape plate = null!;
    [Layout] readonly Image icon = null!;

    public bool IsSeen => Object.ActiveInTree && !Get<Animator>()!.Is("Gone");

    protected override void OnCreated() => Context.Displays.EnergyNews = this;

    public void TellFilled(int before, int now) => Tell(Localize.I.Format("MatchFieldEnergyFilled", before, now), "accent.500", "ink.text");

    /// Calmly: she has pressed nothing, and a warning would seem to mean that something went wrong.
    public void TellLack() => Tell(Localize.I.Get("MatchFieldNoEnergy"), "ink.navy", "white");

    void Tell(string news, string fill, string ink)
    {
        (words.Value, plate.Fill, words.Colour, icon.Colour) = (news, Theme.Colour(fill), Theme.Colour(ink), Theme.Colour(ink));
        Get<Animator>()!.Play("In");
    }
}
