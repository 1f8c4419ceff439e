namespace Trovano;

/// <summary>The festival of pictures. Its tokens are pieces: they fill one picture after the other, and a full one comes to life.</summary>
public sealed partial class SpecialEventPuzzle : SpecialEventFestival
{
    List<SpecialEventExchangeData>? goods;
    List<PuzzlePicture> pictures = [];

    /// <summary>One picture for each animal of the festival's shop. The price is the number of its pieces.</summary>
    public List<PuzzlePicture> Pictures
    {
        get
        {
            var known = ((SpecialEventExchangeGiftCtr)GiftCtr!).specialEventExchangeDatas;
            if (goods != known)
                (goods, pictures) = (known, [.. known.Where(static row => row.cost > 0)
                    .Select(row => new PuzzlePicture(eventId, row)).Where(static picture => picture.Animal is not null)]);
            return pictures;
        }
    }

    /// <summary>The picture that is being filled; null when all have come to life.</summary>
    public PuzzlePicture? Next
    {
        get
        {
            foreach (var picture in Pictures)
                if (!picture.IsAlive) return picture;
            return null;
        }
    }

    /// <summary>
    /// A full picture goes first, because gifts may have filled another one than the next. When all are done,
    /// the last one stays on the wall.
    /// </summary>
    internal PuzzlePicture? Shown => Full ?? Next ?? Pictures.LastOrDefault();

    public override AnimalVariantMeta? Animal => Shown?.Animal;

    public int PiecesIn(PuzzlePicture picture) =>
        picture.IsAlive ? picture.Pieces : Math.Min(picture.Pieces, picture.Own + (picture == Next ? tokensCollected.Value : 0));

    bool IsFull(PuzzlePicture picture) => PiecesIn(picture) == picture.Pieces;

    /// <summary>Adds pieces to the picture of this animal. If it has come to life already, they fit into the next picture.</summary>
    public void AddPuzzle(string animalId, int count)
    {
        foreach (var picture in Pictures)
            if (picture.AnimalId != animalId) continue;
            else if (picture.IsAlive) tokensCollected.Value += count;
            else picture.Own += count;
        NameNextPicture();
        Cloud.Provider.Storage.Save();
    }

    public bool HasPictureOf(string animalId) => Pictures.Exists(picture => picture.AnimalId == animalId);

    public override void OnStart()
    {
        NameNextPicture();
        PaintedLand.Prepare(Pictures.Select(static picture => picture.World));
    }

    /// <summary>Sets the developers' option that adds pieces to the next picture that is not full.</summary>
    void NameNextPicture()
    {
        var options = CheatOptions.Current;
        if (Pictures.Exists(picture => picture.AnimalId == options.AddPuzzleId && IsFull(picture))) options.AddPuzzleId = "";
        if (options.AddPuzzleId == "") options.AddPuzzleId = Pictures.Find(picture => !IsFull(picture))?.AnimalId ?? "";
    }

    /// <summary>On the festival's own map, the animals of its pictures only appear while a bonus for rare animals lasts.</summary>
    public override void UpdateAnimalChance()
    {
        int percent = BuffManager.Instance.GetBuffData(BuffType.EventRareAnimal)?.param ?? 0;
        foreach (var herd in zoneConfig?.zoneDefs.SelectMany(static zone => zone.herdAnimals) ?? [])
            if (Pictures.Exists(picture => picture.Animal?.genusName == herd.genusName))
                herd.chanceModify = percent > 0 ? 1 + percent / 100f : 0;
    }
}
