using Quorvin.Characters;
using Quorvin.Model.Enum;

namespace Quorvin.Match.AtBatDrama;

/// What one temper shows in a duel.
/// <param name="Uneasy">Before the pitch, when things go badly for her side; Even and Sure are the others.</param>
/// <param name="Cornered">One more strike, or one more ball, and she has lost.</param>
/// <param name="Effort">While she swings or throws.</param>
/// <param name="Sorry">She has lost.</param>
public sealed record DuelFaces(string Uneasy, string Even, string Sure, string Cornered, string Effort, string Sorry)
{
    /// Laughs and keeps her eyes on the other one.
    const string Bright = "bright";

    static readonly Dictionary<Element, DuelFaces> All = new()
    {
        [Element.Flower] = new("serious", Bright, "grin", "grit", "shout", "wail"),
        [Element.Butterfly] = new("tense", "normal", Bright, "grit", "shout", "sad"),
        [Element.Wind] = new("serious", "grin", Bright, "grit", "shout", "grit"),
        [Element.Moon] = new("serious", "normal", "grin", "grit", "serious", "sad"),
    };

    public static DuelFaces Of(ICharacter girl) => All.GetValueOrDefault(girl.SkinCharacter!.Element, All[Element.Moon]);

    /// <param name="ease">Below 0 she has reason to worry, above to be sure of herself.</param>
    public string Waiting(int ease) => ease < 0 ? Uneasy : ease == 0 ? Even : Sure;

    public static Shot Show(Shot shot, string face) =>
        face == Bright ? shot with { Expression = "laugh", Eyes = "normal" } : shot with { Expression = face, Eyes = null };
}
