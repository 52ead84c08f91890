namespace Quorvin.Dialog;

/// Chooses a girl for one position after another. A tap selects her; holding her shows her details.
public sealed class WishSelectDialog : DialogBase<WishSelectDialog, WishSelectDialog.Argument>
{
    /// <param name="Take">Receives the chosen card, and returns the position to fill next.</param>
    public sealed record Argument(Position.Index First, Func<ICharacter, Position.Index?> Take);

    // A double click counts as one tap, or it would also choose a girl for the next position.
    const double Interval = 0.3;

    double offered;

    [Layout] readonly ScoutResult cards = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Text positionName = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        cards.OnScoutResultItemLongPress = item => CharacterDetailDialog.Open(new(item.Model)
        {
            DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter,
        });
    }

    public override void Show(Argument argument)
    {
        cards.OnScoutResultItemClick = item =>
        {
            if (World.RealTime < offered + Interval) return;
            if (argument.Take(item.Model) is { } next) Offer(next);
            else Close();
        };
        Offer(argument.First);
    }

    void Offer(Position.Index place)
    {
        offered = World.RealTime;
        (position.Position, positionName.Value) = (place, Position.GetPositionName(place));
        // She would join with the skills of the chosen card, so only these tell her cards apart.
        cards.SetCharacters(AssortmentLineupBuilder.GetFilteredCharacters(place)
            .DistinctBy(card => (card.characterId, string.Join(' ', LearnedBy(card).Order()))));
        foreach (var item in cards.RemainItems)
        {
            var (mark, own) = (item.Object.Find("own")!, Player.Character.BestRarityOf(item.Model.CharacterProfileId));
            mark.Active = own != null;
            mark.Find<Text>("label").Value = LearnedBy(item.Model).Count() is > 0 and var known ? Localize.I.Format("ScoutKnows", known)
                : Localize.I.Format("ScoutStrongerCard", own);
        }
    }

    static IEnumerable<int> LearnedBy(ICharacter card) => card.AllSkills.Where(skill => !skill.isInborn).Select(skill => skill.skillId);
}
