using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// The line-up for a training story while it is being edited. Team bonuses don't count in it.
public sealed class SuccessMyOrder(List<TeamCharacter> members) : MyOrder(members, captainId: 0)
{
    public int StoryId { get; set; }

    public bool Expired => ToSuccessOrder().Expired;

    /// Every place is taken.
    public bool IsFull => GetStartingMemberList() is { Count: StartingMemberOrderMax } nine && nine.TrueForAll(place => place.id != 0);

    public void OverWriteOrder(List<TeamCharacter> members) => Load(members);

    public SuccessOrder ToSuccessOrder() => new() { Characters = [.. TeamCharacterList], StoryId = StoryId };

    public override int CalculateTeamGradePoint() => TeamGradePoint = Take(TeamStrength.WithoutBonuses(TeamCharacterList).Score);

    /// When a girl from the bench comes in, pitchers can only replace pitchers, and fielders only fielders, regardless of their rarity.
    internal override bool IsIllegalSwap(int battingOrder1, int battingOrder2)
    {
        var (moved, other) = (TeamCharacterList[battingOrder1 - 1], TeamCharacterList[battingOrder2 - 1]);
        if (moved.IsBenchMember == other.IsBenchMember || moved.Character is not { } girl) return false;
        bool pitches = girl.IsPitcher();
        return pitches != (other.Character?.IsPitcher() ?? (other.IsBenchMember ? pitches : other.Position == Position.Index.Pitcher));
    }

    /// Selects the strongest nine, including those that the story requires.
    /// <param name="target">Has to be included, too.</param>
    /// <returns>False when the current nine are at least as strong.</returns>
    public bool Strengthen(ulong target)
    {
        var asked = Manager.Master.SuccessOrderCondition.Where(row => row.storyId == StoryId).ToList();
        var best = StrongestNine.Find(Player.Character.Trainable, card => card.id == target || asked.Exists(row => row.profileId == card.CharacterProfileId));
        if (best == null) return false;
        var (now, strength) = (TeamCharacterList, CalculateTeamGradePoint());
        bool allowed = ToSuccessOrder().MeetsConditions;
        TeamCharacterList = best;
        foreach (var row in asked)
            if (best.Find(place => place.Character?.CharacterProfileId == row.profileId) is { } place) SwapCharacter(place.battingOrder, row.battingOrder);
        if (!allowed || CalculateTeamGradePoint() > strength) return true;
        TeamCharacterList = now;
        CalculateTeamGradePoint();
        return false;
    }

    /// Creates a line-up in which she can learn the skill.
    public void SetSuccessAutoComposition(Character? target, Master.SuccessPointExchange? exchange, bool isMoonComposition)
    {
        if (target == null || exchange == null) return;
        // Of equally trained cards of a girl, the first one is used.
        var girls = Player.Character.Trainable.OrderByDescending(girl => girl.Evaluation.EvaluationScoreRaw).ToList();
        var chosen = new SuccessDeckAutoCompositor(girls, exchange, isMoonComposition).Compose(target);
        TeamCharacterList = AutoFormation.ReorderStartingMember([.. chosen.Select((place, i) => new TeamCharacter
        {
            id = place.Value.id, battingOrder = i + 1, position = (int)place.Key, pitcherTurn = place.Key == Position.Index.Pitcher ? SuccessOrder.AllTurns : 0,
        })]).Completed(StartingMemberOrderMax);
    }
}
