namespace Quorvin.Dialog;

/// Replaces a button while items are missing, and leads to where they can be obtained.
public sealed class RoutesButton : Component
{
    Action? lead;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => lead?.Invoke());

    /// <param name="waiting">Shown again when there is enough.</param>
    /// <param name="wayToPlay">A text key, used when something else is missing that games bring.</param>
    public void ShowUnlessEnough(Button waiting, IEnumerable<(string Type, int Id, int Amount)> needed, string? wayToPlay = null)
    {
        var missing = needed.Where(thing => !GiftableTypeHelper.IsEnough(thing.Type, thing.Id, thing.Amount)).ToList();
        lead = missing is [var (type, id, _), ..] ? () => ItemObtainingRouteDialog.Look(type, id)
            : wayToPlay != null ? () => SceneUtility.ChangeSceneByPath("match") : null;
        Object.InChildren<Text>(inactive: true)!.Key = missing.Count > 0 ? "ObtainingRouteHint" : wayToPlay ?? "";
        (Object.Active, waiting.Object.Active) = (lead != null, lead == null);
    }

    public void ShowUnlessEnough(Button waiting, SkillPoints stones) => ShowUnlessEnough(waiting,
        from row in Master.PointResource.AsEnumerable()
        let amount = row.EnumType switch
        {
            PointResourceType.SoulStoneSmall => stones.small,
            PointResourceType.SoulStoneMedium => stones.medium,
            PointResourceType.SoulStoneLarge => stones.large,
            _ => 0,
        }
        where amount > 0
        select (row.type, row.id, amount));
}
