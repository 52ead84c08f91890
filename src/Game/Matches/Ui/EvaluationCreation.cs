namespace Quorvin.Match.Game.Ui;

using PlayType = Quorvin.Match.MatchCommon.PlayType;

/// Lets the bonuses of a match rise one after the other and adds each to the total.
public sealed class EvaluationCreation : Component
{
    [Layout] readonly SceneObject evaluation = null!;
    [Layout] readonly EvaluationTotal evaluationTotal = null!;

    int endPoints;

    /// None when the match is rewarded for nothing.
    public EvaluationQueue? Queue { get; private set; }

    public float SliderValue { get; set; }
    public bool IsStop { get; set; }

    /// How many bonuses are to come at the end. After the last the total is what the server says.
    public int AddpointEvaluationMax { get; set; }

    public void Initialize()
    {
        if (Context.GameData!.resultArg.MatchGradeEvaluateGroupId is { } group && !Sequence.Sequence.IsTutorialPartA) Queue = new((int)group);
        evaluationTotal.Initialize();
    }

    protected override void OnFrame()
    {
        if (Queue is { Any: true }) Create(Queue.Dequeue());
    }

    void Create(PlayType play)
    {
        var popup = evaluation.Copy<Evaluation>(Object);
        if (popup.Create(play, this)) popup.EveryFrame(() =>
        {
            if (popup.IsEnd) Add(popup);
        });
        else popup.Object.DestroyNow();
    }

    void Add(Evaluation popup)
    {
        int sum = evaluationTotal.Point + GetPointCalucratedBonus(popup.Point, evaluationTotal.BasePoint);
        bool isLast = ++endPoints == AddpointEvaluationMax;
        evaluationTotal.Point = isLast && sum >= 0 && Context.GameData!.resultArg.Result is { } result ? result.gainYell : sum;
        popup.Object.DestroyNow();
    }

    /// <param name="point">In tenths of a percent.</param>
    public static int GetPointCalucratedBonus(int point, int basePoint) => (int)Math.Round((long)point * basePoint / 1000.0);
}
