/*
 * Shows the ranks of a girl's hidden abilities and marks those that a change would raise. Ranks
 * alone decides which field belongs to which ability, and the other methods go through it. Init
 * must run before SetEstimate, since each field keeps the rank from Init to compare the estimate
 * with.
 */
namespace Quorvin.GUI;

/// The hidden abilities of a girl, and which of them a change would raise.
public sealed class PotentialEstimated : Component
{
    [Layout] readonly PotentialField willpower = null!, durability = null!, lucky = null!, intelligence = null!;
    [Layout] readonly PotentialField throwing = null!, baseRunning = null!, baseStealing = null!, leadership = null!;

    /// Only for pitchers.
    [Layout] readonly PotentialField resiliency = null!, stretch = null!, sharpness = null!, quick = null!;

    public void Init(ICharacter character)
    {
        foreach (var (field, rank) in Ranks(character.Potential)) field.Init(rank);
        // Sets the state both ways, so that the fields return when a pitcher follows a fielder.
        foreach (var field in new[] { resiliency, stretch, sharpness, quick }) field.Object.Active = character.IsPitcher();
    }

    /// Shows only abilities that will have changed.
    public void InitChanges(ICharacter before, ICharacter after)
    {
        Init(before);
        // Pairs the ranks by position, which holds because Ranks lists the fields in a fixed
        // order. The &= can only hide: the pitching fields that Init has hidden for a fielder stay
        // hidden, even if their ranks differ.
        foreach (var ((field, now), (_, then)) in Ranks(before.Potential).Zip(Ranks(after.Potential))) field.Object.Active &= then != now;
    }

    public void SetEstimate(Potential potential)
    {
        foreach (var (field, rank) in Ranks(potential)) field.SetEstimate(rank);
    }

    (PotentialField, PotentialRank)[] Ranks(Potential potential) =>
    [
        (willpower, potential.Willpower), (durability, potential.Durability), (lucky, potential.Lucky), (intelligence, potential.Intelligence),
        (throwing, potential.Throwing), (baseRunning, potential.BaseRunning), (baseStealing, potential.BaseStealing), (leadership, potential.Leadership),
        (resiliency, potential.Resiliency), (stretch, potential.Stretch), (sharpness, potential.Sharpness), (quick, potential.Quick),
    ];
}
