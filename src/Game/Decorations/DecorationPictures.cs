namespace Trovano;

/// <summary>Pictures of decorations. They are photographed when they are first needed, like those of hats.</summary>
static class DecorationPictures
{
    static readonly PortraitView whole = new(Yaw: 30, Pitch: 12, HeadOnly: false, Outline: 2.4f);

    public static Sprite? Find(string path)
    {
        if (!path.StartsWith(DecorationConstants.Icons, StringComparison.Ordinal) || DecorationManager.Existing is not { } decorations) return null;
        string name = path[DecorationConstants.Icons.Length..];
        // The picture of a place on the ship is that of its original decoration.
        if (path.StartsWith(DecorationConstants.ShipLocationSpritePath, StringComparison.Ordinal))
            name = decorations.decorationWholeDatas.Find(set => path.EndsWith('_' + set.id, StringComparison.Ordinal))?.GetDefaultId() ?? "";
        if (DecorationStyle.Of(name.Split('_')[0]) is null) return null;
        return Portraits.Of("decoration " + name,
            () => Model(name, isHome: decorations.GetDecorationConfig(name)?.decorationType == DecorationType.Enclosure), whole);
    }

    /// <summary>Turns the thing to the camera. Things on the ship face the stern, but homes have their door on the other side.</summary>
    static GameObject Model(string name, bool isHome)
    {
        var stand = new GameObject("stand");
        if (DecorationTemplates.Thing(name) is not { } thing) return stand;
        thing.LocalEuler = new(0, isHome ? 0 : 180, 0);
        return stand.With(thing);
    }
}
