using static Engine.Anchor;

namespace Trovano;

static class NewAnimalMark
{
    const string Mark = "Ostrix/Prefabs/UI/NewAnimalIndicator";

    /// <summary>Metres of one unit of the mark.</summary>
    const float Unit = 0.03f;

    [Template(Mark)]
    static GameObject Build()
    {
        var words = Kit.Text("Text", "", Theme.Big.At(58)).At(Top, 0, 0, 320, 70);
        var sign = Kit.Icon("Sign", "exclamation", 84).At(Top, 0, -56);
        var arrow = Kit.Icon("Arrow", "down", 64).At(Bottom, 0, 0).And<Breathing>(static b => (b.Swell, b.BreathSeconds) = (0.16f, 0.7f));
        var shown = Kit.Box("Shown").Fill().With(words, sign, arrow);
        var group = shown.Add<CanvasGroup>();
        var mark = Kit.Box("NewAnimalIndicator").Sized(320, 200);
        // In the world, and not on the glass.
        (mark.LocalScale, mark.Layer) = (new(Unit), Layers.Default);
        return mark.And<Canvas>(static c => c.Space = CanvasSpace.World).With(shown).And<NewAnimalIndicator>(n =>
        {
            (n.animRoot, n.canvasGroup) = (shown, group);
            (n.textObject, n.exclamationMark, n.arrow) = (words.Get<Text>()!, sign.Get<Image>()!, arrow.Get<Image>()!);
        });
    }

    [Template("Scene/AnimalSpawner")]
    static GameObject Spawner() => new GameObject("AnimalSpawner").And<AnimalSpawner>(static s => s.newAnimalPrefab = Resources.Template(Mark));
}
