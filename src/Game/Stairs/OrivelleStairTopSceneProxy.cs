namespace Quorvin.Scene;

/// The way to the steps. Until they can be walked, whoever comes from a match goes on to the next one, and everybody else home.
public static class OrivelleStairTopSceneProxy
{
    public static void ChangeScene(OrivelleStairTopScene.Argument? argument = null)
    {
        if (argument is { stairArgument.fromMatchResult: true } or { eventArgument.fromMatchResult: true }) NextStage.Open();
        else MyPageScene.ChangeScene();
    }
}
