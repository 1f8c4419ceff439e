using static Engine.Anchor;

namespace Trovano;

static class AnimalTab
{
    const float Beside = 190;

    public static InfoViewAnimal Build()
    {
        var root = Kit.Box("AnimalView");
        var view = root.Add<InfoViewAnimal>(static v => v.viewType = InfoViewType.Animal);
        var picture = Kit.Icon("Picture", "camera", 144);
        var hint = Kit.Text("Hint", "", Theme.Tiny, wraps: true).Term("selfieInstruction");
        var name = Kit.Text("Name", "", Theme.Head.At(32), Left);
        var rarity = Kit.Text("Rarity", "", Theme.Number.At(26), Right);
        var story = Kit.Text("Story", "", Theme.Body.At(26), wraps: true);
        (view.polaroid, view.selfieInstructionText) = (picture.Get<Image>(), hint.Get<Text>());
        (view.animalNameText, view.animalRarityText, view.animalDescText) = (name.Get<Text>(), rarity.Get<Text>(), story.Get<Text>());
        root.With(
            Kit.Panel("Polaroid", Look.Card, radius: 8).At(Left, 2, 0, 168, 190).With(picture.At(Top, 0, -10), hint.At(Bottom, 0, 4, 156, 42)),
            name.At(TopLeft, Beside, 0, 270, 42), rarity.At(TopRight, -4, 0, 170, 42),
            Kit.Panel("Well", Look.Well).Fill(Beside - 4, 50, 0, 0).With(story.Fill(16, 6, 16, 6)));
        return view;
    }
}
