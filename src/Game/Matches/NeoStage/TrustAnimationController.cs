namespace Quorvin.Match.Animation.NeoStage;

using System.Collections;

/// Shows the girls who have scored, with the new score.
public sealed class TrustAnimationController : CharacterAnimationController
{
    [Layout] readonly ScoreController scoreController = null!;

    public ScoreController ScoreController => scoreController;

    /// Makes the celebration a little longer.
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
