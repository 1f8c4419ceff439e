namespace Engine;

/// <summary>Portraits that are kept on the disk, for the game's first screen: it cannot wait until a model is built and drawn.</summary>
public static partial class Portraits
{
    /// <summary>The portrait kept under this name. Null if none has been kept yet, or only one made from another recipe.</summary>
    public static Sprite? Kept(string name, string recipe)
    {
        if (known.Value.TryGetValue(name, out var sprite)) return sprite;
        string seal = SealOf(recipe);
        var photo = Shelf.Find(name, seal, Picture.Read);
        if (photo is null) return null;
        var picture = Texture.FromPhoto(photo.Width, photo.Height, Fetch);
        // Only the first screen needs it. If it is shown again later, it is read from the disk again.
        Resources.CleaningUp += picture.Release;
        return known.Value[name] = new(picture);

        Picture? Fetch()
        {
            var fetched = photo ?? Shelf.Find(name, seal, Picture.Read);
            photo = null;
            return fetched;
        }
    }

    /// <summary>Draws the portrait in the best quality and keeps it on the disk, without the empty rows above and below.</summary>
    public static void Keep(string name, string recipe, GameObject model, PortraitView view)
    {
        if (Cameras.Photographer?.Invoke() is not { } painter) return;
        var played = Quality.Mode;
        Quality.Mode = QualityMode.Full;
        var photo = PortraitStudio.Photograph(painter, model, view);
        Quality.Mode = played;
        int clear = 0;
        while (clear < photo.Height / 2 - 1 && IsClear(photo, clear) && IsClear(photo, photo.Height - 1 - clear)) clear++;
        Shelf.Keep(name, SealOf(recipe), photo.Cut(0, clear, photo.Width, photo.Height - 2 * clear), static (picture, file) => picture.Write(file));
    }

    static bool IsClear(Picture picture, int row) => !picture.Pixels.AsSpan(row * picture.Width * 4, picture.Width * 4).ContainsAnyExcept((byte)0);

    static string SealOf(string recipe) => Shelf.Seal(recipe + typeof(Portraits).Module.ModuleVersionId);
}
