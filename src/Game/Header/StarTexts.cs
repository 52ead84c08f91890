namespace Quorvin.GUI;

/// What all the gadgets with gems do alike.
static class StarTexts
{
    const int MostShown = 999_999;

    public static void Show(User? user, Text star, Text? starPiece)
    {
        if (user == null) return;
        star.Value = user.StarText;
        int rate = SharedConstants.I.user.starPieceExchaneRate;
        // As many as that are about to become gems.
        starPiece?.Value = user.starPiece < rate ? Localize.I.Format("StarPieceFormat", user.starPiece, rate)
            : Localize.I.Format("StarPieceBecomes", user.starPiece / rate);
    }

    /// So many gems. More than six digits aren't told.
    public static string Of(int stars) => stars > MostShown ? Localize.I.Format("ShopStarPlusCount", MostShown) : Localize.I.Format("ShopStarCount", stars);

    /// Nobody buys gems: the "+" leads to where they are given.
    public static void Buy()
    {
        if (TutorialData.GetTutorialFinished()) DialogUtil.ShowPurchaseStarDialog();
    }
}
