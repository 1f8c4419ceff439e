/*
 * Makes one head for all views of the inspector. The parts are created with the object, Share
 * gives the same parts to a view, and Build puts them in their places. InspectorScreen calls Share
 * for each view and Build once at the end.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The upper part of the panel: a picture, a name, how many animals are tamed, and what they are worth.</summary>
sealed class InspectorHead
{
    public const float Height = 190, LineWidth = 460;
    /// <summary>
    /// The left edge of the texts: the picture starts at 30 and is 150 wide, which leaves a gap of
    /// 16.
    /// </summary>
    const float Beside = 196;

    readonly GameObject
        face = Kit.Icon("Face", "paw", 150),
        title = Kit.Text("Title", "", Theme.Head.At(38) with { Leading = 1 }, Left, wraps: true).BestFit(),
        tamed = Kit.Text("Tamed", "", Theme.Small.At(24), Left),
        value = Kit.Text("Value", "", Theme.Head.At(30), Left),
        worth = Kit.Box("Worth"),
        album = SkinAlbum.Build();

    /// <summary>
    /// Views receive the same objects, not their own, so what one writes stays until another
    /// overwrites it.
    /// </summary>
    public void Share(InfoViewBase view) => (view.portrait, view.title, view.infoNumberTamed, view.infoCruiseValue, view.worth, view.album) =
        (face.Get<Image>(), title.Get<Text>(), tamed.Get<Text>(), value.Get<Text>(), worth, album.Get<SkinAlbum>());

    public GameObject Build() => Kit.Box("Head").Wide(Top, 0, Height).And<ReadsInOrder>().With(
        Kit.Panel("Ground", Look.Picture, Hue.Blue).At(TopLeft, 30, -28, 150, 148).With(face.At(Centre, 0, 2)),
        title.At(TopLeft, Beside, -20, 300, 52),
        worth.At(TopRight, -46, -30, 142, 54).And<ReadsInOrder>().With(Kit.Icon("Ticket", "ticket", 54).At(Left), value.At(Right, 0, 0, 84, 44)),
        tamed.At(TopLeft, Beside, -78, LineWidth, 32).BestFit(),
        album.At(TopLeft, Beside, -112));
}
