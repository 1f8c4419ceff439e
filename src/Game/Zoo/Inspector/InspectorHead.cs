using static Engine.Anchor;

namespace Trovano;

/// <summary>The upper part of the panel: a face, a name, how many there are, and what they are worth.</summary>
sealed class InspectorHead
{
    readonly GameObject
        face = Kit.Icon("Face", "paw", 124),
        title = Kit.Text("Title", "", Theme.Head.At(34), Left),
        tamed = Kit.Text("Tamed", "", Theme.Small.At(23), Left),
        value = Kit.Text("Value", "", Theme.Number.At(32), Left);

    public void Share(InfoViewBase view) => (view.portrait, view.title, view.infoNumberTamed, view.infoCruiseValue) =
        (face.Get<Image>(), title.Get<Text>(), tamed.Get<Text>(), value.Get<Text>());

    public GameObject Build() => Kit.Box("Head").Wide(Top, 0, 150).With(
        Kit.Panel("Ground", Look.Picture, Hue.Blue).At(TopLeft, 28, -24, 130, 122).With(face.At(Centre, 0, 2)),
        title.At(TopLeft, 176, -30, 440, 44),
        tamed.At(TopLeft, 176, -76, 430, 30),
        Kit.Icon("Coin", "coin", 40).At(TopLeft, 174, -106),
        value.At(TopLeft, 222, -106, 200, 40));
}
