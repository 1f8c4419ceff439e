using static Engine.Anchor;

namespace Trovano;

static class NewAnimalMark
{
    const string Mark = "Ostrix/Prefabs/UI/NewAnimalIndicator";

    /// <summary>The size of one unit of the mark in metres.</summary>
    const float Unit = 0.014f;

    /// <summary>Metres ahead of the rider at which a mark begins to fade. Beside him it is invisible.</summary>
    const float FadesFrom = 5;

    [Template(Mark)]
    static GameObject Build()
    {
        var words = Kit.Text("Text", "", Theme.Big.At(52)).At(Bottom, 0, 100, 320, 60);
        var sign = Kit.Icon("Sign", "markSign", 80).At(Bottom, 0, 22);
        var arrow = Kit.Icon("Arrow", "markArrow", 48).At(Bottom, 0, -4);
        var shown = Kit.Box("Shown").At(Bottom, 0, 0, 320, 160).With(arrow, sign, words);
        var group = shown.Add<CanvasGroup>();
        var mark = Kit.Box("NewAnimalIndicator");
        // In the world, and not on the glass.
        (mark.LocalScale, mark.Layer) = (new(Unit), Layers.Mark);
        return mark.And<Canvas>(static c => c.Space = CanvasSpace.World).With(shown).And<NewAnimalIndicator>(n =>
        {
            // The camera follows a point ahead of the rider, so he himself is this far behind it.
            float rider = -RunFeel.Tuned.Camera.Lead;
            (n.fadeStart, n.offscreenPosition) = (rider + FadesFrom, rider);
            (n.animRoot, n.canvasGroup) = (shown, group);
            (n.textObject, n.exclamationMark, n.arrow) = (words.Get<Text>()!, sign.Get<Image>()!, arrow.Get<Image>()!);
        }).And<CalmMark>(c => (c.Pin, c.Word) = (shown, words));
    }

    [Template("Scene/AnimalSpawner")]
    static GameObject Spawner() => new GameObject("AnimalSpawner").And<AnimalSpawner>(static s =>
        (s.newAnimalPrefab, s.luckyLambClover) = (Resources.Template(Mark), Resources.Template("Festivals/Followers/luckyClover")));
}
