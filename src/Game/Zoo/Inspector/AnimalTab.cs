using static Engine.Anchor;

namespace Trovano;

static class AnimalTab
{
    public static InfoViewAnimal Build()
    {
        var root = Kit.Box("AnimalView");
        var view = root.Add<InfoViewAnimal>(static v => v.viewType = InfoViewType.Animal);
        var picture = Kit.Icon("Picture", "camera", 130);
        var hint = Kit.Text("Hint", "", Theme.Tiny, wraps: true).Term("selfieInstruction");
        var name = Kit.Text("Name", "", Theme.Head.At(30), Left);
        var rarity = Kit.Text("Rarity", "", Theme.Number.At(24), Right);
        var story = Kit.Text("Story", "", Theme.Body.At(23), TopLeft, wraps: true);
        (view.polaroid, view.selfieInstructionText) = (picture.Get<Image>(), hint.Get<Text>());
        (view.animalNameText, view.animalRarityText, view.animalDescText) = (name.Get<Text>(), rarity.Get<Text>(), story.Get<Text>());
        root.With(
            Kit.Panel("Polaroid", Look.Card).At(Left, 4, 0, 170, 200).With(picture.At(Top, 0, -14), hint.At(Bottom, 0, 8, 150, 44)),
            name.At(TopLeft, 196, -6, 300, 40), rarity.At(TopRight, -4, -6, 170, 40),
            story.Fill(196, 52, 4, 0));
        return view;
    }
}
