using Quorvin.Model.Master;

namespace Quorvin.Success.SkillSelection;

/// One skill that somebody has, or may learn for what a run has earned.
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
        (Recommended, RequireResource) = (offer.recommended, new(offer.RequireCardScore, offer.RequireBondsEvidence));
    }

    public Learner Learner { get; }
    public Skill? Skill { get; }
    public bool Learned { get; }

    /// The story is known for it.
    public bool Recommended { get; }

    /// She will have it in use.
    public bool Selection { get; private set; }

    public ExchangeResource RequireResource { get; }
    public ExchangeResource UsedResource => Selection ? RequireResource : default;

    public ExchangeResource Missing => RequireResource.Beyond(Learner.CurrentResource);

    /// How much of the price is there. A token that is missing counts for all of it.
    public double ShareSaved => Missing.bondsEvidence.Exists() ? 0 : 1 - Missing.cardScore.Sum / Math.Max(1.0, RequireResource.cardScore.Sum);

    /// What it adds to her strength for each point.
    public double Worth => Skill!.gradePoint / Math.Max(1.0, RequireResource.cardScore.Sum);

    public bool Available => Learner.CurrentResource.IsEnoughOf(RequireResource) && Learner.RemainingSlot > 0;

    /// Could still be chosen.
    public bool IsOpen => !Learned && !Selection && Available;

    /// What can't be had stays as it is.
    public void SetSelection(bool selection)
    {
        if (!selection || Selection || Available) Selection = selection;
    }

    /// As it was, whatever was chosen in between.
    public void Restore(bool selection) => Selection = selection;
}
