using Quorvin.GUI;

namespace Quorvin.Success.SkillSelection;

/// One girl in the overview of those who may learn.
public sealed class SkillLearner : Component
{
    [Layout] readonly Text numberText = null!, balloonText = null!;
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly SceneObject balloon = null!;
    [Layout] readonly Shape balloonPlate = null!;
    [Layout] readonly SkillIndicatorList skillIndicators = null!;

    Learner? learner;

    public event Action? OnSelect;

    // The card in the middle takes taps of its own.
    protected override void OnCreated()
    {
        Get<Button>()!.OnOneClick(() => OnSelect?.Invoke());
        thumbnail.GetButton().OnOneClick(() => OnSelect?.Invoke());
    }

    public void Setup(Learner? learner, string number)
    {
        this.learner = learner;
        Object.Active = learner != null;
        numberText.Value = number;
        if (learner == null) return;
        thumbnail.SetCharacter(learner.Character, skinOn: true);
        thumbnail.SetConditionActive(false);
        Renew();
    }

    public void Renew()
    {
        if (learner == null) return;
        var open = learner.Exchanges.Where(exchange => exchange.IsOpen).ToList();
        balloon.Active = open.Count > 0;
        balloonText.Value = $"{open.Count}";
        balloonPlate.Fill = Theme.Colour(open.Exists(exchange => exchange.Skill?.RareSkill == true) ? "accent.700" : "sky.700");
        skillIndicators.SetLearner(learner);
    }
}
