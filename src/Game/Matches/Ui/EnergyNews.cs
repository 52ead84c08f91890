namespace Quorvin.Match.Game.Ui;

/// A message beside the remaining energy: it has been filled, or it isn't enough for an order that would help now. This explains
/// why the match doesn't stop. It disappears by itself.
public sealed class EnergyNews : Component
{
    [Layout] readonly Text words = null!;
    [Layout] readonly Shape plate = null!;

    public bool IsSeen => Object.ActiveInTree && !Get<Animator>()!.Is("Gone");

    protected override void OnCreated() => Context.Displays.EnergyNews = this;

    public void TellFilled(int before, int now) => Tell(Localize.I.Format("MatchFieldEnergyFilled", before, now), "accent.500", "ink.text");

    /// In calm colors: the player has done nothing wrong, so it mustn't look like a warning.
    public void TellLack(string words) => Tell(words, "ink.navy", "white");

    void Tell(string news, string fill, string ink)
    {
        (words.Value, plate.Fill, words.Color) = (news, Theme.Color(fill), Theme.Color(ink));
        Get<Animator>()!.Play("In");
    }
}
