namespace Trovano;

/// <summary>Scenes that put people side by side, each on a plinth, to be compared.</summary>
abstract class LineUpScenes : ShowcaseScenes
{
    const int Across = 6;
    const int Wide = 250, High = 385, BelowTheFeet = 60;
    const float PixelsAMetre = 100;

    protected void LineUp(IEnumerable<GameObject> people, float turnedDegrees = 165)
    {
        GameObject[] all = [.. people];
        var page = Open(Across * Wide, (all.Length + Across - 1) / Across * High, pitchDegrees: 14);
        // Many hats are white, and so are wings and sparkles, so the page must not be.
        page.ChoosePaperFor(Colour.White);
        foreach (var (i, person) in all.Index())
        {
            var (row, column) = int.DivRem(i, Across);
            var at = new Vector2((column + 0.5f) * Wide, (row + 1) * High - BelowTheFeet);
            page.Plinth(at, Wide * 0.8f, Wide * 0.7f, colour: row + column);
            page.Stand(person, at, turnedDegrees, PixelsAMetre);
        }
    }

    protected static GameObject Rider(HatEntry hat, int look, bool male = false, bool owned = true) => PlayerCustomizerBase.Build(RiderMoves.Controller(),
        looks => looks.ActivateHat(hat.Build().Get<HatDef>(), male, look % RiderLook.ComplexionCount, look % RiderLook.ClothesCount, owned));

    protected static HatEntry[] Hats => HatEntry.ReadAll();
}
