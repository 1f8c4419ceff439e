namespace Trovano;

/// <summary>Builds the rider's body, his clothes and complexions, and the places where hats and props hang.</summary>
public static class RiderLook
{
    /// <summary>The parts of his clothes that the game puts on and takes off.</summary>
    internal static readonly string[] Layers = ["ponytail", "femaleShape", "skirt", "cape"];

    /// <summary>
    /// The rider's inner object, "offset", for a template. Below it are the body, "ctrl_main", with its layers; the joint of the throwing
    /// hand; and the anchors, named after the props that they carry.
    /// </summary>
    public static GameObject Build()
    {
        var offset = new GameObject("offset");
        var body = offset.Add(PeopleLook.Build("rider", "ctrl_main"));
        Dress(body.Get<MeshRenderer>()!, clothes: 0, complexion: 0);
        // Only some hats come with a skirt or a cape.
        foreach (string layer in (string[])["skirt", "cape"]) body.Find(layer)!.On = false;
        var figure = PeopleLook.FigureOf(PeopleLook.Read("rider"));
        Vector3 leftHand = HandOf(body, Joint.ForeLeftKnee), rightHand = HandOf(body, Joint.ForeRightKnee);

        // Most hats bounce on a joint of their own. Some are made to stay where they are.
        Attach(body, "hatAnchor", PersonJoint.Hat, Vector3.Zero);
        Attach(body, "hatStayOnHeadAnchor", Joint.Head, figure.Hat - figure.Neck);
        Attach(body, "chestAnchor", Joint.Chest, new(0, 0.24f, 0.27f));
        Attach(body, "hipAnchor", Joint.Hips, new(0.3f, 0, 0));
        Attach(body, "leftHandAnchor", Joint.ForeLeftKnee, leftHand);
        Attach(body, "rightHandAnchor", Joint.ForeRightKnee, rightHand);
        Attach(body, "leftFootAnchor", Joint.HindLeftKnee, new(0, -0.3f, 0));
        Attach(body, "rightFootAnchor", Joint.HindRightKnee, new(0, -0.3f, 0));

        var arm = Attach(body, "ctrl_hips", Joint.Hips, Vector3.Zero).Add(new GameObject("ARM_L")).Add(new GameObject("SKELETON"));
        Attach(arm, "joint_Bottom", Joint.ForeLeftKnee, leftHand);
        return offset;
    }

    /// <summary>How many sets of clothes and how many complexions a player can choose from.</summary>
    public static int ClothesCount => Outfits.Length;
    public static int ComplexionCount => Complexions.Length;

    /// <summary>One colour that stands for each set of clothes on its button. For dungarees that is the colour of the trousers.</summary>
    public static Colour[] ClothesColours => [.. Outfits.Select(static o => Solid(o.Wears.Contains("dungarees") ? o.Colours.Back : o.Colours.Main))];
    public static Colour[] ComplexionColours => [.. Complexions.Select(static c => Solid(c.Muzzle))];

    static Colour Solid(SkinPaint? paint) => (paint?.Colour ?? Colour.White).WithAlpha(1);

    /// <summary>Puts clothes on the rider. If his hat comes with a costume, that replaces the chosen clothes.</summary>
    public static void Dress(MeshRenderer body, int clothes, int complexion, Outfit? costume = null)
    {
        var outfit = costume ?? Outfits[clothes % Outfits.Length];
        PeopleLook.Body("rider", outfit.Wears).Show(body);
        body.Skin = PeopleLook.Lit(outfit.Colours.ToSkin("rider", Complexions[complexion % Complexions.Length], PeopleLook.Read("rider").Colours));
    }

    /// <summary>Makes all sets of clothes in the background, so that the player can try them on without waiting.</summary>
    public static void LayOutClothes()
    {
        foreach (var outfit in Outfits) PeopleLook.Body("rider", outfit.Wears);
    }

    static Outfit[] Outfits => Content.Read<Outfit[]>("People/Choices/outfits");
    static SkinColours[] Complexions => Content.Read<SkinColours[]>("People/Choices/complexions");

    static Vector3 HandOf(GameObject body, Joint elbow)
    {
        var pivots = body.Get<Rig>()!.Skeleton.Pivots;
        return (pivots[(int)elbow] - pivots[(int)elbow - 1]) * 1.15f;
    }

    static GameObject Attach(GameObject to, string name, Joint joint, Vector3 offset)
    {
        var attached = to.Add(new GameObject(name));
        attached.Add<RigSocket>(s => (s.Joint, s.Offset) = (joint, offset));
        return attached;
    }
}
