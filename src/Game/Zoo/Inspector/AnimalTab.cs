/*
 * Builds the tab about one animal: its picture card on the left, name, rarity and story beside it.
 * The texts start empty, and the returned view holds the references through which they can be
 * filled.
 */
using static Engine.Anchor;

namespace Trovano;

static class AnimalTab
{
    /// <summary>
    /// The card ends at 2 + 168 = 170, so this leaves a gap of 20 before the name.
    /// </summary>
    const float Beside = 190;

    public static InfoViewAnimal Build()
    {
        var root = Kit.Box("AnimalView");
        var view = root.Add<InfoViewAnimal>(static v => v.viewType = InfoViewType.Animal);
        root.With(
            Kit.Panel("Polaroid", Look.Card, radius: 8).At(Left, 2, 0, 168, 190).With(
                Kit.Icon("Picture", "camera", 144).At(Top, 0, -10).Is(out view.polaroid),
                Kit.Text("Hint", "", Theme.Tiny, wraps: true).Term("selfieInstruction").At(Bottom, 0, 4, 156, 42).Is(out view.selfieInstructionText)),
            Kit.Text("Name", "", Theme.Head.At(32), Left).At(TopLeft, Beside, 0, 270, 42).Is(out view.animalNameText),
            Kit.Text("Rarity", "", Theme.Number.At(26), Right).At(TopRight, -4, 0, 170, 42).Is(out view.animalRarityText),
            Kit.Panel("Well", Look.Well).Fill(Beside - 4, 50, 0, 0).With(
                Kit.Text("Story", "", Theme.Body.At(26), wraps: true).Fill(16, 6, 16, 6).Is(out view.animalDescText)));
        return view;
    }
}
