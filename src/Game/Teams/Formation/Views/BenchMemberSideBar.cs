using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.UI;

/// The bench, a drawer below the main view. Beside the pitching order it offers only pitchers without a role.
public sealed class BenchMemberSideBar : PlacesView
{
    [Layout] readonly Drawer drawer = null!;
    [Layout] readonly Button showButton = null!;
    [Layout] readonly Text countText = null!, remark = null!;

    protected override ViewType Type => ViewType.BenchMemberSideBar;

    protected override TeamCharacter? CellOf(PositionUnit unit) => this.Draft.EditingOrder.Find(cell => cell.battingOrder == unit.CorrespondBattingOrder);

    protected override bool IsOpen(PositionUnit unit) => this.Draft.IsAvailableBench(unit.CorrespondBattingOrder);

    // Two girls on the bench change places, including their roles.
    protected override bool MayGo(TeamCharacter newcomer, TeamCharacter place) =>
        DragDropUnit.UnitInDrag?.RootView == ViewType.BenchMemberSideBar || base.MayGo(newcomer, place);

    protected override void OnCreated()
    {
        base.OnCreated();
        showButton.Object.GetOrAdd<DragDropUnitPointerEnterReceiver>().OnPointerEnter = _ => SlideIn();
    }

    public override void Reload()
    {
        base.Reload();
        var places = Icons.Where(place => place.Key.Unlocked).ToList();
        // All free seats are equal. An additional girl can lower the shown number although she helps in a match, so then no number is shown.
        var free = places.Find(place => !place.Value.Object.Active).Key;
        int? gain = free != null && CellOf(free) is { } seat && this.Draft.GainByFilling(seat) is > 0 and var more ? more : null;
        foreach (var (unit, icon) in Icons) unit.ShowGain(unit.Unlocked && !icon.Object.Active ? gain : null);
        countText.Value = $"{places.Count(place => place.Value.Object.Active)} / {places.Count}";
        var twice = this.Draft.EditingOrder.Select(cell => cell.Character).OfType<Character>().GroupBy(card => card.CharacterProfileId)
            .Where(cards => cards.Count() > 1).Select(cards => cards.First().ProfileMaster?.CardName).ToList();
        remark.Value = twice.Count > 0 ? Localize.I.Format("LineUpTwice", Localize.I.List(twice))
            : StrongSpare(this.Draft.EditingOrder) is { } spare ? Localize.I.Format("LineUpOnlyAt",
                spare.ProfileMaster?.firstName, Position.GetPositionName(spare.GetThumbnailPositionIndex()).ToLowerInvariant())
            : "";
        if (this.Draft.ReplaceBefore is { IsBenchMember: true }) SlideIn();
    }

    /// Names a girl who is stronger than a starter, but wouldn't improve the team in any position.
    static Character? StrongSpare(List<TeamCharacter> members)
    {
        var starters = members.FindAll(cell => cell is { IsStartingMember: true, pitcherTurn: 0, Character: not null });
        return members.Where(cell => cell is { IsBenchMember: true, pitcherTurn: 0 }).Select(cell => cell.Character).OfType<Character>()
            .Where(girl => !girl.IsPitcher() && starters.Exists(cell => cell.EvaluationScore < girl.Evaluation.EvaluationScore)
                && !starters.Exists(cell => cell.PlayedBy(girl).EvaluationScore > cell.EvaluationScore))
            .MaxBy(girl => girl.Evaluation.EvaluationScore);
    }

    /// While the player fills a position or moves a girl from the field, the cards here show how much the team would gain.
    protected override void ShowFrames()
    {
        base.ShowFrames();
        var place = this.Draft.ReplaceBefore is { IsBenchMember: false } chosen ? chosen : null;
        var free = place ?? (Moving is { IsStartingMember: true } moved ? moved : null);
        foreach (var icon in Icons.Values.Where(icon => icon.Object.Active))
        {
            var member = icon.TeamCharacterCache!;
            var mask = MaskOf(member, place);
            icon.ShowStrength(place == null ? member : new(member.Character!) { Wanted = this.Draft.ReplacePosition },
                mask != MaskType.None ? null : this.Draft.GainBy(member, free));
            icon.ShowCustomMask(mask);
        }
    }

    MaskType MaskOf(TeamCharacter member, TeamCharacter? place)
    {
        bool pitches = member.Character!.IsPitcher();
        if (place != null) return place.IsOpenTo(member.Character) ? MaskType.None : pitches ? MaskType.NotFielder : MaskType.NotPitcher;
        if (this.LineUpScreen?.CheckViewActive(ViewType.PitcherRelief) != true) return MaskType.None;
        return !pitches ? MaskType.NotPitcher : member.pitcherTurn > 0 ? MaskType.AppointedPitcher : MaskType.None;
    }

    public void SlideIn() => drawer.SlideIn();
}
