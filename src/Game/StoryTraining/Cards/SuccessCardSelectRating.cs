namespace Quorvin.SuccessCardGame.UI;

/// How many cards go together. One alone is nothing special.
public sealed class SuccessCardSelectRating : Component
{
    [Layout] readonly SceneObject[] ratingObjects = [];

    public void ShowRating(int rate)
    {
        for (int i = 0; i < ratingObjects.Length; i++)
        {
            bool shown = i == rate - 2;
            if (shown && !ratingObjects[i].Active) ratingObjects[i].Rect.Pop();
            ratingObjects[i].Active = shown;
        }
    }
}
