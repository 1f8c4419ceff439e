using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// A place for every skin of a species: the face of each animal that is tamed, and a question mark for the others.
/// Touching a face selects that animal.
/// </summary>
public sealed class SkinAlbum : Component
{
    const int Places = 12, AtFullSize = 7;
    const float Size = 64, Gap = 3;

    readonly List<AnimalVariantMeta> skins = [];

    public static GameObject Build() => Kit.Row("Album", Gap).Sized(AtFullSize * (Size + Gap), Size).Is(out GameObject row).And<SkinAlbum>().With(
        [.. Enumerable.Range(0, Places)
            .Select(i => Kit.Panel($"{i}", Look.Well, radius: 16).Sized(Size, Size).And<PressedSmaller>().OnClick(row, r => r.Get<SkinAlbum>()!.LeadTo(i)).With(
                Kit.Panel("Chosen", Look.Chosen, radius: 18).Fill(-2, -2, -2, -2).Hidden(),
                Kit.Icon("Face", "paw", Size + 2).At(Centre, 0, 2),
                Kit.Icon("Nest", "nest", 36).At(BottomRight, 8, -6).Hidden(),
                Kit.Text("Missing", "?", Theme.Head.At(34).In(Colour.Hex("c9a678"))).Fill()))]);

    static ZooAirshipBase? Ship => ZooAirshipManager.Instance.GetAirship();

    public void Show(AnimalMeta species)
    {
        skins.Clear();
        foreach (var skin in species.animalVariantsMeta)
            if (species.IsToCollect(skin)) skins.Add(skin);
        // There are twelve guests of honour, so their faces are smaller to fit into one row.
        Object.LocalScale = new(MathF.Min(1, (float)AtFullSize / skins.Count));
        var tamed = ZooManager.Instance.GetGenusUnlockedVariantsMeta(species);
        string? looksAt = Ship?.selectedAdultAnimal.Live?.Get<Animal>()?.animalVariantMeta?.id;
        for (int i = 0; i < Places; i++)
        {
            var place = Object.Child(i);
            place.On = i < skins.Count;
            if (!place.On) continue;
            bool isTamed = tamed.Contains(skins[i]);
            // Otherwise the keys would begin at a question mark, where nothing happens.
            place.Get<Button>()!.Enabled = isTamed;
            (place.Find("Face")!.On, place.Find("Missing")!.On, place.Find("Chosen")!.On) = (isTamed, !isTamed, looksAt == skins[i].id);
            place.Find("Nest")!.On = BreedingManager.Instance.breedingData.IsActiveBreedVariant(skins[i]);
            if (isTamed) AnimalFace.Show(place.Find("Face")!.Get<Image>()!, skins[i]);
        }
    }

    /// <summary>
    /// Selects the animal whose face was touched. A large pen does not show all its animals at once, so this
    /// one may have to come out first. One that breeds is visited in its nest.
    /// </summary>
    void LeadTo(int place)
    {
        if (Ship is not { selectedEnclosure: { Alive: true } pen } ship || !ZooManager.Instance.IsAniamlAvailable(skins[place].id)) return;
        AudioGlobal.UIClick();
        if (BreedingManager.Instance.breedingData.IsActiveBreedVariant(skins[place])) BreedingManager.Instance.VisitTheNests();
        else
        {
            pen.SpawnAnimalImmediate(out var animal, out _, skins[place], -1, checkForDuplicates: true);
            ship.SelectAdultAnimal(animal);
        }
    }
}
