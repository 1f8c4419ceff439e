using static Engine.Anchor;

namespace Trovano;

/// <summary>A place for every skin of a species: the faces of those who are tamed, and a question mark for each who is still out there.</summary>
public sealed class SkinAlbum : Component
{
    const int Places = 7;
    const float Size = 56, Gap = 6;

    public static GameObject Build() => Kit.Row("Album", Gap).Sized(Places * (Size + Gap), Size).And<SkinAlbum>().With(
        [.. Enumerable.Range(0, Places).Select(static i => Kit.Panel($"{i}", Look.Well, radius: 16).Sized(Size, Size).With(
            Kit.Icon("Face", "paw", Size + 4).At(Centre, 0, 2),
            Kit.Text("Missing", "?", Theme.Head.At(34).In(Colour.Hex("c9a678"))).Fill()))]);

    public void Show(AnimalMeta species)
    {
        var tamed = ZooManager.Instance.GetGenusUnlockedVariantsMeta(species);
        var skins = species.animalVariantsMeta;
        for (int i = 0; i < Places; i++)
        {
            var place = Object.Child(i);
            place.On = i < skins.Count;
            if (!place.On) continue;
            bool isTamed = tamed.Contains(skins[i]);
            (place.Find("Face")!.On, place.Find("Missing")!.On) = (isTamed, !isTamed);
            if (isTamed) AnimalFace.Show(place.Find("Face")!.Get<Image>()!, skins[i]);
        }
    }
}
