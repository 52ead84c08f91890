using DrillFieldLevelupRequirement = Quorvin.Model.Master.DrillFieldLevelupRequirement;

namespace Quorvin.Network;

/// Loads the fields and their current drills.
/// <param name="forceReset">Creates the fields for a school that has none. They are explained at the player's first visit.</param>
public class DrillsTask(bool forceReset = false) : ApiTask<PlayerDrill>(forceReset ? Post : Get, "/drills")
{
    protected override void UpdateModel()
    {
        Player.Drill.Set(Answer);
        if (forceReset) Player.Drill.NeedTutorial = true;
        Player.Drill.RefreshLocalNotify();
    }
}

/// Base of the requests about one field.
public abstract class DrillFieldTask<T>(string path, int drillFieldId) : ApiTask<T>(Post, path) where T : class
{
    protected DrillField TargetDrillField => Player.Drill.Get(drillFieldId)!;

    protected override void PrepareRequest() => AddRequestBody("drillFieldId", drillFieldId);
}

/// <param name="characterIds">In the order in which they stand on the field.</param>
/// <param name="buddyProfileIds">Two girls who practice as a pair, or anything else for none.</param>
public class DrillStartTask(int drillFieldId, List<ulong> characterIds, List<int>? buddyProfileIds) : DrillFieldTask<Drill>("/drills/start", drillFieldId)
{
    readonly List<int>? pair = buddyProfileIds is { Count: 2 } ? buddyProfileIds : null;

    protected override void PrepareRequest()
    {
        base.PrepareRequest();
        AddRequestBody("userCharacterIds", characterIds);
        if (pair == null) return;
        AddRequestBody("buddyCharacterProfileId1", pair[0]);
        AddRequestBody("buddyCharacterProfileId2", pair[1]);
    }

    protected override void UpdateModel()
    {
        TargetDrillField.drill!.StartDrill(Answer!.startedAt, characterIds, pair);
        Player.Drill.RefreshLocalNotify();
    }
}

public class DrillCancelTask(int drillFieldId) : ApiTask(Patch, "/drills/cancel")
{
    protected override void PrepareRequest() => AddRequestBody("drillFieldId", drillFieldId);

    protected override void UpdateModel()
    {
        Player.Drill.Get(drillFieldId)!.drill!.CancelDrill();
        Player.Drill.RefreshLocalNotify();
    }
}

/// Ends a drill. The result is kept until the player has seen it.
public class DrillFinishTask(int drillFieldId) : DrillFieldTask<DrillResult>("/drills/finish", drillFieldId)
{
    protected override void UpdateModel()
    {
        if (Answer is not { } result) return;
        result.drillEffects.ForEach(effect => effect.CacheUserCharacter());
        var field = TargetDrillField;
        (field.DrillResult, field.firstDrill) = (result, 0);
        field.ClearRareMenuAnimPlayed();
        field.drill!.FinishDrill(result.newDrillId);
        field.remainBoostCount = result.remainBoostCount;
        Player.Character.Update(result.characters);
        Player.Drill.RefreshLocalNotify();
        Player.BuddyAchievement.RankUpBuddyAchievements(result.buddyAchievements);
    }
}

/// Adds drinks for this many drills.
public class DrillFieldBoostTask(int drillFieldId, int amount) : DrillFieldTask<DrillFieldBoost>("/drills/boost", drillFieldId)
{
    protected override void PrepareRequest()
    {
        base.PrepareRequest();
        AddRequestBody("amount", amount);
    }

    protected override void UpdateModel()
    {
        if (Answer!.boostItem is { } drinks) Player.Item.AddOrUpdateItem(drinks);
        TargetDrillField.remainBoostCount = Answer.remainBoostCount;
        Player.Drill.RefreshLocalNotify();
    }
}

/// <param name="costs">The price that was shown. It is also subtracted from the player's items here.</param>
public class DrillFieldLevelUpTask(int drillFieldId, List<DrillFieldLevelupRequirement> costs) : DrillFieldTask<Drill>("/drills/levelup", drillFieldId)
{
    protected override void UpdateModel()
    {
        var user = Player.User.User!.Copy();
        foreach (var cost in costs)
            if (cost.IsClubBudget()) user.clubBudget -= Math.Min(user.clubBudget, (ulong)cost.amount);
            else if (cost.IsSoulStone()) PointResource.ConsumeSoulStoneAmount(PointResource.GiftableTypeToType(cost.resourceType), cost.amount);
            else Player.Item.ConsumeItem(cost.ToItem());
        Player.User.Set(new() { user = user });
        TargetDrillField.LevelUp();
        TargetDrillField.drill!.drillId = Answer!.drillId;
        Player.Drill.RefreshLocalNotify();
    }
}
