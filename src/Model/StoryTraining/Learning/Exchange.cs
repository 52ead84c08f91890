using Quorvin.Model.Master;

namespace Quorvin.Success.SkillSelection;

/// A skill that a girl has, or could learn for the points of a run.
public sealed class Exchange
{
    internal Exchange(Learner learner, int learnedSkillId)
    {
        (Learner, Skill) = (learner, Manager.Master.Skill.Get(learnedSkillId));
        Learned = Selection = true;
    }

    internal Exchange(Learner learner, SuccessPointExchange offer)
    {
        (Learner, Skill) = (learner, offer.SkillMaster);
        (Recommended, RequireResource) = (offer.recommended, offer.RequireResource);
    }

    public Learner Learner { get; }
    public Skill? Skill { get; }
    public bool Learned { get; }

    /// The story's recommended skills.
    public bool Recommended { get; }

    /// The skill will be active.
    public bool Selection { get; private set; }

    public ExchangeResource RequireResource { get; }
    public ExchangeResource UsedResource => Selection ? RequireResource : default;

    public ExchangeResource Missing => RequireResource.Beyond(Learner.CurrentResource);

    /// The available fraction of the price. If a token is missing, the fraction is 0.
    public double ShareSaved => Missing.bondsEvidence.Exists() ? 0 : 1 - Missing.cardScore.Sum / Math.Max(1.0, RequireResource.cardScore.Sum);

    /// The gain in strength per point.
    public double Worth => Skill!.gradePoint / Math.Max(1.0, RequireResource.cardScore.Sum);

    public bool Available => Learner.CurrentResource.IsEnoughOf(RequireResource) && Learner.RemainingSlot > 0;

    /// It can still be selected.
    public bool IsOpen => !Learned && !Selection && Available;

    /// Does nothing if the skill isn't available.
    public void SetSelection(bool selection)
    {
        if (!selection || Selection || Available) Selection = selection;
    }

    /// Restores an earlier state, regardless of later selections.
    public void Restore(bool selection) => Selection = selection;
}
