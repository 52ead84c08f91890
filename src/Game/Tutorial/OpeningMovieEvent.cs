namespace Quorvin.Tutorial;

/// For the animation of an opening to call.
public sealed class OpeningMovieEvent : Component
{
    [Layout] readonly OpeningMoviePlayer? moviePlayer;

    public void Show(int part) => moviePlayer?.Show(part);
    public void Hide(int part) => moviePlayer?.Hide(part);
    public void Finish() => moviePlayer?.Finish();
}
