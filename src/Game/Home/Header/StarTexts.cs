namespace Quorvin.GUI;

/// What all the gadgets with gems do alike.
static class StarTexts
{
    public static void Show(User? user, Text star, Text? starPiece)
    {
        if (user == null) return;
        star.Value = user.StarText;
        starPiece?.Value = Localize.I.Format("StarPieceFormat", user.starPiece, SharedConstants.I.user.starPieceExchaneRate);
    }

    /// Nobody buys gems: the "+" leads to where they are given.
    public static void Buy()
    {
        if (TutorialData.GetTutorialFinished()) DialogUtil.ShowPurchaseStarDialog();
    }
}
