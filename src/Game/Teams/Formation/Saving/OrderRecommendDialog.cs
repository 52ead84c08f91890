using Quorvin.Tutorial;
using R3;

namespace Quorvin.Dialog;

/// What counts most in the line-up that the game puts together. In the tutorial a finger points at the first kind.
public sealed class OrderRecommendDialog : DialogBase<OrderRecommendDialog, int, OrderRecommendEnum>
{
    bool isFingerDone;

    [Layout] readonly Button closeButton = null!, balanceButton = null!, conditionButton = null!;
    [Layout] readonly Button flowerButton = null!, butterflyButton = null!, windButton = null!, moonButton = null!;
    [Layout] readonly SceneObject touchPrevent = null!;

    protected override void OnCreated()
    {
        Bind(closeButton, OrderRecommendEnum.None);
        Bind(balanceButton, OrderRecommendEnum.Balance);
        Bind(conditionButton, OrderRecommendEnum.Condition);
        Bind(flowerButton, OrderRecommendEnum.Flower);
        Bind(butterflyButton, OrderRecommendEnum.Butterfly);
        Bind(windButton, OrderRecommendEnum.Wind);
        Bind(moonButton, OrderRecommendEnum.Moon);
    }

    void Bind(Button button, OrderRecommendEnum kind) => button.OnOneClick(() => Close(kind));

    protected override void OnBackEvent() => Close(OrderRecommendEnum.None);

    public override void Show(int argument)
    {
        isFingerDone = TutorialData.GetTutorialFinished();
        touchPrevent.Active = !isFingerDone;
    }

    protected override void OnFrame()
    {
        if (isFingerDone || NowAnimating) return;
        isFingerDone = true;
        touchPrevent.Active = false;
        TutorialGuideFingerDialog.OpenAsObservable(new() { target = balanceButton.Object, direction = GuideFingerData.Direction.Beside })
            .Subscribe(_ => Close(OrderRecommendEnum.Balance));
    }
}
