using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// A girl replaces another one. All others keep their positions and their batting order, except for one who may have to move.
/// <param name="Leaving">Null when a seat is free.</param>
/// <param name="Moving">She takes the free seat, or the place of the girl who leaves.</param>
public sealed record Substitution(Character Coming, Character? Leaving, Character? Moving, Position.Index MovesTo)
{
    /// If a change brings this fraction of the gain, a larger one isn't worthwhile.
    const double NearlyAll = 0.8;

    /// It is easier to accept a single new girl than a whole new line-up. The rest of the gain is proposed afterwards.
    const double MostOfIt = 0.5;

    /// Among changes with a similar gain, one that keeps the girls in their own positions is
    /// preferred, then one that replaces a girl whom the player knows less well.
    const double AboutTheSame = 0.9;

    /// The new girl only gets a seat on the bench.
    public bool IsForBench { get; private init; }

    /// The girl whose place she takes. Another one may leave the bench for her.
    public Character? Replaced => Moving != null && MovesTo == Position.Index.Bench ? Moving : Leaving;

    /// Names the girls who come and go.
    public string Words => !IsForBench ? WordsOfChange(isShort: false)
        : Localize.I.Format(Leaving == null || Leaving.CharacterProfileId == Coming.CharacterProfileId ? "LineUpToBench" : "LineUpToBenchFor",
            Coming.ProfileMaster?.CardName, Leaving?.ProfileMaster?.CardName);

    string WordsOfChange(bool isShort) => Localize.I.Format(
        Leaving == null ? Moving == null ? "LineUpJoined" : "LineUpCameForBench" : Moving == null ? "LineUpCame"
            : MovesTo == Position.Index.Bench ? "LineUpCameToStart" : "LineUpCameWithMove",
        NameOf(Coming, isShort), NameOf(Leaving, isShort), isShort ? Moving?.ProfileMaster?.firstName : Moving?.ProfileMaster?.CardName,
        Position.GetPositionName(MovesTo).ToLowerInvariant());

    /// The short version.
    public string ShortWords => IsForBench ? Words : Leaving == null || Moving != null ? WordsOfChange(isShort: true)
        : Localize.I.Format("LineUpInFor", NameOf(Coming, isShort: true), NameOf(Leaving, isShort: true));

    /// The change as a complete line-up.
    public string Proposal(int gain) => Replaced == null ? Localize.I.Format("LineUpWith", NameOf(Coming, isShort: true), gain)
        : Localize.I.Format("LineUpWithFor", NameOf(Coming, isShort: true), NameOf(Replaced, isShort: true), gain);

    // If a girl replaces another card of her own, the cards are named.
    string? NameOf(Character? girl, bool isShort = false) => girl?.CharacterMaster is { } card && Coming.CharacterProfileId == Leaving?.CharacterProfileId
        ? Localize.I.Format("CharacterByRarity", girl.ProfileMaster?.firstName, card.Rarity)
        : isShort ? girl?.ProfileMaster?.firstName : girl?.ProfileMaster?.CardName;

    /// How much stronger she has to become to be a starter, for the position that needs least.
    /// Empty when she is one, or when she is incompatible with others.
    public string WordsOfStart(List<TeamCharacter> cells)
    {
        if (!IsForBench) return "";
        var (missing, position) = cells.Where(cell => cell is { IsStartingMember: true, Character: not null } && cell.IsOpenTo(Coming))
            .Select(cell => (cell.EvaluationScore - cell.PlayedBy(Coming).EvaluationScore, cell.Position)).DefaultIfEmpty().Min();
        return missing <= 0 ? "" : Localize.I.Format("LineUpStartsFrom", missing, Position.GetPositionName(position).ToLowerInvariant());
    }

    /// A single girl from that line-up who brings most of the gain, or else the whole line-up. The player has just been told who
    /// plays where in a newcomer's first match, so nobody leaves her position for it.
    public static LineUpProposal? InsteadOf(LineUpProposal best)
    {
        var way = best.Cells.FindAll(cell => cell is { IsStartingMember: true, Character: not null }).Select(cell => For(cell.Character!))
            .MaxBy(way => way?.Gain);
        if (Debutante.Now != null) return way?.Cells.CountAtHome() >= Player.Team.GetTeamCharacters().CountAtHome() ? way : null;
        return way?.Gain >= best.Gain * MostOfIt ? way : best;
    }

    /// How she can play with few changes. Null when the team doesn't get stronger. A girl who was just promised a place keeps it.
    public static LineUpProposal? For(Character girl)
    {
        var now = new LineUpDraft();
        now.Init();
        var seat = now.OriginOrder.Find(cell => cell.id == girl.id);
        if (girl.IsInPractice() || seat?.IsStartingMember == true) return null;
        ulong? promised = Debutante.Now?.id;
        var places = now.OriginOrder.FindAll(cell => cell.id != now.OriginCaptainId && cell.id != promised && cell != seat
            && (seat == null ? cell.IsStartingMember || cell.battingOrder <= MyOrder.StartingMemberOrderMax + now.OpenBench : cell.IsStartingMember));
        bool hasFreeSeat = places.Exists(place => place is { id: 0, IsBenchMember: true });
        var straight = Best(places.Select(place => With([place])));
        var withMove = Best(places.SelectMany(place => places.Where(other => other != place && place.id != 0).Select(other => With([place, other]))));
        var best = withMove?.Gain * (hasFreeSeat ? 1 : NearlyAll) > (straight?.Gain ?? 0) ? withMove : straight;
        return best?.Gain > 0 ? best : null;

        static LineUpProposal? Best(IEnumerable<LineUpProposal?> ways)
        {
            List<LineUpProposal> all = [.. ways.OfType<LineUpProposal>().OrderByDescending(way => way.Gain)];
            return all.FindAll(way => way.Gain >= all[0].Gain * AboutTheSame)
                .MinBy(way => (-way.Cells.CountAtHome(), way.Substitution!.Replaced?.ProfileMaster?.priority));
        }

        // Each girl takes the place of the next. The last one gets the new girl's seat, or leaves.
        LineUpProposal? With(TeamCharacter[] chain)
        {
            var cells = now.OriginOrder.Copies();
            var unplaced = girl;
            foreach (var place in chain)
            {
                if (!place.IsOpenTo(unplaced)) return null;
                cells.Find(cell => cell.battingOrder == place.battingOrder)!.id = unplaced.id;
                unplaced = place.Character;
                if (unplaced == null) break;
            }
            if (seat != null)
            {
                if (unplaced == null || !seat.IsOpenTo(unplaced)) return null;
                cells.Find(cell => cell.battingOrder == seat.battingOrder)!.id = unplaced.id;
            }
            else if (unplaced != null && !MayLeave(unplaced) || !girl.GoesWith(cells.FindAll(cell => cell.id != girl.id))) return null;
            now.SetEditingOrder(cells, MyOrder.ChooseCaptain(cells, now.OriginCaptainId));
            now.ForgetStrengths();
            return new(cells, now.EditingStrength.Score.TotalScore - now.OriginStrength.Score.TotalScore)
            {
                Substitution = new(girl, unplaced, chain.Length > 1 ? chain[0].Character : null, chain[^1].Position) { IsForBench = chain[0].IsBenchMember },
            };
        }

        // A girl always makes room for a better card of her own.
        bool MayLeave(Character other) => other.CharacterProfileId == girl.CharacterProfileId
            || !hasFreeSeat && other.CharacterProfileId != Character.DefaultCharacterProfileId;
    }
}
