namespace Quorvin.GUI;

/// What all the gadgets with gems do alike.
static class StarTexts
{
    const int MostShown = 999_999;

    public static void Show(User? user, Text star, Text? starPiece)
    {
        if (user == null) return;
        star.Value = user.StarText;
        starPiece?.Value = Localize.I.Format("StarPieceFormat", user.starPiece, SharedConstants.I.user.starPieceExchaneRate);
    }

    /// So many gems. More than six digits aren't told.
    public static string Of(int stars) => stars > MostShown ? Localize.I.Format("ShopStarPlusCount", MostShown) : Localize.I.Format("ShopStarCount", stars);

    /// Nobody buys gems: the "+" leads to where they are given.
    public static void Buy()
    {
        if (TutorialData.GetTutorialFinished()) DialogUtil.ShowPurchaseStarDialog();
    }
}
