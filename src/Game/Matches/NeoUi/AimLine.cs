namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;

/// How much more likely the order of a card makes one aim.
public sealed class AimLine : Component
{
    [Layout] readonly Text subject = null!, gain = null!;

    public void Set(string key, int percent)
    {
        subject.Value = Localize.I.Get(key);
        gain.Value = $"{percent:+0;−0;±0}%";
        gain.Colour = Theme.Colour(percent > 0 ? "success.text" : percent < 0 ? "danger.text" : "ink.textSoft");
    }
}
