namespace Trovano;

/// <summary>A hat to collect. The name of its object is its name for ever; its place in the list is what saved games know.</summary>
public sealed class HatDef : Component
{
    const float ParticlesAbove = 0.5f;

    public HatCategory category;

    /// <summary>0 is the most common.</summary>
    public int rarity;

    public GameObject? chestObject, hipObject, leftHandObject, rightHandObject, leftFootObject, rightFootObject;
    public bool stayOnHead, overridesPonytail, overridesBoobs, capeActivated, skirtActivated, useCustomClothes, gloves;

    /// <summary>Worn in place of the chosen clothes when <see cref="useCustomClothes"/> says so.</summary>
    public Outfit? customClothes;

    internal HatEntry? Entry;

    public string hatName => Texts.Get("Hat/" + Object.Name);

    /// <summary>A collection has hundreds of them, so each gets its shape when it is first looked at.</summary>
    public void Shape()
    {
        if (Entry is not { } entry) return;
        Entry = null;
        if (entry.Shape != "") Object.Add(HatLook.Build(entry.Name, entry.Shape, entry.Trims, entry.Colours));
        if (entry.Particles != "")
            Object.Add(new GameObject("particles") { LocalPosition = new(0, ParticlesAbove, 0) }).Add<Particles>(p => p.Style = ParticleStyle.Of(entry.Particles));
        chestObject = Prop("chest");
        hipObject = Prop("hip");
        leftHandObject = Prop("leftHand");
        rightHandObject = Prop("rightHand");
        leftFootObject = Prop("leftFoot");
        rightFootObject = Prop("rightFoot");

        GameObject? Prop(string place) => entry.Props.TryGetValue(place, out string? prop) ? Object.Add(HatLook.BuildProp(prop, place)) : null;
    }

    /// <summary>As the wardrobe shows them: the random one first, then what the player owns, by kind, the rarest last.</summary>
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
