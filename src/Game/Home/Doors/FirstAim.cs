using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.TacticsTree;

namespace Quorvin.Scene.MyPage;

/// What home advises the player to do next.
static class FirstAim
{
    /// What is quickly done and makes the team stronger comes before the matches, and training when they are over. What is free comes first of all.
    public static Aim? Of(LineUpProposal? lineUp)
    {
        if (Player.Mypage.Data?.mypage is not { } home) return null;
        if (ScoutButton.IsFirstToday) return new() { kind = Aim.Kind.Scouting, place = "gacha" };
        if (FromSecondDay.HasCome && home.icon.KeepsakeWaits) return new() { kind = Aim.Kind.Keepsakes, place = "keepsakes" };
        if (Debutante.Now?.Character is { } newcomer && home.aims is [var next, ..])
            return new() { kind = Aim.Kind.Debut, place = home.goal?.place ?? next.place, Girl = newcomer };
        if (!FromSecondDay.HasCome && Player.Gacha.FirstTen is { } ten) return new() { kind = Aim.Kind.FirstTen, place = $"gacha/{ten.id}" };
        var ready = Player.Team.GetTeamCharacters().Find(cell => cell is { Plays: true, Character: { } girl } && girl.IsAbleToAwake() && !girl.IsInPractice());
        if (ready != null) return new() { kind = Aim.Kind.Awakening, place = $"awakening/{ready.id}" };
        if (TacticsCommon.IsAnyUnlockable && FromSecondDay.HasCome && !Player.Mypage.IsNewcomer) return new() { kind = Aim.Kind.Tactic, place = "tactic" };
        if (lineUp?.Substitution is { } way) return new() { kind = Aim.Kind.Substitution, number = lineUp.Gain, Girl = way.Coming };
        if (lineUp != null) return new() { kind = Aim.Kind.LineUp, place = OrderPlaces.Best, number = lineUp.Gain };
        if (!Player.Mypage.IsNewcomer)
        {
            // Trust costs nothing.
            if (Player.CharacterProfiles.ToldGainByDeepening is > 0 and var trust) return new() { kind = Aim.Kind.Trust, number = trust };
            if (FromSecondDay.HasCome && home.icon.freeWishes is > 0 and var invitations)
                return new() { kind = Aim.Kind.DreamNine, place = "assortment", number = invitations };
            if (Prospect.Find() is var (girl, gain, _)) return new() { kind = Aim.Kind.Prospect, place = $"awakening/{girl.id}", number = gain, Girl = girl };
            if (Forerunner.NextToPractise() is var (pupil, levels))
                return new() { kind = Aim.Kind.Practice, place = $"awakening/{pupil.id}", number = levels, Girl = pupil };
        }
        return home.aims.FirstOrDefault() ?? (Player.Character.NextToTrain() != null ? new() { kind = Aim.Kind.Training, place = "nurture" } : null);
    }
}
