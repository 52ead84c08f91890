/*
 * Walks down a fixed order of checks and returns the first step that applies, so the order of the
 * lines is the order of priority. Of handles free scouting, newcomers and the line-up, then asks
 * Strengthening for ways to improve the team, and then Match. The result is an Aim, whose kind,
 * place, number and girl AimTag turns into a label and a destination. Null means that there is
 * nothing to suggest.
 */
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.TacticsTree;

namespace Quorvin.Scene.MyPage;

/// The step that the home screen suggests before the next match.
static class FirstAim
{
    /// As a fraction of the team's strength. With less to gain, the team is ready for the match.
    const double LeastGain = 0.005;

    /// Free steps come first, then those that make the team stronger most. When none is left, suggests the match itself.
    public static Aim? Of(LineUpProposal? lineUp)
    {
        if (Player.Mypage.Data?.mypage is not { } home) return null;
        if (ScoutButton.IsFirstToday) return new() { kind = Aim.Kind.Scouting, place = "gacha" };
        // The debut leads to the goal's place or, without a goal, to that of the first aim. With
        // no aims at all it is skipped.
        if (Debutante.Now?.Character is { } newcomer && home.aims is [var next, ..])
            return new() { kind = Aim.Kind.Debut, place = home.goal?.place ?? next.place, Girl = newcomer };
        if (ScoutButton.FreePlace is { } free)
            return new() { kind = free == "gacha" ? Aim.Kind.Scouting : Aim.Kind.DreamNine, place = free, number = home.icon.freeWishes };
        if (FromSecondDay.HasCome && home.icon.KeepsakeWaits) return new() { kind = Aim.Kind.Keepsakes, place = "keepsakes" };
        if (ScoutButton.HasRoom && !FromSecondDay.HasCome && Player.Gacha.FirstTen is { } ten)
            return new() { kind = Aim.Kind.FirstTen, place = $"gacha/{ten.id}" };
        // Sets no place, so a press on AimTag depends on the deed given to its Show.
        if (lineUp?.Substitution is { } way) return new() { kind = Aim.Kind.Substitution, number = lineUp.Gain, Girl = way.Coming };
        if (lineUp != null) return new() { kind = Aim.Kind.LineUp, place = OrderPlaces.Best, number = lineUp.Gain };
        // Each fallback is tried only if the one before gave null: strengthening, unless the
        // player is a newcomer, then the match, then the first aim, then training.
        return (Player.Mypage.IsNewcomer ? null : Strengthening(home)) ?? Match(home) ?? home.aims.FirstOrDefault()
            ?? (Player.Character.NextToTrain() != null ? new() { kind = Aim.Kind.Training, place = "nurture" } : null);
    }

    static Aim? Strengthening(Mypage home)
    {
        if (Player.CharacterProfiles.ToldGainByDeepening is > 0 and var trust) return new() { kind = Aim.Kind.Trust, number = trust };
        if (FromSecondDay.HasCome && TacticsCommon.IsAnyUnlockable) return new() { kind = Aim.Kind.Tactic, place = "tactic" };
        var best = BestTraining.Find();
        if (best is { Awakens: true, Girl: { } ready }) return new() { kind = Aim.Kind.Awakening, place = $"awakening/{ready.id}", Girl = ready };
        var prospect = Prospect.Find();
        // The best training must gain at least 0.5 % of the team's strength, and no less than the
        // prospect. At a strength of 20000 it needs 100 without a prospect, but 150 beside a
        // prospect who gains 150. If no training was found, the comparison is false.
        if (best?.Gain >= Math.Max(Player.Team.StrengthWith() * LeastGain, prospect?.Gain ?? 0))
            return best.Girl is { } girl ? new() { kind = Aim.Kind.Growth, place = $"awakening/{girl.id}", number = best.Gain, Girl = girl }
                : new() { kind = Aim.Kind.Together, place = "team", number = best.Gain };
        if (prospect is var (newcomer, gain, _))
            return new() { kind = Aim.Kind.Growth, place = $"awakening/{newcomer.id}", number = gain, Girl = newcomer };
        // What the player saves up is hers, unless she needs it now.
        if (ScoutButton.HasRoom && home.goal?.strength > Player.Team.StrengthWith())
        {
            if (home.icon.scoutTickets > 0) return new() { kind = Aim.Kind.Tickets, place = $"gacha/ticket/{HeldTicket}" };
            if (Player.User.User?.Star >= Gacha.GemsForTen) return new() { kind = Aim.Kind.Ten, place = "gacha" };
        }
        return Places.FindOpen("drill") != null && Forerunner.NextToPractice() is var (pupil, _)
            ? new() { kind = Aim.Kind.Practice, place = $"drill/{pupil.id}", Girl = pupil } : null;
    }

    /// <summary>
    /// The first kind of ticket of which the player holds any, or 0 if there is none.
    /// </summary>
    static int HeldTicket => Master.ItemGachaTicket.FirstOrDefault(ticket => Player.Item.Data?.GetItemAmount(ItemType.GachaTicket, ticket.id) > 0)?.id ?? 0;

    /// The match to which the large button leads, too.
    static Aim? Match(Mypage home) => home.aims.Find(aim => aim.IsOnTheWay) is not { } match ? null : new()
    {
        kind = home.NextStory != null ? Aim.Kind.ReadyForStory : home.goal is { IsNext: true } ? Aim.Kind.ReadyForRival : Aim.Kind.Ready,
        place = home.NextStory?.place ?? home.goal?.place ?? match.place,
    };
}
