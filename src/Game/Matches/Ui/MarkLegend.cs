namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Game.NeoUi;

/// Tells what the marks on the cards of both players mean, of those that are on them.
public sealed class MarkLegend : Component
{
    [Layout] readonly SceneObject plate = null!, atWork = null!, worries = null!;

    protected override void OnCreated() => Watch(() => (Skills: IsMarked(worries: false), Worries: IsMarked(worries: true)), marks =>
    {
        (atWork.Active, worries.Active) = marks;
        plate.Active = marks.Skills || marks.Worries;
    });

    static bool IsMarked(bool worries) => NeoMatchGadgetController.Get<NeoCharacterDisplay>().Any(card => card.IsMarked(worries));
}
