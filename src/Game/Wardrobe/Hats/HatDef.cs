namespace Trovano;

/// <summary>A hat to collect. The object's name is the hat's id, and saved games know the hat by its index in the list. Neither may change.</summary>
public sealed class HatDef : Component
{
    const float ParticlesAbove = 0.5f;

    public HatCategory category;

    /// <summary>How rare the hat is; 0 is the most common.</summary>
    public int rarity;

    public GameObject? chestObject, hipObject, leftHandObject, rightHandObject, leftFootObject, rightFootObject;
    public bool stayOnHead, overridesPonytail, overridesBoobs, capeActivated, skirtActivated, useCustomClothes, gloves;

    /// <summary>The clothes that come with the hat. The rider wears them in place of his own if <see cref="useCustomClothes"/> is true.</summary>
    public Outfit? customClothes;

    internal HatEntry? Entry;

    public string hatName => Texts.Get("Hat/" + Object.Name);

    /// <summary>Builds the hat's shape when it is first needed, because a collection has hundreds of hats.</summary>
    public void Shape()
    {
        if (Entry is not { } entry) return;
        Entry = null;
        if (entry.Shape != "") Object.Add(HatLook.Build(entry.Name, entry.Shape, entry.Trims, entry.Colours));
        if (entry.Particles != "")
            Object.Add(new GameObject("particles") { LocalPosition = new(0, ParticlesAbove, 0) })
                .Add<Particles>(p => p.Style = ParticleStyle.Of(entry.Particles));
        chestObject = Prop("chest");
        hipObject = Prop("hip");
        leftHandObject = Prop("leftHand");
        rightHandObject = Prop("rightHand");
        leftFootObject = Prop("leftFoot");
        rightFootObject = Prop("rightFoot");

        GameObject? Prop(string place) => entry.Props.TryGetValue(place, out string? prop) ? Object.Add(HatLook.BuildProp(prop, place)) : null;
    }

    /// <summary>
    /// The order in the wardrobe: first the random hat, then the player's own. Within these they are ordered by kind, with the rarest last.
    /// </summary>
    public static int CompareTo(HatDef a, HatDef b)
    {
        var hats = HatManager.Instance;
        return Order(a).CompareTo(Order(b));

        (int, int, int, int, int, int) Order(HatDef hat)
        {
            int index = hats.GetHatIndexByDef(hat), kind = hats.GetCategoryIndex(hat.category);
            return (hat.category == HatCategory.randomHatButton ? 0 : 1, hats.IsHatUnlocked(index) ? 0 : 1,
                kind < 0 ? int.MaxValue : kind, (int)hat.category, hat.rarity, index);
        }
    }
}
