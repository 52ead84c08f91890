namespace Quorvin.Match.Animation.NeoStage;

using System.Collections;

/// Whoever has come home, with the score that they have made.
public sealed class TrustAnimationController : CharacterAnimationController
{
    [Layout] readonly ScoreController scoreController = null!;

    public ScoreController ScoreController => scoreController;

    /// They celebrate a moment longer.
    public void SetTrustTrigger(bool trust) => SetBool("Trust", trust);

    public override void Skip()
    {
        base.Skip();
        scoreController.Skip();
    }

    public override IEnumerator Play()
    {
        Object.Active = true;
        scoreController.KeepSelfAfterPlay = true;
        yield return scoreController.Play();
        SetTrigger("Counted");
        yield return base.Play();
    }
}
