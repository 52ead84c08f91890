using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Somebody comes in for another girl. All others stay where they are and bat as before, but one may have to move for it.
/// <param name="Leaving">Nobody where a seat is free.</param>
/// <param name="Moving">She takes the free seat, or the place of whoever leaves.</param>
public sealed record Substitution(Character Coming, Character? Leaving, Character? Moving, Position.Index MovesTo)
{
    /// For the rest of the gain no more is changed.
    const double NearlyAll = 0.8;

    /// One girl who comes in is easier to agree to than a whole new line-up. What that would still bring is proposed next.
    const double MostOfIt = 0.5;

    /// Of ways that bring about the same, one that lets the girls play where they belong, then the one that takes the place of a girl of
    /// whom the player knows less.
    const double AboutTheSame = 0.9;

    /// She comes no further than the bench.
    public bool IsForBench { get; private init; }

    /// Who had her place. Another one may leave for it, from the bench.
    public Character? Replaced => Moving != null && MovesTo == Position.Index.Bench ? Moving : Leaving;

    /// Who comes and who goes.
    public string Words => !IsForBench ? WordsOfChange
        : Localize.I.Format(Leaving == null || Leaving.CharacterProfileId == Coming.CharacterProfileId ? "LineUpToBench" : "LineUpToBenchFor",
            Coming.ProfileMaster?.CardName, Leaving?.ProfileMaster?.CardName);

    string WordsOfChange => Localize.I.Format(
        Leaving == null ? Moving == null ? "LineUpJoined" : "LineUpCameForBench" : Moving == null ? "LineUpCame"
            : MovesTo == Position.Index.Bench ? "LineUpCameToStart" : "LineUpCameWithMove",
        NameOf(Coming), NameOf(Leaving), Moving?.ProfileMaster?.CardName, Position.GetPositionName(MovesTo).ToLowerInvariant());

    /// The same where there is little room.
    public string ShortWords => Leaving == null || Moving != null ? Words
        : Localize.I.Format("LineUpInFor", NameOf(Coming, isShort: true), NameOf(Leaving, isShort: true));

    /// What the player would agree to.
    public string Proposal(int gain) => Replaced == null ? Localize.I.Format("LineUpWith", NameOf(Coming, isShort: true), gain)
        : Localize.I.Format("LineUpWithFor", NameOf(Coming, isShort: true), NameOf(Replaced, isShort: true), gain);

    // Of a girl who comes for herself, the cards tell.
    string? NameOf(Character? girl, bool isShort = false) => girl?.CharacterMaster is { } card && Coming.CharacterProfileId == Leaving?.CharacterProfileId
        ? Localize.I.Format("CharacterByRarity", girl.ProfileMaster?.firstName, card.Rarity)
        : isShort ? girl?.ProfileMaster?.firstName : girl?.ProfileMaster?.CardName;

    /// How much stronger she has to become before she starts, where that is least. Empty when she does, or when others keep her from it.
    public string WordsOfStart(List<TeamCharacter> cells)
    {
        if (!IsForBench) return "";
        var (missing, position) = cells.Where(cell => cell is { IsStartingMember: true, Character: not null } && cell.IsOpenTo(Coming))
            .Select(cell => (cell.EvaluationScore - cell.PlayedBy(Coming).EvaluationScore, cell.Position)).DefaultIfEmpty().Min();
        return missing <= 0 ? "" : Localize.I.Format("LineUpStartsFrom", missing, Position.GetPositionName(position).ToLowerInvariant());
    }

    /// One girl of that line-up who alone brings most of it, or else all of it, unless it breaks a promise.
    public static LineUpProposal? InsteadOf(LineUpProposal best)
    {
        var way = best.Cells.FindAll(cell => cell is { IsStartingMember: true, Character: not null }).Select(cell => For(cell.Character!))
            .MaxBy(way => way?.Gain);
        return way?.Gain >= best.Gain * MostOfIt
            || Debutante.Now is { } girl && !best.Cells.Exists(cell => cell.id == girl.id && cell.IsStartingMember)
            ? way : best;
    }

    /// How she plays without much change. Null when the team is no stronger for it. Whoever was just promised a place keeps it.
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

        // Each takes the place of the next. Whoever is last gets her seat, or leaves.
        LineUpProposal? With(TeamCharacter[] way)
        {
            var cells = now.OriginOrder.Copies();
            var coming = girl;
            foreach (var place in way)
            {
                if (!place.IsOpenTo(coming)) return null;
                cells.Find(cell => cell.battingOrder == place.battingOrder)!.id = coming.id;
                coming = place.Character;
                if (coming == null) break;
            }
            if (seat != null)
            {
                if (coming == null || !seat.IsOpenTo(coming)) return null;
                cells.Find(cell => cell.battingOrder == seat.battingOrder)!.id = coming.id;
            }
            else if (coming != null && girl.CharacterProfileId != coming.CharacterProfileId
                && (hasFreeSeat || coming.CharacterProfileId == Character.DefaultCharacterProfileId)
                || !girl.GoesWith(cells.FindAll(cell => cell.id != girl.id))) return null;
            now.SetEditingOrder(cells, MyOrder.ChooseCaptain(cells, now.OriginCaptainId));
            now.ForgetStrengths();
            return new(cells, now.EditingStrength.Score.TotalScore - now.OriginStrength.Score.TotalScore)
            {
                Substitution = new(girl, coming, way.Length > 1 ? way[0].Character : null, way[^1].Position) { IsForBench = way[0].IsBenchMember },
            };
        }
    }
}
